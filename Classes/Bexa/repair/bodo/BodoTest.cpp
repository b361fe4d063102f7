#include "Bexa/repair/bodo/BodoTest.h"
#include "common/Paint.h"
#include "task/Motions.h"
#include <span>

namespace {
constexpr const char* bigOnes[] = {"5_g", "5_h", "5_i"};
constexpr struct { const char *driving, *asleep; } smallOnes[] = {
    {"5_k", "5_a"}, {"5_l", "5_d"}, {"5_m", "5_b"}, {"5_n", "5_c"}, {"5_o", "5_d_a"}, {"5_p", "5_d_b"}};
constexpr Point deckPlaces[] = {{295, H - 82}, {421, H - 82}, {548, H - 82}, {294, H - 237}, {420, H - 237}, {550, H - 237}};
constexpr Rect loadingArea{100, 264, 800, 444};        // his decks, and what is between them
constexpr float bigLane = H - 445, smallLane = H - 420, offRight = W + 300, offLeft = -300, liftLine = 350;
}

void BodoTest::build() {
    add(backdrop("5_back.jpg"));
    carrier = add(packSkeleton("5_f"), {86, H - 316});
    carrier->play("1", true);
    for (auto name : bigOnes) vehicles.push_back({add(packSkeleton(name), {offRight, bigLane}, 2), -1});
    for (int i = 0; auto& one : smallOnes) vehicles.push_back({add(packSkeleton(one.driving), {offRight, smallLane}, 1), i++});
    for (auto& vehicle : vehicles) vehicle.figure->play("1", true);
    for (auto some : {std::span(vehicles).first(3), std::span(vehicles).subspan(4)}) shuffle(some);   // the first small one stays first
    hint = add(Sprite::frame("5_e_1.png"), {415, H - 35});
    hint->run(beckon());
}

void BodoTest::open() {
    touchOn = true;
    int big = 0, small = 0;
    for (auto& vehicle : vehicles) vehicle.figure->after(vehicle.isBig() ? 5 * big++ : 5 + 3 * small++, driveOn(vehicle));
}

// Across the screen from where it is, a rest, and round again.
void BodoTest::carAnimation(const Vehicle& vehicle) {
    auto [x, y] = vehicle.figure->position;
    int chance = dice(100);
    float rest = vehicle.isBig() ? 3 : 1 + chance * 0.01f, speed = vehicle.isBig() ? 150 : 230 + dice(200);
    if (!vehicle.isBig() && x >= W + 200) playPack("snd_start.mp3");
    vehicle.figure->run(sequence(moveTo((x - offLeft) / speed, {offLeft, y}), wait(rest), place({offRight, y}), driveOn(vehicle)));
}

bool BodoTest::began(const Touch& touch) {
    auto one = met(vehicles, touch.at, &Vehicle::figure);
    if (one == vehicles.end()) showEffect(touch.at);
    else if (one->isBig()) refuse(one->figure);
    if (one == vehicles.end() || one->isBig()) return false;

    hint->visible = false;
    draggedVehicle = one - vehicles.begin();
    liftSoundPending = true;
    playThemeEffect("snd_click.mp3");
    one->figure->stopActions();
    moved(touch);
    return true;
}

void BodoTest::refuse(Skeleton* big) {
    big->add(Sprite::frame("5_j_1.png"), {0, big->box().size().height / 2})
        ->run(sequence(scaleTo(0.1f, 1.1f), scaleTo(0.2f, 1), fadeOut(0.2f), removeSelf()));
    playPack("snd_fail.mp3");
}

// Above the road it hangs below the finger.
void BodoTest::moved(const Touch& touch) {
    if (draggedVehicle < 0) return;
    auto& vehicle = vehicles[draggedVehicle];
    setLifted(touch.at.y + 30 >= liftLine);
    if (vehicleLifted && std::exchange(liftSoundPending, false)) playWork(fmt::format("snd_appear_{}.mp3", vehicle.small + 1), false);
    vehicle.figure->position = touch.at + Point(0, vehicleLifted ? -100 : 30);
}

void BodoTest::setLifted(bool isLifted) {
    if (std::exchange(vehicleLifted, isLifted) != isLifted) vehicles[draggedVehicle].figure->playAfresh(isLifted ? "2" : "1", true);
}

void BodoTest::ended(const Touch& touch) {
    if (draggedVehicle < 0) return;
    setLifted(false);
    auto held = vehicles.begin() + std::exchange(draggedVehicle, -1);
    if (!touch.isTap() && (loadingArea.has(touch.at) || isPaintedAt(carrier, touch.at))) {   // hats pass under its wheels
        load(*held);
        vehicles.erase(held);
        return;
    }
    touchOn = false;
    hint->visible = loaded == 0;
    held->figure->run(sequence(moveTo(0.1f, {held->figure->position.x, smallLane}), driveOn(*held), [this] { touchOn = true; }));
}

void BodoTest::load(const Vehicle& vehicle) {
    playPack("snd_sleep_{}.mp3", vehicle.small);
    vehicle.figure->remove();
    auto sleeper = add(packSkeleton(smallOnes[vehicle.small].asleep), deckPlaces[loaded] + Point(0, 50));
    sleeper->play("1", true);
    sleeper->run(moveBy(0.5f, {0, -50}).bounceOut());
    burst(sleeper->position);
    if (++loaded < std::ssize(deckPlaces)) return;
    stopWork();
    rejoice(carrier, "2", 2);
    finish();
}
