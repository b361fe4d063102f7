#include "Mirel/song/cook/CookTruck.h"

namespace {
constexpr int strawberry = 0, rolling = 1;     // a kind of fruit; the tag of what passes with the road
constexpr float roadSpeed = 100, flightSpeed = 200, leftEnd = -100, rightEnd = 1100, groundItemY = H - 503;
constexpr auto truckShadow = "2/cook_2_f_1";

Action passTo(float x, const Node* node, float speed) { return moveTo(std::abs(x - node->position.x) / speed, {x, node->position.y}); }
}

void CookTruck::build() {
    SetObject();
    CreateCharacter();
    after(1, [this] {
        every(tick, [this](float) { gameSchedule(); });
        engineSteps = run(footsteps("se_step.mp3"));
    });
    after(1.5f, [this] { countDown(); });
}

void CookTruck::SetObject() {
    sheets::load(pack("source/2/songGame_12_1_source.plist"));
    road = add(MoveBackGround::create(pack("source/2/bg.jpg"), true, 3072 / roadSpeed));
    auto gaugeFrame = add(Sprite::frame("cook_2_k_1.png"), {534.5f, H - 70});
    gaugeBar = gaugeFrame->add(ProgressBar::create(sheets::find("cook_2_k_2.png")), {4, 4});
    gaugeBar->anchor = {};
    add(Sprite::frame("cook_2_k_3.png"), {300.5f, H - 69.5f});
    wrongMark = add(packSprite("source/2/hidden_c_2.png"), {196.5f, 268.5f}, 100);
    wrongMark->visible = false;
}

void CookTruck::CreateCharacter() {
    truck = add(packSkeleton("json/cook_2_f"), {146.5f, 318.5f}, 5);
    song->wearFaces(truck);
    for (int move : {Idle, Drive}) truck->play(std::to_string(move), true, move);
    for (int move : {Glad, Oops}) whenDone(truck, move, [this] { loopMove(truck, Drive); });
}

// What comes along

void CookTruck::gameSchedule() {
    std::erase_if(itemList, [](auto& fruit) { return !fruit->parent(); });
    for (auto& spawner : spawners) {
        if (!spawner.due) spawner.due = spawnDelay + dice(spawner.spread) + spawner.least;
        if ((spawner.timer += 0.1) <= *spawner.due) continue;
        spawner.due.reset();
        spawner.timer = 0;
        (this->*spawner.spawn)(spawner.cycle);
    }
}

void CookTruck::sendBird(int& cycle) {
    auto bird = add(packSkeleton("json/cook_2_{}", char('g' + dice(3))), {leftEnd, H - 340}, 10);
    loopMove(bird, 1);
    auto fruit = addFruit(cycle, bird->position - Point(30, 60), true, 10);
    for (auto flyer : std::initializer_list<Node*>{bird, fruit}) flyer->run(sequence(passTo(rightEnd, flyer, flightSpeed), removeSelf()));
    after(0.25f, [this] { playPack("sound/s12_g1_bird.mp3"); });
}

void CookTruck::sendRoadFruit(int& cycle) { roll(addFruit(cycle, {rightEnd, groundItemY}, true)); }

void CookTruck::sendWalker(int& cycle) {
    if (std::ranges::all_of(walkerList, [](auto& walker) { return walker.get(); })) return;
    int who = dice(5);
    while (walkerList[who].get()) who = dice(5);
    auto walker = add(packSkeleton("json/cook_2_{}", char('a' + who)), {rightEnd, H - 256});
    walkerList[who] = walker;
    loopMove(walker, 1);
    roll(walker);
    roll(addFruit(cycle, walker->position - Point(30, 50), false));
}

// Every third that a bird, a walker or the road brings is a strawberry, and some of the others.
Sprite* CookTruck::addFruit(int& cycle, Point at, bool isTilted, int z) {
    int kind = ++cycle % 3 == 0 ? strawberry : dice(4);
    auto fruit = add(Sprite::frame("cook_2_{}.png", char('m' + kind)), at, z);
    fruit->tag = kind;
    fruit->scale = (dice(4) + 7) / 10.f;
    if (isTilted) fruit->rotation = (coin() ? 1 : -1) * dice(45);
    return itemList.emplace_back(fruit);
}

void CookTruck::roll(Node* thing) { thing->run(sequence(passTo(leftEnd, thing, roadSpeed), removeSelf()), rolling)->speed = pace; }

// A fruit is tapped

void CookTruck::touchBegan(Point at) {
    auto found = nearest(itemList, [at](auto& fruit) { return within(100, fruit->position, at); });
    if (found == itemList.end()) return;
    auto fruit = *found;
    itemList.erase(found);
    touchOn = false;
    playPack("sound/s12_g1_strawberry_touch.mp3");
    float seconds = std::max(0.2f, std::abs(fruit->position.x - truck->position.x) / 1500);
    auto land = [this, kind = fruit->tag] {
        kind == strawberry ? landStrawberry() : landOtherFruit();
        touchOn = gauge < 100;
    };
    fruit->stopActions();
    fruit->run(sequence(jumpTo(seconds, {truck->position.x + 50, H - 340}, 100), land, removeSelf()));
}

void CookTruck::touchEnded(Point at) {
    showEffect(at);
    playThemeEffect("ui_base_1.mp3");
}

void CookTruck::landStrawberry() {
    playPack("sound/s12_g1_strawberry_jump.mp3");
    burst(truck->position + Point(50, 50));
    spawnDelay = 0;
    pace < 1 ? setPace(1) : shiftGear(1.3f, 0.15f);
    gaugeBar->run(progressTo(0.3f, gauge += 10));
    if (gauge == 100) after(0.3f, [this] { callLorry(); });
    startMove(truck, Glad);
}

void CookTruck::landOtherFruit() {
    playThemeEffect("snd_btn_fail.mp3");
    wrongMark->run(sequence(show(), wait(0.35f), hide()));
    spawnDelay = pace <= 1 ? 150 : 0;
    if (pace <= 1) {
        setPace(1);
        truck->timeScale = 1;
    } else {
        shiftGear(0.75f, -0.15f);
    }
    startMove(truck, Oops);
}

void CookTruck::shiftGear(float factor, float livelier) {
    setPace(pace * factor);
    truck->timeScale = engineSteps->speed = animTimeScale += livelier;
}

void CookTruck::setPace(float newPace) {
    road->pace = pace = newPace;
    for (auto& thing : children())
        if (auto way = thing->action(rolling)) way->speed = pace;
}

// The lorry takes the truck along

void CookTruck::callLorry() {
    stopTimer();
    setPace(2);
    for (auto& fruit : itemList) fruit->run(fadeOut(0.5f));
    auto destination = add(packSkeleton("json/cook_2_j"), {1500, H - 315.5f});
    loopMove(destination, 1);
    destination->run(sequence(moveTo(3, {900, 315.5f}), [=, this] { arrive(destination); }));
}

void CookTruck::arrive(Skeleton* destination) {
    setPace(0);
    truck->run(sequence(passTo(600, truck, 150), [=, this] { park(destination); }));
}

void CookTruck::park(Skeleton* destination) {
    engineSteps->speed = 0;
    playPack("sound/s12_g1_truck.mp3");
    run(sequence(wait(0.2f), sound("smile_0.mp3")));
    startMove(truck, Leap);
    truck->setSlotAlpha(truckShadow, 0);
    whenDone(truck, Leap, [=, this] {
        loopMove(destination, 2);
        loopMove(truck, Ride);
        truck->setSlotAlpha(truckShadow, 0);
    });
    truck->run(sequence(jumpBy(1, {150, 100}, 80), [=, this] {
        truck->run(sequence(wait(1), passTo(1500, truck, 200)));
        destination->run(sequence(wait(1), passTo(1500, destination, 200), [this] { song->finishStage(); }));
    }));
}
