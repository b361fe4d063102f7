/*
 * Flies the plane by moving the world past it: `distance` grows with each frame, the sky's two
 * halves are placed from it, and the cloud and item layers are shifted left by it. Items therefore
 * keep places along the whole flight, and `distance` has to be added or taken off wherever they
 * are compared with the plane. gameSchedule restocks both layers and lets checkItems act on what
 * the plane touches: pieces lead to cards and at last to finish, a booster to fever, a
 * thundercloud to being stuck. Fever and being stuck end by timers, and both pass through recover.
 */
#include "Mirel/classic/GameAirplane.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include <numbers>

const InMenu<GameAirplane> inMenu{Theme::Mirel, 0, 7};

namespace {
constexpr float chin = 84;                        // in the plane's picture
constexpr float flyingPace = 250, feverPace = 680;
constexpr int skyHalf = 1023;                     // the two overlap by a point, so that no seam shows
constexpr int batch = 20;                         // of items, and of far clouds
constexpr Point outOfTheWay{0, -1000};
enum Face { Glad = 1 };
enum Tag { Done = -1, Thundercloud = 20, Booster };   // a piece's tag is its card, 0 to 9

int rainbowHeight() { return dice(200) + 250; }

// Twenty points, 18 degrees apart, relative to where the plane is: 0 degrees gives {0, 0} and 90
// gives {-150, 150}, so the centre lies 150 to the left. The 1.5 seconds match the body's turn in
// initGame.
Action loopTheLoop() {
    std::vector<Point> circle;
    for (int degrees = 0; degrees < 360; degrees += 18) {
        float angle = degrees * std::numbers::pi_v<float> / 180;
        circle.push_back({150 * std::cos(angle) - 150, 150 * std::sin(angle)});
    }
    return pathBy(1.5f, circle, 0);
}

Action flicker(const std::string& frames, int loops) { return animate(FrameAnimation::numbered(frames, {1, 2}, 1 / 16.f, loops)); }
}

bool GameAirplane::init() { return ClassicGame::init({"data_item", "data_other", "data_cloud"}, {0, Glad}, chin); }

void GameAirplane::buildPlay() {
    auto half = [this](float x) {
        auto back = stage->add(TiledSprite::file(pack("bg.jpg"), {W, H}), {x, 0});
        back->scroll.x = -x;
        return stand(back, {});
    };
    backLeft = half(0);
    backRight = half(W);
    rainbow = backLeft->add(Sprite::frame("rainbow.png"), {300, rainbowHeight()});
    cloudLayer = stage->add(Layer::create(), {}, 1);
    itemLayer = stage->add(Layer::create(), {}, 1);
    makeBackCloud(0);

    planeNode = stage->add(Sprite::create(), {135, -500}, 2);
    smogLayer = planeNode->add(Layer::create(), {0, 50});
    planeBody = stand(planeNode->add(Sprite::frame("plane1-1.png")), {0.5f, 1});
    // planeNode has no picture and so takes the body's size, which checkItems and cruise rely on.
    planeNode->size = planeBody->size;
    addHeroFace(planeBody, 119, {-0.4f, 0.4f})->rotation = -3;
    cruise();
}

void GameAirplane::initGame() {
    playEffect(pack("game_fly_1.mp3"), true);
    playPack("game_fly_4.mp3");
    say("voice.mp3");
    distance = 0;
    nextRainbowAt = 1024;
    nextItemX = 2000;
    isStuck = isFever = isFinished = isRecovering = false;
    isWaitingStart = true;
    pieces = LetterRun(cardsToWin);
    cardOrder = shuffledNumbers(1, cardsToWin);
    cloudLayer->removeChildren();
    makeItem(2 * batch);

    planeNode->position = {100, -100};
    // The entry takes 1 + 1.5 + 0.5 seconds, and setStart hands the plane over at its end.
    planeNode->run(sequence(moveTo(1, {300, 307}), loopTheLoop(), moveBy(0.5f, {-100, 0}), [this] { setStart(); }));
    planeBody->run(sequence(wait(1), rotateBy(1.5f, -360)));

    onFrame([this](float dt) { gameSchedule(dt); });
    onFinger(stage, [this](const Touch& touch) { return grab(touch); }, [this](const Touch& touch) { steer(touch); });
}

void GameAirplane::setStart() {
    isWaitingStart = false;
    touchStartPlane = planeNode->position;        // a finger that is there already takes hold of it here
    makeSmog();
    isBeckoning = true;
    invite(std::array{planeNode}, true, 1.1f);
}

void GameAirplane::endBeckoning() {
    if (std::exchange(isBeckoning, false)) invite(std::array{planeNode}, false);
}

// The finger may be anywhere: the plane goes as far as it does.
bool GameAirplane::grab(const Touch& touch) {
    if (isFinished) return false;
    showEffect(touch.at);
    touchStartPlane = planeNode->position;
    touchStartPoint = touch.at;
    return true;
}

void GameAirplane::steer(const Touch& touch) {
    // During the entry the start point goes along with the finger, so that its wandering until
    // then does not count afterwards.
    if (isWaitingStart) touchStartPoint = touch.at;
    if (isWaitingStart || isStuck || isWaiting()) return;
    if (touch.at.distance(touchStartPoint) > 10) endBeckoning();
    // Counted from where both were at the touch, not added up move by move, so a plane held back
    // at the edge keeps its offset. Taken at {200, 300} by a finger at {500, 300}, it goes to
    // {260, 280} when the finger reaches {560, 280}.
    auto [x, y] = touchStartPlane + touch.at - touchStartPoint;
    planeNode->position = {std::clamp(x, 50.f, W - 50), std::clamp(y, 50.f, H - 50)};
}

// The sky

void GameAirplane::gameSchedule(float dt) {
    distance += dt * (isFever ? feverPace : flyingPace);
    // Both halves run from 1023 down to -1022 and then jump back. At distance 100 they stand at
    // -100 and 923; at 1023 the left one has jumped to 1023 and the right one is at 0.
    backLeft->position.x = skyHalf - int(distance + skyHalf) % (2 * skyHalf);
    backRight->position.x = skyHalf - int(distance) % (2 * skyHalf);
    cloudLayer->position.x = itemLayer->position.x = -distance;
    if (distance >= nextRainbowAt) {
        nextRainbowAt += 2048;
        rainbow->position.y = rainbowHeight();
    }

    if (auto clouds = cloudLayer->children(); clouds.size() < batch) makeBackCloud(distance + 1324);
    else
        for (auto& cloud : clouds)
            if (cloud->position.x - distance < -300) cloud->remove();

    // Items that are used up or passed must be removed, or the count would not fall to 20 and no
    // new ones would come.
    if (itemLayer->children().size() <= batch) makeItem(batch);
    else checkItems();
}

void GameAirplane::makeBackCloud(float from) {
    for (int i = 0; i < batch; i++) {
        auto cloud = cloudLayer->add(packSprite("cloud.png"));
        cloud->scale = dice(4) * 0.2f + 0.4f;
        cloud->position = {from + dice(10) * 200 + dice(100), 490 - 30 * i + dice(21)};
    }
}

void GameAirplane::makeItem(int count) {
    while (count-- > 0) {
        auto item = itemLayer->add(Sprite::create(), {nextItemX, coin() ? 400 : 200});
        int lot = dice(50);
        item->tag = lot < 6 ? Booster : lot <= 20 ? Thundercloud : pieces.getNextItem();
        // After a thundercloud the fixed part of the gap is 300 instead of 150, which leaves more
        // room to get around it.
        nextItemX += dice(10) * 20 + (item->tag == Thundercloud ? 300 : 150);
        if (item->tag == Thundercloud) {
            item->showFrame("cloud1.png");
            nextCloudAnimation(item);
        } else {
            item->showFrame("{:02}.png", item->tag == Booster ? 11 : cardOrder[item->tag]);
            item->run(bobbing(5, 0.7f).forever());
        }
    }
}

void GameAirplane::nextCloudAnimation(Sprite* cloud) {
    auto grumble = sequence(flicker("cloud{}.png", 4), [=] { cloud->showFrame("cloud1.png"); });
    cloud->run(sequence(bobbing(3, 0.7f).times(dice(2) + 1), grumble, wait(1), [=, this] { nextCloudAnimation(cloud); }));
}

void GameAirplane::makeSmog() {
    auto puff = smogLayer->add(packSprite("smog.png"));
    puff->scale = dice(6) * 0.1f + 0.5f;
    puff->run(sequence(together(moveBy(0.5f, {-60, dice(41) - 20}), fadeOut(0.5f)), removeSelf()));
    // The chain keeps itself going, so a second call from outside would start another one beside
    // it.
    smogLayer->after(isFever ? 0.1f : dice(3) * 0.1f + 0.2f, [this] { makeSmog(); });
}

// What the plane meets

void GameAirplane::checkItems() {
    Rect plane = planeNode->box();
    // The plane's box less 100 at either side and 50 above and below, so that a mere brush does
    // not count. Adding `distance` brings it into the item layer: a box at 150 starts at 3250 when
    // distance is 3000.
    Rect catchArea{plane.x + 100 + distance, plane.y + 50, plane.width - 200, plane.height - 100};
    for (auto& child : itemLayer->children()) {
        auto item = static_cast<Sprite*>(child.get());
        if (item->tag == Done || !catchArea.meets(item->box())) {
            // Removing changes the list that the loop runs over, so this leaves at once; other
            // items go in later frames.
            if (item->position.x - distance < -500) return item->remove();
        } else if (item->tag == Booster) {
            if (!isFever) takeBooster(item);
        } else if (item->tag == Thundercloud) {
            if (!isRecovering) meetCloud(item);
        } else {
            takePiece(item);
        }
    }
}

// hopAway gets the place on the stage: an item at 3400 is seen at 400 when distance is 3000. The
// item itself is parked at x 0, which checkItems takes for long past once distance exceeds 500.
void GameAirplane::useUp(Sprite* item) {
    hopAway(item, item->position - Point(distance, 0), 100);
    item->tag = Done;
    item->position = outOfTheWay;
}

void GameAirplane::takePiece(Sprite* piece) {
    // Read before useUp, which writes Done over the tag. With 7 in cardOrder[2], a piece tagged 2
    // shows "07_1.png" and is passed on as 6.
    int card = piece->tag, number = cardOrder[card];
    useUp(piece);
    if (pieces.take(card)) showGetItemPopup(sheets::find("{:02}_1.png", number), number - 1);
    else playThemeEffect("game_base_2.mp3");
    if (pieces.isOver()) finish();
}

void GameAirplane::takeBooster(Sprite* booster) {
    useUp(booster);
    endBeckoning();
    isFever = true;
    showHeroFace(Glad);
    playPack("game_fly_3.mp3");
    planeNode->run(scaleTo(0.5f, 1.5f));
    planeNode->run(sequence(wait(3.6f), scaleTo(0.4f, 1), [this] { endFever(); }));
    auto flame = planeNode->add(Sprite::create(), {0, 80});
    flame->run(flipBook("booster{}.png", {1, 2}, 1 / 16.f));
    flame->run(sequence(wait(3.6f), fadeOut(0.4f), removeSelf()));
}

void GameAirplane::meetCloud(Sprite* cloud) {
    // Keeps the cloud from being met again while it fades. Unlike useUp, this leaves it in its
    // place, to drift out on the left.
    cloud->tag = Done;
    cloud->run(flicker("cloud_light{}.png", 8));
    cloud->run(sequence(wait(0.5f), fadeOut(1)));
    if (isFever || isStuck) playPack("game_fly_5.mp3");
    else getStuck();
}

// The plane and its pilot

void GameAirplane::cruise() {
    planeBody->stopActions();
    // The shaking may have been cut off midway; without this the body would creep away from
    // planeNode, whose box decides what is caught.
    planeBody->position = {planeNode->size.width / 2, planeNode->size.height};
    planeBody->run(flipBook("plane1-{}.png", {1, 2, 3}, 1 / 24.f));
    planeBody->run(bob({0, -2}, 0.05f, 0.05f));
    heroFace->color = white;
    heroFace->run(wobble(6, 0.3f).forever());
}

void GameAirplane::getStuck() {
    isStuck = true;
    playPack("game_fly_2.mp3");
    setMusicVolume(musicBehindCard);
    heroFace->stopActions();
    heroFace->rotation = -10;
    heroFace->color = {100, 100, 100};

    auto jolt = [] { return moveBy(0.05f, {dice(8) * 10 - 40, dice(8) * 10 - 40}); };
    planeNode->run(sequence({jolt(), jolt(), jolt(), jolt()}));
    planeBody->stopActions();
    planeBody->rotation = 0;
    planeBody->run(bob({0, -5}, 0.05f, 0.05f));
    planeBody->run(flipBook("plane2-{}.png", {1, 2, 3}, 1 / 24.f));
    planeBody->after(2, [this] { endStuck(); });
}

void GameAirplane::endStuck() {
    isStuck = false;
    setMusicVolume(musicVolume);
    cruise();
    recover();
}

void GameAirplane::endFever() {
    isFever = false;
    restoreFace();
    recover();
}

// Five blinks of 0.4 seconds make 2 seconds without clouds. getStuck must not come in between: it
// stops planeBody's actions, and the call to endReady would be lost with them.
void GameAirplane::recover() {
    isRecovering = true;
    auto blinking = sequence(fadeTo(0.2f, 100), fadeTo(0.2f, 255)).times(5);
    planeBody->run(sequence(blinking, [this] { endReady(); }));
    heroFace->run(blinking);
}

// The sky is cleared; after a last stretch the plane goes down to land.
void GameAirplane::finish() {
    // Called from within the loop of checkItems, so the items are moved away here and not removed.
    isFinished = true;
    isFever = false;
    for (auto& item : itemLayer->children()) {
        item->stopActions();
        item->position = outOfTheWay;
    }
    after(3, [this] { endGame1(); });
}

void GameAirplane::endGame1() {
    planeNode->run(moveTo(2, {1000, -500}));
    endAfter(3);
}
