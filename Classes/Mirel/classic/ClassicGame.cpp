/*
 * Gives the classic games a common start, frame steps that pause with the play, taps, an ending,
 * the hero's face and a few small motions.
 */
#include "Mirel/classic/ClassicGame.h"
#include "task/Motions.h"

bool ClassicGame::init(std::vector<std::string> sheets, std::initializer_list<int> faces, float chin, float perOffset) {
    if (!GameScene::init({.itemSlots = cardsToWin, .sheets = std::move(sheets), .countDown = true})) return false;
    makeHeroFaces(faces, chin, perOffset);
    return true;
}

void ClassicGame::onFrame(std::function<void(float)> step) {
    // Asked anew on each frame, so a step set up during the countdown begins by itself when the
    // wait is over.
    stage->everyStep([=, this](float dt) { if (!isWaiting()) step(dt); });
}

void ClassicGame::onTap(std::function<void(Point)> tapped) {
    onFinger(stage, [=, this](const Touch& touch) {
        showEffect(touch.at);
        tapped(touch.at);
        return true;
    });
}

void ClassicGame::endAfter(float seconds) {
    // Set now and not in the callback, so that the play is already held while the seconds pass.
    isNarrationPending = true;
    after(seconds, [this] { initEndingScene(); });
}

Sprite* ClassicGame::addHeroFace(Node* on, float x, Axes scale, int z) {
    heroFace = stand(on->add(Sprite::create(), {x, 0}, z));
    heroFace->scale = scale;
    // The sprite is made without a picture, so the face is restored as soon as heroFace points to
    // it.
    restoreFace();
    return heroFace;
}

Sprite* ClassicGame::hooded(Sprite* face) {
    face->add(Sprite::frame("hood.png"), face->middle(), -1);   // unchecked
    return face;
}

void ClassicGame::showHeroFaceFor(int face, float seconds) {
    showHeroFace(face);
    heroFace->after(seconds, [this] { restoreFace(); });
}

Sprite* ClassicGame::stand(Sprite* sprite, Point anchor) {
    sprite->anchor = anchor;
    return sprite;
}

void ClassicGame::hopAway(const Sprite* taken, Point onScreen, float height) {
    // Takes the picture shown at this moment and hangs on the stage, so the copy needs a place on
    // screen, not the one within the original's parent.
    auto copy = stand(stage->add(Sprite::of(Ref<Frame>(taken->picture())), onScreen, 3));
    copy->run(leapAway(height));
}

Action ClassicGame::wobble(float degrees, float seconds) {
    // Turning takes no time, only the pauses do: wobble(10, 0.2f) lasts 0.4 seconds and ends at
    // the angle it began with.
    return sequence(rotateBy(0, degrees), wait(seconds), rotateBy(0, -degrees), wait(seconds));
}

Action ClassicGame::bobbing(float height, float seconds) { return sequence(jumpBy(seconds, {}, height), jumpBy(seconds, {}, -height)); }

Action ClassicGame::breathing() { return sequence(scaleTo(0.25f, {1, 0.98f}), scaleTo(0.25f, 1)).forever(); }
