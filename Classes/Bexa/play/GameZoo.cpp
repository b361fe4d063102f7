#include "Bexa/play/GameZoo.h"
#include "task/InSight.h"

const InMenu<GameZoo> inMenu{Theme::Bexa, 2, 1};

namespace {
constexpr ZooAnimalInfo zoo[] = {
    {13, "1_a", 1, {680, 322}, false}, {15, "2_a", 2, {681, 325}, true},  {10, "2_b", 2, {719, 304}, true},
    {1, "3_a", 3, {701, 330}, true},   {5, "3_b", 3, {674, 290}, true},   {4, "4_a", 4, {705, 326}, true},
    {7, "4_b", 4, {717, 273}, false},  {11, "4_c", 4, {652, 328}, true},  {9, "4_d", 4, {658, 332}, false},
    {2, "5_a", 5, {684, 294}, true},   {16, "5_b", 5, {692, 310}, true},  {3, "5_c", 5, {673, 313}, true},
    {8, "5_d", 5, {675, 337}, true},   {6, "5_e", 5, {706, 340}, false},  {12, "5_f", 5, {718, 311}, false},
    {14, "5_g", 5, {678, 352}, false},
};
constexpr int rescues = 8, fireIsOutBelow = 30;
constexpr int faceInPose[] = {0, 0, 4, 1};
}

void GameZoo::initGame() {
    current = 0;
    isRescued = false;
    fireSound = effects::none;
    animals.assign(std::begin(zoo), std::end(zoo));
    shuffle(animals);
}

void GameZoo::makeBg() {
    strip = stage->add(Node::create());
    for (int i = 0; i < rescues / 2; i++) {
        auto panel = strip->add(backdrop("bg.jpg"));
        panel->position.x = panel->size.width * i;
        panel->tag = i;
    }
    hero = stage->add(packSkeleton("8_a"), {158, H - 419}, 1);
    pose(Alarmed);
    addHose({.nozzle = {183, 355}, .bone = "bone22", .boneRest = 55.03f, .drops = 7,
             .dropShows = together(scaleTo(0.5f, {1, 2}), sequence(wait(0.03f), fadeIn(0.1f)))});
    makeEnclosure();
    after(0.5f, [this] { raiseAlarm(); });
    narrateAfter(1, 1);
}

// All who were saved hop for joy.
void GameZoo::decorateEnding(Sprite* picture) {
    constexpr float size = 0.52f, floor = 460;         // below the top, as in their houses
    for (int i = 0; i < rescues; i++) {
        auto saved = picture->add(packSkeleton(animals[i].key), {424 + 78.0f * i, H - floor + size * (floor - animals[i].place.y)});
        saved->scale = size;
        saved->play("2", true);
    }
}

void GameZoo::makeEnclosure() {
    auto& info = animals[current];
    auto panel = strip->child(current / 2);
    auto half = panel->add(Layer::create(), {panel->size.width / 2 * (current % 2), 0});
    half->add(Sprite::frame("{}.png", info.house), {676, H - 288});
    animal = half->add(packSkeleton(info.key), {info.place.x, H - info.place.y});
    animal->play("1", true);
    half->add(Sprite::frame("6_a.png"), {676, H - 471}, 1);
    fire = half->add(packSkeleton("7_{}", char('a' + dice(3))), {681, H - 383}, 1);
    fire->play("1", true);
    fireLeft = 255;
}

void GameZoo::pose(Pose pose) {
    wearFace(hero, "face0_0", faceInPose[pose - 1]);
    hero->playAfresh(std::to_string(pose), true);
}

void GameZoo::raiseAlarm() {
    touchEnabled = true;
    isRescued = false;
    fireSound = playEffect(pack("snd_fire2.mp3"), true);
    playPack("snd_common.mp3");
    playCall();
}

void GameZoo::playCall() {
    if (animals[current].hasCall) playPack("snd_{}.mp3", animals[current].key);
}

// The first drops do the most, so that the child sees at once that it works.
bool GameZoo::waterCheck(Point drop) {
    if (isRescued || !fire->box().has(drop)) return false;
    float left = fireLeft - (fireLeft > 200 ? 8 : fireLeft > 100 ? 1 : 0.1f);
    fireLeft = int(left);
    fire->opacity = inSight(fireLeft);
    if (left < fireIsOutBelow) rescueAnimal();
    return true;
}

void GameZoo::rescueAnimal() {
    isRescued = true;
    closeHose();
    stopSound(fireSound);
    fire->visible = false;
    animal->playAfresh("2", true, 2);
    playThemeEffect("snd_jump.mp3");
    animal->onComplete([](const TrackTime& t) { if (t.loops <= 2) playThemeEffect("snd_jump.mp3"); });
    pose(Cheering);
    showGetItemPopup(sheets::find("card_{}.png", animals[current].card), animals[current].card);
    run(sequence(wait(1), [this] { playCall(); }, wait(2), [this] { moveOn(); }));
}

void GameZoo::moveOn() {
    if (++current == rescues) {
        after(2, [this] { endGame(); });
        return;
    }
    playPack("snd_move.mp3");
    pose(Driving);
    makeEnclosure();
    strip->run(sequence(moveBy(3, {-strip->child(current / 2)->size.width / 2, 0}), [this] {
        raiseAlarm();
        pose(Alarmed);
        if (current % 2 == 0) strip->child(current / 2 - 1)->remove();
    }));
}
