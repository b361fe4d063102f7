#include "Mirel/song/rowing/RowingRiver.h"
#include "task/Motions.h"

namespace {
constexpr Point animalSpots[] = {{385, H - 531.5}, {1196, H - 523.5}, {1557, H - 483.5}, {88, H - 149.5}, {887, H - 272.5}, {1655, H - 158.5}};
constexpr Point markerPlaces[] = {{0, 80}, {0, 100}, {10, 80}, {5, 80}, {0, 80}, {0, 80}};
constexpr std::array<Point, 9> obstacleSpots{{{245, H - 128}, {516, H - 475}, {557, H - 304}, {670, H - 114}, {1079, H - 167},
                                              {1369, H - 273}, {1101, H - 475}, {1851, H - 234}, {918, H - 438}}};
constexpr Point inBoat{0, 40};
constexpr int underCards = 3;                  // the place of who swims so high that its marker goes beside its head
constexpr int animalCount = std::size(animalSpots), hazardCount = 5, markerTag = 77;
constexpr float rowingForce = 12375000, animalReach = 110, hazardReach = 80, goalReach = 220, goalBelow = 160;
}

void RowingRiver::build() {
    SetObject();
    CreateCharacter();
    song->makeCardLayer(animalCount, 1, 0);
    everyStep([this](float) { gameSchedule(); });
}

void RowingRiver::SetObject() {
    sceneBackground = add(backdrop("source/2/2_bg.jpg"));
    makeWalls(sceneBackground->add(packSprite("source/2/2_bg_layer1.png"), {W, H / 2}), pack("source/2/1.json"), "1");
    sceneBackground->add(backdrop("source/2/2_bg_layer2.png"));
    makeBorder(this, middle(), visibleSize);
}

Skeleton* RowingRiver::putOnRiver(const std::string& name, Point at, int z) {
    auto figure = sceneBackground->add(packSkeleton(name), at, z);
    loopMove(figure, 1);
    return figure;
}

void RowingRiver::CreateCharacter() {
    for (int i = 0; i < animalCount; i++) {
        auto& animal = animals.emplace_back(putOnRiver(fmt::format("json/2_animal_{}", char('a' + i)), {}, 5));
        animal->tag = i + 1;
        auto marker = animal->add(packSprite("source/2/1_c.png"), markerPlaces[i]);
        marker->tag = markerTag;
        marker->scale = 0.5f;
        marker->run(bob({0, -10}, 0.2f, 0.4f));
    }
    shuffle(animals);
    for (int i = 0; auto& animal : animals) animal->position = animalSpots[i++];
    auto besideHead = animals[underCards]->child(markerTag);
    besideHead->position = {62, 44};
    besideHead->rotation = 40;

    boatNode = sceneBackground->add(Node::create(), {81.5f, H - 382}, 1);
    avatar = boatNode->add(packSkeleton("json/2_avatar"), inBoat);
    avatar->run(beckon());
    song->makeFaceList({0, 1, 0, 1});
    song->wearFaces(avatar);
    loopMove(avatar, Idle);
    dragJoint = makeDragBody(boatNode, 53, {10, 0});

    auto places = obstacleSpots;
    shuffle(places);
    for (int i = 0; auto place : places) {
        if (i++ < hazardCount) hazards.push_back(putOnRiver(coin() ? "json/2_bg_b" : "json/2_bg_a", place));
        else putOnRiver("json/2_bg_c", place);
    }
    goal = putOnRiver("json/2_bg_d", {1938, H - 540.5f});
    goal->visible = false;
}

// Rowing

void RowingRiver::touchBegan(Point at) {
    avatar->stopActions();
    avatar->position = inBoat;
    touchMoved(at);
    rowingSoundId = playEffect(pack("sound/s4_g2_boat_rowing.mp3"), true);
    if (avatarState == Idle) loopMove(avatar, avatarState = Row);
}

void RowingRiver::touchMoved(Point at) { dragTarget = at + Point(scrollX, 0); }

void RowingRiver::touchEnded(Point at) {
    showEffect(at);
    touchMoved(at);
    stopSound(rowingSoundId);
    if (avatarState == Row) loopMove(avatar, avatarState = Idle);
}

// What the boat meets

void RowingRiver::gameSchedule() {
    auto at = boatNode->position, probe = at + Point(0, 30);
    if (at.x >= W / 2 && at.x <= 1.5f * W) scrollX = at.x - W / 2;
    sceneBackground->position.x = -scrollX;
    dragJoint->target = dragTarget - Point(scrollX, 0);
    if (!goalReached) boatNode->scale.x = at.x < dragTarget.x ? 1 : -1;

    for (auto animal : std::vector(animals))
        if (animal->position.distance(probe) <= animalReach) rescue(animal);
    for (auto hazard : std::vector(hazards)) {
        hazard->scale.x = hazard->position.x < at.x ? -1 : 1;
        if (hazard->position.distance(probe) <= hazardReach) hit(hazard);
    }
    if (rescuedCount == animalCount && !goalReached && goal->position.distance(probe) <= goalReach && probe.y <= goalBelow) reachGoal();
    dragJoint->force = touchActive && !isThrownBack ? rowingForce : 0;
}

void RowingRiver::react() {
    avatar->play(std::to_string(avatarState = React), false, React);
    whenDone(avatar, React, [this] { if (!goalReached) loopMove(avatar, avatarState = touchActive ? Row : Idle); });
}

void RowingRiver::rescue(Ref<Skeleton> animal) {
    removeSprite(animal->child(markerTag));
    playThemeEffect("se_mirel_yaho.mp3");
    after(0.9f, [] { playThemeEffect("se_mirel_laugh.mp3"); });
    after(0.5f, [] { playThemeEffect("game_base_3.mp3"); });
    std::erase(animals, animal);
    react();
    animal->run(sequence(fadeOut(0.5f), [this, number = animal->tag] {
        song->showGetItemPopup(Frame::file(pack("card/2_{}.png", number)), rescuedCount++);
        if (rescuedCount < animalCount) return;
        playThemeEffect("se_chime_1.mp3");
        goal->visible = true;
    }, removeSelf()));
}

void RowingRiver::hit(Ref<Skeleton> hazard) {
    playPack("sound/s4_g2_obstacle.mp3");
    isThrownBack = true;
    std::erase(hazards, hazard);
    react();
    boatNode->run(sequence(jumpBy(0.5f, {boatNode->scale.x < 0 ? 80 : -80, 50}, 50), [this] { isThrownBack = false; }));
    hazard->play("2", false, 2);
    hazard->run(sequence(fadeOut(0.5f), removeSelf()));
}

void RowingRiver::reachGoal() {
    playPack("sound/s4_g2_avatar_goal.mp3");
    effects::stop(rowingSoundId);
    goalReached = true;
    touchOn = touchActive = false;
    boatNode->scale = 1;
    avatar->play(std::to_string(Land), false, Land);
    whenDone(avatar, Land, [this] {
        stopEveryStep();
        loopMove(avatar, Cheer);
        run(sequence(wait(0.3f), [] { playThemeEffect("game_base_4.mp3"); }, wait(2), [this] {
            boatNode->setBody(nullptr);
            song->finishStage();
        }));
    });
}
