#include "Mirel/song/whale/WhaleLanes.h"
#include "task/Motions.h"

namespace {
constexpr float laneY[] = {H - 390, H - 262, H - 132};   // the spout has a move for each, from 1
constexpr int middleLane = 1, topLane = 2;
constexpr float calmTick = 0.012f, boostTick = 0.006f, worth = 2.5f;
constexpr int islandTick = 200, swimOutTick = 600;       // after the gauge is full
constexpr int boostEnd = 123;

enum HeroMove { Swim = 2, Catch, Crash, Boost };
enum WhaleMove { Calm = 1, Leap };
}

void WhaleLanes::build() {
    SetObject();
    CreateCharacter();
    seedRandom();
    tickEvery(calmTick);
}

void WhaleLanes::SetObject() {
    sheets::load(pack("source/2/songGame_7_2_source.plist"));
    background = add(make<Panorama>(pack("source/2/whale_2_back.jpg")));
    itemLayer = add(Node::create(), {}, 6);
    add(packSkeleton("json/whale_2_a"), {512, H - 511})->play("animation", true, 1);
    add(packSkeleton("json/whale_2_g"), {512, H - 568}, 4)->play("animation", true, 1);

    Point gaugeAt{906, H - 508};
    gaugeIcon1 = add(Sprite::frame("whale_2_k_1.png"), gaugeAt, 5);
    gaugeIcon2 = add(Sprite::frame("whale_2_k_2.png"), gaugeAt, 5);
    gaugeBar = add(ProgressBar::create(sheets::find("whale_2_k_3.png")), gaugeAt, 5);
    gaugeBar->midpoint = {1, 0};
    gaugeBar->rate = {0, 1};
    for (int kind = 0; kind < 5; kind++) shapePool.insert(shapePool.end(), 8, kind);
}

void WhaleLanes::CreateCharacter() {
    heroSkeleton = add(packSkeleton("json/whale_2_f"), {145, laneY[0]}, 3);
    heroSkeleton->scale = 0.8f;
    song->makeFaceList({0, 0, 1, 2, 1});
    song->wearFaces(heroSkeleton);
    loopMove(heroSkeleton, Swim);
    whenDone(heroSkeleton, Catch, [this] { loopMove(heroSkeleton, Swim); });
    companionD = add(packSkeleton("json/whale_2_d"), {140, H - 318}, 3);
    companionE = add(packSkeleton("json/whale_2_e"), {22, H - 580}, 3);
    loopMove(companionD, 1);
    loopMove(companionE, Calm);

    countDown();
    after(5, [this] {
        touchOn = true;
        every(0.7f, [this](float) { RandShape(); }, "RandShape");
    });
}

void WhaleLanes::tickEvery(float seconds) { every(seconds, [this](float) { gameSchedule(); }); }

void WhaleLanes::gameSchedule() {
    if (finishCount < swimOutTick) background->pass(2);
    if (!boostActive && !hitLock) catchShapes();
    if (boostActive && !std::exchange(boostResent, true)) resendAll(749.3332f);
    if (!gaugeFull) meetBirds();
    if (!gaugeFull && !hitLock) meetBoostItems();
    pullShapes();
    if (_gageCount < 100 - worth) return;
    if (!gaugeFull) fillUp();
    if (++finishCount == islandTick) showIsland();
    if (finishCount == swimOutTick) swimOut();
}

void WhaleLanes::ended(const Touch& touch) {
    showEffect(touch.at);
    if (hitLock || boostActive || gaugeFull) return;
    float above = touch.at.y - heroSkeleton->position.y;
    if (above < -100) lane = std::max(lane - 1, 0);
    if (above > 50) lane = std::min(lane + 1, topLane);
    if (lane == prevLane) return;
    effects::stop(effectSoundId);
    effectSoundId = playThemeEffect("se_water_flow_3.mp3");
    raiseHero(prevLane = lane);
}

void WhaleLanes::raiseHero(int toLane, float higher) {
    heroSkeleton->position.y = laneY[toLane] + higher;
    companionD->position.y = H - 318 + higher;
    loopMove(companionD, toLane + 1);
}

// What comes in from the right

void WhaleLanes::RandShape() {
    auto flying = [](Ref<Skeleton> figure) { return loopMove(figure, 1), figure; };
    if (dice(10) == 4) {
        launch(flying(packSkeleton("json/whale_2_h")), birdSkeletons);
        after(0.5f, [this] { playPack("sound/s7_g2_bird.mp3"); });
    } else if (spawnCount == 7) {
        spawnCount = 0;
        launch(flying(packSkeleton("json/whale_2_i")), boostItems);
    } else if (!shapePool.empty()) {
        spawnCount++;
        shuffle(shapePool);
        auto shape = launch(Sprite::frame("whale_2_j_{}.png", shapePool.front() + 1), shapeSprites, 1);
        shape->tag = shapePool.front();
        shape->run(pulse(1.15f, 0.5f));
        shapePool.erase(shapePool.begin());
    }
}

Node* WhaleLanes::launch(Ref<Node> item, Items& list, int z) {
    list.emplace_back(itemLayer->add(item, {W, laneY[topLane - dice(3)]}, z));
    send(item, list, moveDuration);
    return item;
}

// A shape that is missed always comes again: the gauge needs all but one of them.
void WhaleLanes::send(Node* item, Items& list, float seconds) {
    item->run(sequence(moveTo(std::max(seconds, 0.0f), {-200, item->position.y}), [this, item, &list] {
        if (&list == &shapeSprites) shapePool.push_back(item->tag);
        std::erase(list, Ref<Node>(item));
    }, removeSelf()));
}

void WhaleLanes::resendAll(float speed) {
    for (auto list : {&shapeSprites, &birdSkeletons, &boostItems})
        for (auto& item : *list) {
            item->stopActions();
            send(item, *list, (item->position.x + 100) / speed);
        }
}

WhaleLanes::Items WhaleLanes::near(const Items& list, float reach) const {
    Items found;
    std::ranges::copy_if(list, back_inserter(found), [&](auto& item) { return item->position.distance(heroSkeleton->position) < reach; });
    return found;
}

void WhaleLanes::catchShapes() {
    for (auto& shape : near(shapeSprites, 100)) {
        effects::stop(laughSoundId);
        laughSoundId = playThemeEffect("se_mirel_laugh.mp3");
        std::erase(shapeSprites, shape);
        startMove(heroSkeleton, Catch);
        collect(shape, 0.45f);
    }
}

void WhaleLanes::collect(Node* shape, float seconds) {
    playThemeEffect("ui_base_4.mp3");
    if (_gageCount < 100) stepGauge();
    shape->stopActions();
    shape->run(sequence(together(jumpBy(seconds, {-100, 0}, 110), fadeOut(seconds), moveBy(seconds, {0, 100})),
                        [this] { pullLock = false; }, removeSelf()));
}

void WhaleLanes::stepGauge() {
    gaugeBar->run(progressFromTo(0.5f, _gageCount, _gageCount + worth));
    _gageCount += worth;
}

void WhaleLanes::meetBirds() {
    auto met = near(birdSkeletons, 80);
    if (hitLock || met.empty()) return;
    auto& bird = met.front();
    std::erase(birdSkeletons, bird);
    effects::stop(effectSoundId);
    if (boostActive) {
        playPack("sound/aggro_snd_0.mp3");
        return void(bird->run(sequence(moveBy(0.5f, {1000, 500}), removeSelf())));
    }
    hitLock = true;
    loopMove(heroSkeleton, Crash);
    raiseHero(lane = prevLane = 0);
    bird->run(sequence(fadeOut(0.25f), removeSelf()));
    after(2, [this, crashSoundId = playPack("sound/crash_snd_0.mp3")] {
        effects::stop(crashSoundId);
        loopMove(heroSkeleton, Swim);
        hitLock = false;
    });
}

void WhaleLanes::meetBoostItems() {
    auto met = near(boostItems, 80);
    if (met.empty()) return;
    auto& item = met.front();
    std::erase(boostItems, item);
    item->stopActions();
    item->run(sequence(fadeOut(0.25f), removeSelf()));
    playThemeEffect("ui_base_4.mp3");
    if (!boostActive) startBoost();
}

void WhaleLanes::startBoost() {
    boostActive = true;
    tickEvery(boostTick);
    moveDuration = 1.5f;
    playThemeEffect("se_mirel_yaho.mp3");
    boostSongId = playThemeEffect("game_song_7.mp3");
    loopMove(heroSkeleton, Boost);
    raiseHero(lane = prevLane = middleLane, 50);
    loopMove(companionE, Leap);
    companionE->position.y += 100;
    run(sequence(wait(6.2f), [this] { endBoost(); }), boostEnd);
}

void WhaleLanes::endBoost() {
    boostActive = boostResent = false;
    resendAll(374.6666f);
    tickEvery(calmTick);
    moveDuration = 3;
    effects::stop(boostSongId);
    loopMove(heroSkeleton, Swim);
    raiseHero(middleLane);
    loopMove(companionE, Calm);
    companionE->position.y -= 100;
}

void WhaleLanes::pullShapes() {
    Point hero = heroSkeleton->position;
    for (auto& shape : boostActive ? near(shapeSprites, 500) : Items()) {
        std::erase(shapeSprites, shape);
        pulledShapes.push_back(shape);
        shape->stopActions();
        shape->run(sequence(moveTo(std::max(shape->position.x + 100, 0.0f) / 1873.333f, hero), moveTo(0.25f, hero), moveTo(0.125f, hero)));
        shape->run(rotateBy(0.1f, 360).forever());
    }
    auto arrived = near(pulledShapes, 150);
    if (pullLock || arrived.empty()) return;
    pullLock = true;
    std::erase(pulledShapes, arrived.front());
    collect(arrived.front(), 0.25f);
}

// The way to the island

void WhaleLanes::fillUp() {
    gaugeFull = true;
    boostActive = false;
    for (auto list : {&pulledShapes, &shapeSprites})
        for (auto& shape : *list) shape->visible = false;
    stepGauge();
    stop(boostEnd);
    stopTimer("RandShape");
    gaugeIcon1->run(rotateBy(2, 360).forever());
    loopMove(heroSkeleton, Swim);
    raiseHero(middleLane, 50);
    loopMove(companionE, Leap);
    companionE->position.y = H - 480;
}

void WhaleLanes::showIsland() {
    effects::stop(boostSongId);
    auto islander = add(packSkeleton("json/whale_2_c"), {1500, laneY[middleLane] - 100}, 3);
    auto island = add(Sprite::frame("whale_2_b.png"), {1500, laneY[middleLane] - 50}, 3);
    islander->scale = 0.7f;
    loopMove(islander, 1);
    for (Node* comes : std::initializer_list<Node*>{islander, island}) comes->run(moveBy(5, {-700, 0}));
    for (Node* goes : std::initializer_list<Node*>{gaugeIcon1, gaugeIcon2, gaugeBar}) goes->run(fadeOut(1));
}

void WhaleLanes::swimOut() {
    after(1, [] {
        playThemeEffect("smile_2.mp3");
        playThemeEffect("smile_3.mp3");
    });
    auto swimTo = [](Node* swimmer, float x) { return swimmer->run(moveTo(3.5f, {x, swimmer->position.y})); };
    swimTo(heroSkeleton, 430);
    swimTo(companionD, 430);
    swimTo(companionE, 340);
    after(3.5f, [this] {
        loopMove(heroSkeleton, Catch);
        playThemeEffect("smile_0.mp3");
        whenDone(heroSkeleton, Catch, [this] { song->finishStage(); }, 2);
    });
}
