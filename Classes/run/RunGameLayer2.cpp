/*
 * Runs a chase in which the truck ahead uncovers coins and items and the player's truck gathers
 * them. RunStageBase drives it through hooks: some when land is laid, travel and worldStepped as
 * the course moves. coinCount decides how it goes on: the first coin starts the chase, and at a
 * hundred the land runs out towards the jail. boostTime rules how coins are caught and whether
 * items count. At the jail the course stops first, then the trucks roll in, and then the world is
 * destroyed.
 */
#include "run/RunGameLayer2.h"

namespace {
constexpr int fullGauge = 100, oil = 0;               // the other kinds of items are bombs
constexpr float boostSpeed = 1.5f, boostSeconds = 6, magnetReach = 700, coinReach = 150;
constexpr float jailX = 1200, jailRoof = 430;         // the roof: above the jail's middle
constexpr int tumbleTrack = 3;
constexpr Color countEdge{166, 128, 12}, countWhenFull{255, 255, 0};

// Animations
constexpr auto carWaits = "1", carDrives = "2", carTumbles = "3", carRaces = "4";
constexpr auto enemyFlees = "1", enemyFrets = "2", enemyLaughs = "3";
}

RunGameLayer2::RunGameLayer2()
    : RunStageBase({.shapeFiles = {"source/ground.plist", "source/car1.plist"},
                    .tile = "source/png/land_{}_{}.png", .tileShape = "land_{}_{}",
                    .endTile = "source/png/land_a.png", .endShape = "land_a",
                    .groundLetters = "bcde", .zoomMin = 0.25f, .zoomNormal = 0.5f}) {}

void RunGameLayer2::build() {
    RunStageBase::build();
    // Must be dealt before makeItem below takes the first one.
    itemOrder = dealItems();
    sheets::load(pack("source/monsterTruck_2_source.plist"));
    makeSun("json/sun_a");
    repeat(1.5f, [this] { makeCloud(fmt::format("run_cloud_{}.png", dice(3) + 1), 200, 1); });
    repeat(4, [this] { makeBird(fmt::format("json/bird_{}", char('a' + dice(2))), 2); });
    makeBackground("source/png/run_back_dw_1.jpg", "source/png/run_back_up_1.jpg", "source/png/run_back3_1.png");
    layFirstSegments();
    makeItem();
    makeTrucks();
    makeGauge();
    // Until then passCoins uncovers nothing, even where the enemy already stands over coins.
    after(2, [this] { revealReady = true; });
}

void RunGameLayer2::makeTrucks() {
    carVariant = dice(2);
    // World units: at zoom 0.5 this is 100, which the screen shows at 50.
    float x = 50 / land.zoomNormal;
    enemyCar = worldNode->add(packSkeleton("json/car_c"), {x + 2100, 468}, 5);
    enemyCar->play(enemyFlees, true);
    b2BodyDef moving;
    moving.type = b2_dynamicBody;
    moving.position = {enemyCar->position.x / meter, enemyCar->position.y / meter};
    moving.allowSleep = false;
    shapes.addFixtures(enemyBody = world->CreateBody(&moving), "car_a_full", meter);

    // roadHeight measures the enemy's truck, so that one has to exist already.
    auto truck = worldNode->add(packSkeleton("json/car_{}", char('a' + carVariant)), {x, roadHeight()}, 5);
    truck->play(carWaits, true);
    addVehicle(truck, "car_a_full");
}

// Where both trucks stand on a level road.
float RunGameLayer2::roadHeight() { return uprightHeight(enemyCar) / 2 + 43; }

void RunGameLayer2::makeGauge() {
    gauge = add(Sprite::frame("gage_1.png"), {83, H - 79}, 1);
    countLabel = add(Label::create("0 / 100", {.size = 47, .outline = 2, .outlineColor = countEdge, .shadow = countEdge,
                                               .shadowOffset = {0, -3}, .lineHeight = 45}),
                     gauge->position + Point(gauge->size.width - 10, 0), 1);
    // Anchored on the left, so the text grows to the right as the number gets longer.
    countLabel->anchor = {0, 0.5f};
}

void RunGameLayer2::open() {
    log("start");
    after(4, [this] {
        // The course does not move before this, so the truck can wait for four seconds.
        everyStep([this](float dt) { update(dt); });
        car->playAfresh(carDrives, true);
        touchOn = true;
        playThemeEffect("rungame/snd_move.mp3");
        speedUp(1, true);
    });
}

// ---- the way ----

void RunGameLayer2::makeGround(Node* segment) {
    // The end already lies there, so the next call means that it is time to drive in.
    if (segmentCount == EndLaid) return driveToJail();
    if (groundsAfterFull == 2) layJail(segment);
    else layTiles(segment);
    // After the hundredth coin two more tiled segments are laid, and the third call lays the jail.
    // Counting on to 3 keeps a second jail away.
    if (coinCount >= fullGauge) groundsAfterFull++;
}

void RunGameLayer2::tileLaid(float left, float width, int number) {
    // Coins lie an eleventh of the width apart: on 1100 they stand at 100 to 700. Tile number 2
    // leaves out two of the seven.
    for (int i = 0; i < 7; i++) {
        if (number == 2 && (i == 2 || i == 4)) continue;
        Ref<Sprite> coin = coins.emplace_back(worldNode->add(Sprite::frame("item_c.png"), {left + width / 11 * (i + 1), 18 * meter}, 1));
        // Invisible until the enemy has driven past, and not to be taken before.
        coin->opacity = 0;
        dropToGround(coin, {.radius = 1}, [coin](float ground) { coin->position.y = ground + 54; });
    }
}

void RunGameLayer2::segmentSwapped() {
    if (segmentCount >= 0) makeItem();
}

void RunGameLayer2::travel(float dt, float step) {
    // Crosses zero once, so the return to normal speed happens a single time for each boost.
    if (boostTime > 0 && (boostTime -= dt) <= 0) {
        driveOn();
        speedUp(1, false);
    }
    passItems(step);
    passCoins(dt, step);
}

void RunGameLayer2::driveOn() {
    car->playAfresh(carDrives, true);
    enemyCar->playAfresh(enemyFlees, true);
}

void RunGameLayer2::worldStepped() {
    float tilt = degrees(enemyBody->GetAngle()), y = enemyBody->GetPosition().y;
    if (flight != Flight::Bomb) tilt = std::clamp(tilt, -land.widestTilt, land.widestTilt);
    // Actions decide where the enemy is along the way, the physics only its height and tilt, so x
    // is put back in every step.
    enemyBody->SetTransform({enemyCar->position.x / meter, y}, radians(tilt));
    enemyCar->position.y = y * meter;
    enemyCar->rotation = -tilt;
}

void RunGameLayer2::jumped(Point finger) {
    sparkleAfter(0.05f, this, finger, {50, 50}, BlingBling::Coloured, 1.5f, 999);
    playThemeEffect("snd_jump.mp3");
}

// ---- items ----

void RunGameLayer2::makeItem() {
    if (itemOrder.empty()) return;
    bool isOil = itemOrder.front() == oil;
    itemOrder.erase(itemOrder.begin());
    // Oil is a sprite and a bomb a skeleton; getItem relies on this when it casts.
    auto look = isOil ? Ref<Node>(Sprite::frame("item_d.png")) : Ref<Node>(packSkeleton("json/item_a"));
    look->scale = 0.5f;
    look->opacity = 0;
    items.push_back({layItem(look, 30), look, isOil});
}

void RunGameLayer2::passItems(float step) {
    for (auto& item : items) {
        item.node->position.x -= step;
        // The reach is given in screen points: 80 at zoom 0.5 means 160 units of the world.
        auto isNear = [&](Node* truck, float points) { return item.node->position.distance(truck->position) <= points / land.zoomNormal; };
        // The enemy uncovers an item once, and none after the count has passed 100. Only a later
        // step can take it, and not during a boost.
        if (!item.isRevealed && coinCount <= fullGauge && isNear(enemyCar, 120)) {
            item.isRevealed = true;
            item.look->opacity = 255;
            item.node->run(jumpBy(1, {}, 200));
        } else if (item.isRevealed && !item.isTaken && boostTime <= 0 && isNear(car, 80)) {
            getItem(item);
        } else if (item.node->position.x < -80) {
            item.node->remove();
        }
    }
    // Erased after the loop, which would otherwise lose its place. Oil leaves the list at once, so
    // it stops rolling with the land and ends its jump by itself; a taken bomb rolls on until it
    // is off the screen.
    std::erase_if(items, [](auto& item) { return !item.node->parent() || (item.isTaken && item.isOil); });
}

void RunGameLayer2::getItem(Item& item) {
    // The truck stays in reach for several steps, and this mark keeps the item from counting
    // again.
    item.isTaken = true;
    forgetJump();
    item.look->run(fadeOut(0.6f));
    if (item.isOil) {
        playPack("snd_get_{}.mp3", carVariant);
        boostTime = boostSeconds;
        speedUp(boostSpeed, true);
        item.node->run(sequence(jumpBy(0.8f, {}, 200), removeSelf()));
        car->playAfresh(carRaces, true);
        enemyCar->playAfresh(enemyFrets, true);
        playThemeEffect("rungame/snd_run_tire.mp3");
    } else {
        playPack("snd_enemy_laugh.mp3");
        static_cast<Skeleton&>(*item.look).playAfresh("2", false, 1);
        car->playAfresh(carTumbles, true);
        enemyCar->playAfresh(enemyLaughs, true);
        throwByBomb([this](bool second) { endBomb(second); });
    }
}

void RunGameLayer2::endBomb(bool second) {
    // Only the call with `second` false goes on, so the animations are handed back once.
    if (second) return;
    car->playAfresh(carTumbles, false, tumbleTrack);
    // One round of tumbling, and then driveOn also ends the enemy's laughter.
    afterLoops(car, tumbleTrack, 1, [this] { driveOn(); });
}

// ---- coins ----

void RunGameLayer2::passCoins(float dt, float step) {
    Rect enemy = enemyCar->box();
    // The test also does the work: it is asked once for each coin, so each moves by one step. True
    // drops the coin from the list, though a taken one stays in the scene until its action removes
    // it.
    std::erase_if(coins, [&](const Ref<Sprite>& coin) {
        float x = coin->position.x -= step;
        // The point tested lies 200 ahead of the coin, so the coin appears behind the enemy, as if
        // it had fallen off.
        if (coin->opacity == 0 && revealReady && enemy.has(coin->position + Point(200, 20))) {
            coin->opacity = 255;
            float height = dice(520) + 180;
            coin->run(jumpBy(1, {0, dice(4) == 2 ? 220.0f : 20.0f}, height));
        }
        bool byMagnet = boostTime > 0;
        // In a boost the height does not matter, only an x from 0 to 700; otherwise the coin must
        // lie within 150 of the truck.
        bool isInReach = byMagnet ? x > 0 && x <= magnetReach : coin->position.distance(car->position) < coinReach;
        if (coin->opacity > 0 && isInReach) takeCoin(coin, byMagnet, dt);
        else if (x < 0) coin->remove();
        else return false;
        return true;
    });
}

void RunGameLayer2::takeCoin(Sprite* coin, bool byMagnet, float dt) {
    playThemeEffect("rungame/snd_run_star_small.mp3");
    coin->stopActions();                              // the rest of its fall would drag it below the road
    coin->z = 100;
    auto vanish = sequence(together(jumpBy(0.3f, {-130, 0}, 130), fadeOut(0.3f)), removeSelf());
    coin->run(byMagnet ? sequence(moveTo(0.2f, car->position + Point(10, 40)), vanish) : vanish);

    if (++coinCount == fullGauge) {
        playThemeEffect("ui_base_4.mp3");
        playEffect(pack("snd_red.mp3"), true);
        if (byMagnet) speedUp(boostSpeed, true);
    }
    if (coinCount <= (byMagnet ? fullGauge - 1 : fullGauge)) {
        // At 60 steps a second a coin adds about 0.0008, so a hundred bring the zoom from 0.5 to
        // roughly 0.58, while the enemy comes 800 nearer.
        land.zoomNormal += 5 * 0.01f * dt;
        enemyCar->run(moveBy(0.1f, {-8, 0}));
    }
    if (coinCount == 1 && !byMagnet) beginChase();
    showCount();
    if (!byMagnet) return;
    gauge->stopActions();
    // A pulse cut short would leave the gauge enlarged, and coins can come faster than it ends.
    gauge->scale = 1;
    gauge->run(sequence(scaleTo(0.1f, 1.1f), scaleTo(0.1f, 1)));
}

void RunGameLayer2::beginChase() {
    playPack("snd_car_start_{}.mp3", carVariant);
    playPack("s2_aggro.mp3");
    after(0.75f, [this] { playPack("snd_enemy_0.mp3"); });
    enemyCar->run(moveBy(1.5f, {-450, 0}));
    baseSpeed = 700;
    car->add(Sprite::frame("friend_2_aggro.png"), {-100, 110})->run(sequence(sequence(scaleTo(0.15f, 1.1f), scaleTo(0.15f, 1)).times(2), hide()));
    // Not an action of the truck's own: a landing ends those, and would leave it at the screen's edge.
    run(onValue(1.5f, car->position.x, car->position.x + 120 / land.zoomNormal, [this](float x) { car->position.x = x; }));
}

void RunGameLayer2::showCount() {
    countLabel->setText(coinCount < fullGauge ? fmt::format("{} / 100", coinCount) : std::to_string(coinCount));
    // The count passes 100 once, so this change of look is made once too.
    if (coinCount != fullGauge) return;
    add(packSkeleton("json/gage_a"), gauge->position)->play("1", true, 1);
    gauge->visible = false;
    countLabel->color = countWhenFull;
    // Now anchored in its middle, so that it pulses around it; the shift to the right makes up for
    // the new anchor.
    countLabel->anchor = {0.5f, 0.5f};
    countLabel->position.x += 50;
    countLabel->run(sequence(scaleTo(0.25f, 1.1f), scaleTo(0.35f, 1)).forever());
}

// ---- the jail ----

void RunGameLayer2::layJail(Node* segment) {
    auto tile = layEnd(segment);
    auto jail = tile->add(Sprite::frame("jail_1.png"), {jailX, H - 375});
    jailBars = tile->add(Sprite::frame("jail_2.png"), jail->position + Point(0, jailRoof), 1);
    jailBars->anchor = {0.5f, 1};
    // Flat at first and anchored at the top, so the bars come down when finishGame stretches them.
    jailBars->scale = {1, 0};
}

void RunGameLayer2::driveToJail() {
    stopCourse();
    // A move left over from a coin would pull against the way into the jail.
    enemyCar->stopActions();
    float y = roadHeight();
    car->run(sequence(together(moveTo(0.25f, {car->position.x + 100, y}), rotateTo(0.13f, 0)), [this] {
        showAtEnd(packSkeleton("json/car_{}1", char('a' + carVariant)), "2", car, carVariant == 1 ? 20 : 15);
        playPack("rungame/snd_good.mp3");
    }));
    // Takes longer than the player's 0.25 seconds, so that truck has been replaced before
    // finishGame runs.
    enemyCar->run(sequence(together(moveTo(0.53f, {jailX, y}), rotateTo(0.53f, 0)), [this] { finishGame(); }));
}

void RunGameLayer2::finishGame() {
    destroyWorld();
    // The body went with the world, and the pointer must not outlive it.
    enemyBody = nullptr;
    playPack("snd_enemy_sad.mp3");
    hurrySky(2);
    auto enemy = packSkeleton("json/car_c1");
    showAtEnd(enemy, "2", enemyCar, 10);
    auto jail = jailBars->parent();
    jail->add(enemy, jail->toLocal(worldNode->toWorld(enemy->position)), 0);   // between its wall and its bars
    playPack(carVariant == 1 ? "snd_wemi.mp3" : "snd_hozu.mp3");
    playPack("source/snd_good.mp3");
    jailBars->run(scaleTo(1, 1.1f));
    worldNode->stopActions();
    finish(2);
    after(3.5f, [] { stopAllSound(); });
}
