/*
 * Dresses the course of StarRun as a test drive, with its own pictures, sounds and cars. The
 * constructor names the files, build sets up sky, background, land, vehicles and displays, and
 * open lets the car go at once. The remaining methods answer for the star's picture, a jump, an
 * item and the finish.
 */
#include "run/RunGameLayer.h"

RunGameLayer::RunGameLayer()
    : StarRun({.shapeFiles = {"rungame/physics/ground.plist", "rungame/physics/car.plist", "rungame/physics/car2.plist"},
               .tile = "rungame/run_land_{}_{}.png", .tileShape = "run_land_{}2_{}",
               .endTile = "rungame/run_land_ed.png", .endShape = "run_land_ed"},
              {.sun = "rungame/sun", .bird = "rungame/bird_{}", .cloud = "rungame/run_cloud_{}.png",
               .items = {"rungame/run_item_c.png", "rungame/item_a", "rungame/item_b"},
               .itemSize = 0.5f,                      // they are drawn as large as they are seen, and so stay sharp
               .flag = "rungame/run_flag.png", .finisher = "rungame/car_b"}) {}

void RunGameLayer::build() {
    StarRun::build();
    makeSky();
    // One throw picks all three pictures, so they belong to the same set.
    int set = dice(5) + 1;
    makeBackground(fmt::format("rungame/run_back_dw_{}.jpg", set), fmt::format("rungame/run_back_up_{}.jpg", set),
                   fmt::format("rungame/run_back3_{}.png", set));
    makeLand();

    // Divided by the zoom, so that the car appears 161 from the left on the screen.
    auto vehicle = worldNode->add(packSkeleton("rungame/car"), {161 / land.zoomNormal, 200}, 5);
    vehicle->scale = 1.3f;
    vehicle->play(course.drives, true);
    addVehicle(vehicle, "run_car_full");
    makeBoostCar("rungame/car_a", "run_car_a_all_physics", "3");

    makeGauge("rungame/run_ikon_1.png", {506, H - 548}, "rungame/run_ikon_2.png", {307, H - 571});
    makeCounter(makeStar(), {730, H - 40}, H - 40);
    // Comes last, when everything that a step may touch has been made.
    everyStep([this](float dt) { update(dt); });
}

void RunGameLayer::open() {
    touchOn = true;
    playThemeEffect("rungame/snd_move.mp3");
    speedUp(1, true);
}

Ref<Sprite> RunGameLayer::makeStar() const { return Sprite::file(RSC(RSC::Image).getThemeCommonPath("run_star.png")); }

void RunGameLayer::jumped(Point finger) {
    showEffect(finger);
    playThemeEffect("ui_base_2.mp3");
    playThemeEffect("snd_jump.mp3");
}

void RunGameLayer::reached(Item item) {
    // Other items get no sound here.
    if (item == Spring) playThemeEffect("rungame/snd_run_spring.mp3");
}

void RunGameLayer::finishGame() {
    StarRun::finishGame();
    playPack("rungame/snd_good.mp3");
}
