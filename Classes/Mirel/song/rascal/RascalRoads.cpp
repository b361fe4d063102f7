#include "Mirel/song/rascal/RascalRoads.h"
#include "task/Motions.h"

namespace {
constexpr Point spots[] = {{351, H - 514}, {880, H - 514}, {351, H - 152}, {880, H - 152}, {616, H - 320}};
constexpr int patrolOrder[] = {1, 3, 2, 0, 1, 2, 3, 0};
constexpr float safeUpTo = 300;    // left of it, nobody is caught
constexpr float rascalPace = 300, patrolPace = 150, chasePace = 208.5f, hurry = 1.39f;
constexpr float alertReach = 250, catchReach = 50, breakReach = 50, repairReach = 35;
constexpr int breakCompletion = 22;   // the tag of its action

using Path = std::vector<const MyTile*>;

// A walk's moves: onto the path, and from tile to tile. `dress` may put something around the move to the i-th tile.
std::vector<Action> strides(Point from, const Path& path, float pace, const std::function<Action(int i, Action, float toTheRight)>& dress) {
    auto stride = [pace](Point a, Point b) { return moveTo(a.distance(b) / pace, b); };
    int first = from.distance(path[1]->centre) < path[0]->centre.distance(path[1]->centre) ? 1 : 0;
    std::vector<Action> all{stride(from, path[first]->centre)};
    for (int i = first + 1; i < int(path.size()); i++)
        all.push_back(dress(i, stride(path[i - 1]->centre, path[i]->centre), path[i]->centre.x - path[i - 1]->centre.x));
    return all;
}
}

void RascalRoads::build() {
    roadGrid = TileGame::createWithInfo(35, 26, this, {110, 70}, {789.28f, 400});
    SetObject();
    CreateCharacter();
    everyStep([this](float) { gameSchedule(); });
    watch(0.005f);
}

void RascalRoads::SetObject() {
    sheets::load(pack("2_1/songGame_3_1_source.plist"));
    mapBackground = add(backdrop("2_1/rascal_2_1_back.jpg"));
    for (int i = 0; i < 5; i++) {
        objects[i].picture = mapBackground->add(Sprite::frame("rascal_2_1_c_1.png"), spots[i]);
        objects[i].picture->run(pulseInTurn(i + 1, 1.1f));
    }
    SetInterrupt();
}

// A box with its diagonals, and to its left the way round that is safe.
void RascalRoads::SetInterrupt() {
    auto road = [this](int column, int row, int right, int up, int tiles) {
        for (int i = 0; i < tiles; i++) roadGrid->setInterruptTile(column + right * i, row + up * i);
    };
    for (int row : {1, 25}) road(10, row, 1, 0, 25);
    for (int column : {10, 34}) road(column, 1, 0, 1, 24);
    road(10, 1, 1, 1, 25);
    road(10, 25, 1, -1, 25);
    road(0, 15, 1, 1, 11);
    road(0, 11, 0, 1, 4);
    road(0, 11, 1, -1, 10);
}

void RascalRoads::CreateCharacter() {
    rascalNode = mapBackground->add(Node::create(), roadGrid->getStartPos({150, H - 335.5f}, true), 5);
    rascalSkeleton = rascalNode->add(packSkeleton("json/2_1_a"), {10, 70});
    loopMove(rascalSkeleton, RascalMove::Idle);
    whenDone(rascalSkeleton, RascalMove::Sad, [this] {
        loopMove(rascalSkeleton, RascalMove::Idle);
        touchOn = true;
    }, 3);

    guardNode = mapBackground->add(Node::create(), {880, H - 148}, 5);
    guardSkeletons = {guardNode->add(packSkeleton("json/2_1_b"), {-30, 70}), guardNode->add(packSkeleton("json/2_1_b2"), {30, 70})};
    for (auto& side : guardSkeletons) loopMove(side, GuardMove::Walk);
    guardSkeletons[1]->scale.x = -1;
    guardSkeletons[1]->visible = false;
    objectEffect = mapBackground->add(packSkeleton("json/2_1_d"), {-W / 2, -H / 2}, 20);
}

void RascalRoads::gameSchedule() {
    bool isBehind = rascalNode->position.y > guardNode->position.y;
    rascalNode->z = isBehind ? 5 : 6;
    guardNode->z = isBehind ? 6 : 5;
    if (brokenCount < int(objects.size())) return;

    stopTimers();
    touchOn = false;
    halt();
    rascalSkeleton->stopActions();             // he may have been caught in the very act
    rascalSkeleton->opacity = 255;
    loopMove(rascalSkeleton, RascalMove::Break);
    guardNode->stopActions();
    guard()->timeScale = 1;
    loopMove(guard(), GuardMove::Defeated);
    effects::stop(chaseSoundId);
    run(sequence(wait(0.5f), [] { for (auto cry : {"yaho_1.mp3", "fail_0.mp3"}) playThemeEffect(cry); },
                 wait(2), [this] { song->finishStage(); }));
}

// The rascal

void RascalRoads::ended(const Touch& touch) {
    showEffect(touch.at);
    touchBusy = false;
}

// False: no road leads there.
bool RascalRoads::walkTo(Point tap) {
    removeSprite(std::exchange(destinationMarker, nullptr));
    lastTapPoint = tap;                        // it calls off a blow, wherever it leads
    auto from = rascalNode->position;
    auto wayTo = [&](Point goal) { return roadGrid->getMoveTileList(from, goal, true, 8); };
    auto path = wayTo(tap);
    for (auto& [castle, isBroken] : objects)   // its flag flies far above any road
        if (path.size() < 2 && castle->box().has(tap)) path = wayTo(castle->position);
    float near = roadGrid->getTileSizeX() / 2;
    bool isNear = tap.distance(from) <= near;
    if (!isNear) nearTap = false;
    if (path.size() < 2) return false;

    playThemeEffect("se_foot_big_1.mp3");
    if (isNear) {
        nearTap = true;
        walkAnimSet = false;
        loopMove(rascalSkeleton, RascalMove::Idle);
    }
    destinationMarker = mapBackground->add(packSprite("2_1/all_o.png"), path.back()->centre + Point(10, 15), 10);
    auto walk = strides(from, path, rascalPace, [&](int i, Action move, float toTheRight) {
        if (i + 1 < int(path.size())) return sequence(move, [=, this] { stepDone(i, toTheRight); });
        return sequence(move, [=, this] {
            float beyond = tap.x - rascalNode->position.x;
            if (beyond * toTheRight > 0 && std::abs(beyond) > near) rascalSkeleton->scale.x = toTheRight > 0 ? 1 : -1;
        });
    });
    walk.push_back([this] {
        halt();
        loopMove(rascalSkeleton, RascalMove::Idle);
    });
    rascalNode->stopActions();
    rascalNode->run(sequence(walk));
    return true;
}

void RascalRoads::stepDone(int i, float toTheRight) {
    if (i % 3 == 0) playThemeEffect("se_foot_small.mp3");
    if (!nearTap && !std::exchange(walkAnimSet, true)) loopMove(rascalSkeleton, RascalMove::Walk);
    if (toTheRight != 0) rascalSkeleton->scale.x = toTheRight > 0 ? 1 : -1;
}

void RascalRoads::halt() {
    removeSprite(std::exchange(destinationMarker, nullptr));
    walkAnimSet = false;
    rascalNode->stopActions();
}

void RascalRoads::breakObject(Castle& castle) {
    breaking = true;
    breakTapPoint = lastTapPoint;
    playPack("sound/break_snd_0.mp3");
    after(0.9f, [this] { breaking = false; });
    halt();
    startMove(rascalSkeleton, RascalMove::Break);
    run(sequence(wait(0.45f), [this, &castle] {
        if (!caught) startMove(rascalSkeleton, RascalMove::Idle);
        brokenCount++;
        changeObject(castle, true, [] { playThemeEffect("game_base_9.mp3"); });
    }), breakCompletion);
}

// In a cloud of sand.
void RascalRoads::changeObject(Castle& castle, bool isBroken, std::function<void()> then) {
    objectEffect->position = castle.picture->position;
    startMove(objectEffect, 1);
    after(0.2f, [=, &castle, picture = castle.picture] {
        castle.isBroken = isBroken;
        picture->showFrame("rascal_2_1_c_{}.png", isBroken ? 2 : 1);
        settle(picture);
        if (!isBroken) picture->run(pulseInTurn(0, 1.1f));
        then();
    });
}

// The guard

void RascalRoads::watch(float interval) {
    if (brokenCount < int(objects.size())) every(interval, [this](float) { gameSchedule_enemy(); }, "guard");
}

void RascalRoads::gameSchedule_enemy() {
    if (caught) return;
    auto at = rascalNode->position;
    float apart = at.distance(guardNode->position);
    if (apart < alertReach && !chasing && inGuardZone) return alert();

    for (auto& castle : objects) {
        Point place = castle.picture->position;
        if (castle.isBroken && !repairing && !chasing && place.distance(guardNode->position) <= repairReach) return repair(castle);
        if (breaking && lastTapPoint != breakTapPoint) stop(breakCompletion);
        if (!castle.isBroken && !breaking && place.distance(at) <= breakReach) breakObject(castle);
    }

    inGuardZone = at.x > safeUpTo;
    if (!inGuardZone && chasing) return loseTrack();
    if (!inGuardZone) guard()->timeScale = 1;
    if (!guardBusy) walkOn();
    else if (apart < catchReach && inGuardZone && touchOn) catchRascal();
}

// She stands still for a move. Unless something else comes `then`, she is free to walk on after it.
void RascalRoads::guardDoes(int move, std::function<void()> then) {
    guardNode->stopActions();
    startMove(guard(), move);
    whenDone(guard(), move, [this, then, side = guard()] {
        loopMove(side, GuardMove::Walk);
        if (then) then();
        else guardBusy = false;
    });
}

void RascalRoads::alert() {
    chaseSoundId = playEffect(pack("sound/aggro_snd_0.mp3"), true);
    playPack("sound/angry_0.mp3");
    guardDoes(GuardMove::Angry);
    rascalSkeleton->timeScale = hurry;
    chasing = true;
}

void RascalRoads::loseTrack() {
    guardDoes(GuardMove::Wonder);
    effects::stop(chaseSoundId);
    playPack("sound/quaestio_0.mp3");
    rascalSkeleton->timeScale = 1;
    chasing = false;
}

void RascalRoads::catchRascal() {
    halt();
    touchOn = false;
    caught = true;
    repairCredit++;
    guard()->timeScale = 1;
    guardDoes(GuardMove::Grab, [this] {
        chasing = inGuardZone = false;
        after(0.25f, [this] { guardBusy = false; });
    });
    effects::stop(chaseSoundId);
    playThemeEffect("fail_1.mp3");

    startMove(rascalSkeleton, RascalMove::Caught);
    rascalSkeleton->run(sequence(fadeOut(1), [this] {
        rascalNode->position = roadGrid->getStartPos({120, H - 345.5f}, true);
        loopMove(rascalSkeleton, RascalMove::Sad);
        caught = false;
    }, fadeIn(1)));
}

// The guard has come upon something broken, and has eyes for nothing else.
void RascalRoads::repair(Castle& castle) {
    repairing = true;
    stopTimer("guard");
    after(2.5f, [this] { repairing = false; });
    if (repairCredit < 1) {
        playPack("sound/quaestio_0.mp3");
        return guardDoes(GuardMove::Wonder, [this] {
            guardBusy = false;
            watch(0.05f);
        });
    }
    after(0.5f, [] { playThemeEffect("se_scene_change_2.mp3"); });
    brokenCount--;
    guardDoes(GuardMove::Grab, [this, &castle] {
        guardBusy = false;
        repairCredit--;
        changeObject(castle, false, [this] { watch(0.05f); });
    });
}

void RascalRoads::walkOn() {
    auto wayTo = [this](Point goal) { return roadGrid->getMoveTileList(guardNode->position, goal, true, 8); };
    patrolStep = (patrolStep + 1) % std::size(patrolOrder);
    guard()->timeScale = chasing ? hurry : 1;
    auto path = chasing ? wayTo(rascalNode->position) : Path();
    if (path.size() < 2) path = wayTo(spots[patrolOrder[patrolStep]]);
    if (path.size() < 2) return;               // she stands there already: the next tick takes the next corner

    guardBusy = true;
    auto walk = strides(guardNode->position, path, chasing ? chasePace : patrolPace, [this](int, Action move, float toTheRight) {
        return sequence([=, this] { turnGuard(toTheRight); }, move);
    });
    walk.push_back([this] { guardBusy = false; });
    guardNode->stopActions();
    guardNode->run(sequence(walk));
}

void RascalRoads::turnGuard(float toTheRight) {
    if (toTheRight == 0) return;
    guard()->visible = false;
    guardFacing = toTheRight > 0;
    guard()->visible = true;
}
