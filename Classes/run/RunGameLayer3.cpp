#include "run/RunGameLayer3.h"

RunGameLayer3::RunGameLayer3(float finishY)
    : StarRun({.shapeFiles = {"source/6/car.plist", "source/6/car1.plist"},
               .tile = "source/6/png/6_land_{}_{}.png", .tileShape = "6_land_{}_{}",
               .endTile = "source/6/png/6_land_a.png", .endShape = "6_land_a",
               .groundLetters = "bcde", .groundZ = 5, .zoomMin = 0.425f, .zoomNormal = 0.85f},
              {.sun = "json/sun_a", .bird = "json/bird_{}", .cloud = "6_cloud_{}.png", .cloudsFrom = 450, .cloudZ = 0, .birdZ = 1,
               .items = {"item_d.png", "json/item_a", "json/item_b"}, .itemSize = 0.8f, .itemsLater = 50,
               .starBall = {.friction = 1}, .starZ = 10, .starSparkle = BlingBling::Coloured,
               .flag = "6_goal.png", .flagY = H - 349, .drives = "2", .thrown = "3", .flies = "",
               .finisher = "json/6_c", .cheers = "2", .finishY = finishY}) {}

void RunGameLayer3::build() {
    StarRun::build();
    makeSky();
    makeBackground("source/6/png/6_back.jpg", "source/6/png/6_back_2.jpg", "source/6/png/6_back_3.png");
    makeLand();

    auto truck = worldNode->add(packSkeleton("json/6_b"), {167 / land.zoomNormal, 468}, 5);
    truck->play("1", true);
    addVehicle(truck, "6_b_full");
    makeBoostCar("json/6_b", "6_b_full", "2");

    makeGauge("6_gage_1.png", {514, H - 585}, "6_gage_2.png", {324, H - 577});
    goalIcon = add(Sprite::frame("6_gage_3.png"), {708, H - 579}, 1);
    makeCounter(Sprite::frame("6_a_1.png"), {827, H - 105}, H - 100);
    everyStep([this](float dt) { update(dt); });
}

void RunGameLayer3::open() {
    touchOn = true;
    stopAllSound();
    playPack("narr_5_1.mp3");
    playBackground(pack("game_back_2.mp3"));
    after(1, [this] {
        car->playAfresh(course.drives, true);
        speedUp(1, true);
    });
}

void RunGameLayer3::jumped(Point finger) {
    sparkleAfter(0.05f, this, finger, {50, 50}, BlingBling::Coloured, 1.5f, 999);
    playPack("jump.mp3");
}

void RunGameLayer3::reached(Item item) {
    playPack(item == Oil ? "oil.mp3" : item == Bomb ? "hing.mp3" : "high_jump.mp3");
    if (item == Spring) playThemeEffect("snd_run_spring.mp3");
}

// The truck stays dizzy for a moment longer.
void RunGameLayer3::endBomb(bool second) {
    if (second) return;
    car->playAfresh(course.thrown, false, 3);
    afterLoops(car, 3, 1, [this] { car->playAfresh(course.drives, true); });
}

void RunGameLayer3::finishGame() {
    worldNode->stopActions();                         // no more clouds and birds
    StarRun::finishGame();
    playThemeEffect("intro_score_finish.mp3");
    playPack("card_laugh_0.mp3");
    goalIcon->run(sequence(fadeOut(0.5f), removeSelf()));
}
