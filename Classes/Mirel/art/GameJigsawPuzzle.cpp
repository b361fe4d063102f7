#include "Mirel/art/GameJigsawPuzzle.h"
#include "Mirel/art/Cheer.h"
#include "task/Stars.h"

const InMenu<GameJigsawPuzzle> inMenu{Theme::Mirel, 3, 5};

namespace {
constexpr int settling = 1;                    // tag of the wait after a placed piece
}

void GameJigsawPuzzle::directPlay() {
    onFinger(stage, [this](auto& t) { return pickUp(t); }, [this](auto& t) { settle(jigsaw->drag(t)); }, [this](auto& t) { jigsaw->drop(t); });
    playPackAfter(1, "narr_01.mp3");
    gameBegin();
}

void GameJigsawPuzzle::gameBegin() {
    newBackground();
    makeBg();
    playEnabled = true;
}

void GameJigsawPuzzle::makeBg() {
    auto board = background->add(Sprite::frame("jigsaw_a.png"), boardMiddle);
    pictureAnimation = board->add(livingPicture(), board->middle());
    outlines = background->add(Sprite::frame("linebg.png"), boardMiddle, 1);
    jigsaw = background->add(make<Jigsaw>(Ref<Frame>(wholePicture()->picture()), board, "jigsaw_b.png"), {}, 1);
}

bool GameJigsawPuzzle::pickUp(const Touch& touch) {
    if (!playEnabled) return true;
    showEffect(touch.at);
    if (jigsaw->pickUp(touch)) playPack("snd_click.mp3");
    return true;
}

void GameJigsawPuzzle::settle(const std::optional<Jigsaw::Piece>& piece) {
    if (!piece) return;
    playThemeEffect("ui_base_4.mp3");
    burstStars(background, piece->target, {100, 100});
    background->stop(settling);                // of two quick pieces only the later one counts, so a puzzle ends once
    background->run(sequence(wait(0.5f), [this] { goOn(); }), settling);
}

void GameJigsawPuzzle::goOn() {
    if (!jigsaw->pieces.empty()) return jigsaw->letTrayScroll();
    outlines->remove();
    for (auto& piece : jigsaw->placed) piece->run(sequence(fadeOut(1), removeSelf()));
    after(1, [this] { comeAlive(); });
}

void GameJigsawPuzzle::comeAlive() {
    pictureAnimation->play("1", true);
    playPack("snd_success.mp3");
    after(3, [this] { restartPuzzle(); });
}

void GameJigsawPuzzle::restartPuzzle() {
    turnToNextPicture();
    crossFade();
}
