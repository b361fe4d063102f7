#include "Mirel/song/cub/BearRun.h"

namespace {
constexpr float lanes[] = {H - 205, H - 334, H - 465};
constexpr int middleLane = 1, topPace = 7;
constexpr float lastToyAt = 1972, goalSignAt = 4741, roadLength = 5120;   // of scrolling
constexpr Point goalPlace{839, H - 453};

enum Move { Stand = 1, Run, Stumble, Cheer };

// On top of whatever move the toy has already.
void roll(Node* toy, float speed) { toy->run(moveTo(std::max(0.0f, toy->position.x + 100) / speed, {-100, toy->position.y})); }
}

void BearRun::build() {
    SetObject();
    CreateCharacter();
}

void BearRun::SetObject() {
    sheets::load(pack("source/2/songGame_11_2_source.plist"));
    roadHolder = add(Node::create());
    for (int i = 0; i < 5; i++) roadHolder->add(backdrop("source/2/bear_2_back{}.jpg", i + 1), {W * i, 0});
    playNode = add(Node::create());

    auto put = [](Node* on, Ref<Sprite> picture, Point corner, float scale) {
        picture->anchor = {};
        picture->scale = scale;
        return on->add(picture, corner);
    };
    auto progressBar = playNode->add(Sprite::frame("bear_2_d_1.png"), {506, H - 74});
    put(progressBar, Sprite::frame("bear_2_d_4.png"), {progressBar->size.width - 30, 0}, 1);
    auto face = Util::facePath(song->heroId, 5);
    faceMarker = put(progressBar, files::exists(face) ? Sprite::file(face) : Sprite::create(), {-30, 0}, 0.22f);
    put(faceMarker, Sprite::frame("bear_2_d_2.png"), {-48, -20}, 4.7f);

    after(1.5f, [this] { countDown(); });
}

void BearRun::CreateCharacter() {
    song->makeFaceList({5, 6, 7, 5});
    bear = playNode->add(packSkeleton("json/bear_2_a"), {101, lanes[middleLane]}, 10);
    song->wearFaces(bear);
    loopMove(bear, Stand);
    whenDone(bear, Stumble, [this] { recover(); }, 2);
    whenDone(bear, Cheer, [this] { song->finishStage({.overlay = "source/2ed_head.png"}); }, 3);
    after(6, [this] {
        loopMove(bear, Run);
        every(tick, [this](float dt) { gameSchedule(dt); });
        requestToy();
        after(3, [this] { laneReady = true; });
    });
}

void BearRun::gameSchedule(float dt) {
    if (grabbedToy) dragTime += dt;
    if (auto toy = takeToyNear(bear->position, 70)) crash(toy);
    if (!crashed && !std::exchange(laneRequestPending, true)) requestLane();
    if ((paceTimer += dt) >= 0.5f && paceLevel < topPace && !goalSign) quicken();
    if (crashed) paceLevel = paceTimer = 0;
    else advanceRoad(dt);
}

Node* BearRun::takeToyNear(Point at, float reach) {
    auto found = nearest(toys, [=](auto& toy) { return within(reach, toy->position, at); });
    if (found == toys.end()) return nullptr;
    auto toy = *found;
    toys.erase(found);
    toy->stopActions();
    return toy;
}

void BearRun::crash(Node* toy) {
    playPack("sound/s11_g2_crash.mp3");
    toy->run(sequence(jumpBy(0.4f, {50, 0}, 60), jumpBy(0.4f, {50, 0}, 30), fadeOut(0.4f), removeSelf()));
    for (auto other : toys) other->stopActions();
    if (goalSign) goalSign->stopActions();
    crashed = true;
    loopMove(bear, Stumble);
}

void BearRun::recover() {
    crashed = false;
    loopMove(bear, Run);
    for (auto toy : toys) roll(toy, 125);
    if (goalSign) rollGoalIn(379 / 3.0f);
}

void BearRun::requestToy() {
    after(0.75f - paceLevel / 30, [this, lane = dice(3)] {
        RandToyMake(lane);
        requestToy();
    });
}

// Each starts further out than the last, so they keep coming long after the last one is made.
void BearRun::RandToyMake(int lane) {
    if (crashed || roadHolder->position.x <= -lastToyAt) return;
    toys.push_back(playNode->add(Sprite::frame("bear_2_b_{}.png", dice(10) + 1), {scrollTotal + 1300, lanes[lane] - 30}));
    roll(toys.back(), pace());
}

void BearRun::requestLane() {
    laneIndex = laneIndex == middleLane ? 2 * coin() : middleLane;
    after(0, [this] {
        if (crashed || !laneReady || stageFinished) return void(laneRequestPending = false);
        playThemeEffect("ui_base_5.mp3");
        float way = lanes[laneIndex] - bear->position.y;
        bear->run(sequence(moveBy(std::abs(way) / 300, {0, way}), wait(3), [this] { laneRequestPending = false; }));
    });
}

void BearRun::quicken() {
    paceTimer = 0;
    paceLevel++;
    for (auto toy : toys) roll(toy, 12.5f);
}

void BearRun::advanceRoad(float dt) {
    float step = pace() * dt;
    if (grabbedToy) dragScroll += step;
    scrollTotal += step;
    faceMarker->position.x += step / 12.8584f;
    if (bear->position.x < W / 2) bear->position.x += step;
    else roadHolder->position.x -= step;

    if (roadHolder->position.x <= -goalSignAt && !goalSign) {
        goalSign = playNode->add(Sprite::frame("bear_2_c.png"), {1218, goalPlace.y}, 100);
        rollGoalIn(pace() * 1.024f);
    }
    if (roadHolder->position.x <= -roadLength) EndGame();
}

void BearRun::rollGoalIn(float speed) { goalSign->run(moveTo(std::max(0.0f, goalSign->position.x - goalPlace.x) / speed, goalPlace)); }

void BearRun::EndGame() {
    if (auto toy = std::exchange(grabbedToy, nullptr)) toy->run(sequence(fadeOut(0.3f), removeSelf()));
    stageFinished = true;
    touchOn = touchActive = false;
    stopTimer();
    bear->stopActions();
    for (auto toy : toys) toy->stopActions();

    faceMarker->run(moveBy(4, {50, 0}));
    bear->run(sequence(moveTo(2, {W / 2 + 200, lanes[middleLane]}), moveBy(1, {80, 100}), moveBy(1, {100, 0}), sound("chime.mp3"),
                       [this] { loopMove(bear, Cheer); }));
}

// The finger

void BearRun::touchBegan(Point finger) {
    grabbedToy = takeToyNear(finger, 100);
    if (!grabbedToy) return;
    playPack("sound/snd_clicked.mp3");
    grabStart = grabbedToy->position;
    grabOffset = grabStart - finger;
    grabbedToy->z = 20;
    grabbedToy->scale = 1.2f;
    dragTime = dragScroll = 0;
}

void BearRun::touchMoved(Point finger) {
    if (grabbedToy) grabbedToy->position = finger + grabOffset;
}

void BearRun::touchEnded(Point finger) {
    playThemeEffect("ui_base_1.mp3");
    showEffect(finger);
    auto toy = std::exchange(grabbedToy, nullptr);
    if (!toy) return;
    toy->scale = 1;
    toy->run(fadeOut(0.5f));
    if (grabStart.distance(finger) > 105 && dragTime < 0.37f) {
        playPack("sound/s11_g2_fly.mp3");
        toy->run(rotateBy(0.2f, 360).forever());
        toy->run(sequence(moveBy(1, (finger - grabStart - Point(dragScroll, 0)) * 5), removeSelf()));
    } else {
        auto bounce = sound("game_base_5.mp3");
        toy->run(sequence(jumpBy(0.3f, {70, 0}, 100), bounce, jumpBy(0.2f, {50, -25}, 35), bounce, removeSelf()));
    }
}
