#include "run/RunGameLayer_songGame.h"

namespace {
constexpr struct {
    const char *eats, *cheers;
    float lowerWalking, lowerFinishing;
} eaters[] = {
    {"se_mirel_eat.mp3", "yaho_4.mp3", 13.5f, 0}, {"se_fennic_eat.mp3", "yaho_5.mp3", 0, 8.5f},
    {"se_sisel_eat.mp3", "yaho_3.mp3", 0, 8.5f}, {"se_gavi_eat.mp3", "yaho_2.mp3", 9.5f, 0},
};
constexpr float gaugeSlots[] = {286, 336, 386, 436, 485, 534, 584, 634, 683, 732, 782, 833};
constexpr int wholeMeal = std::size(gaugeSlots), foodsInGroup = 3, walkTrack = 2, eatTrack = 3;
}

RunGameLayer_songGame::RunGameLayer_songGame()
    : RunStageBase({.shapeFiles = {"source/2/physics/ground.plist", "source/2/physics/actor.plist"},
                    .tile = "source/2/bg/land_{}_{}.png", .tileShape = "land_{}_{}",
                    .endTile = "source/2/bg/land.png", .endShape = "land", .jumpHeight = 320, .widestTilt = 30}) {}

void RunGameLayer_songGame::build() {
    RunStageBase::build();
    sheets::load(pack("source/2/songGame_16_2_source.plist"));
    int backgroundSet = dice(4) + 1;
    repeat(1.5f, [this, backgroundSet] { makeCloud(fmt::format("source/2/bg/eat_bg{}_{}.png", backgroundSet, dice(3) + 2), 450, 1); });
    makeBackground(fmt::format("source/2/bg/eat_bg{}.jpg", backgroundSet), "", fmt::format("source/2/bg/eat_bg{}_1.png", backgroundSet));
    layFirstSegments();

    eaterIndex = dice(4);
    auto eater = worldNode->add(packSkeleton("json/eat_{}", char('a' + eaterIndex)), {167 / land.zoomNormal, 468}, 5);
    eater->play("2", true);
    eater->onComplete([eater](const TrackTime& done) { if (done.track == eatTrack) eater->playAfresh("2", true, walkTrack); });
    addVehicle(eater, "eat_a_full");

    add(Sprite::frame("gauge_1.png"), {516, H - 111}, 1);
    add(Sprite::frame("gauge_2.png"), {516, H - 111}, 3);
    every(0.002f, [this](float dt) { update(dt); });
}

void RunGameLayer_songGame::open() {
    touchOn = true;
    speedUp(1, true);
}

int RunGameLayer_songGame::mostEaten(const std::array<int, 4>& counts) {
    auto most = std::ranges::max_element(counts);
    return std::ranges::count(counts, foodsInGroup) == 4 ? balanced : int(most - counts.begin());
}

void RunGameLayer_songGame::makeGround(Node* segment) {
    if (segmentCount == EndLaid) return hopOntoGoal();
    if (eatenCount < wholeMeal) return layTiles(segment);
    eatNum = mostEaten(groupCounts);
    layEnd(segment)->add(Sprite::frame("goal_{}.png", eatNum + 2), {850, H - 332}, -1);
    after(2.5f, [this] { touchOn = false; });   // no more jumps: it must stand when it gets there
}

void RunGameLayer_songGame::tileLaid(float left, float width, int) {
    bool isHigh = coin();
    int number = dice(12) + 1;
    Ref<Sprite> food = courseFoods.emplace_back(worldNode->add(Sprite::frame("{}.png", number), {left + width / 11, 600}, 1));
    food->name = "food";
    food->tag = number;
    food->opacity = 0;
    dropToGround(food, {.friction = 0.2f}, [food, isHigh](float ground) {
        food->position.y = ground + (isHigh ? 330 : 100);
        food->run(fadeIn(0.2f));
    });
}

void RunGameLayer_songGame::travel(float, float step) {
    std::erase_if(courseFoods, [&](const Ref<Sprite>& food) {
        float x = food->position.x -= step;
        if (x < W && car->box().has(food->position)) eat(food);
        else if (x < 0) food->remove();
        else return false;
        return true;
    });
}

void RunGameLayer_songGame::eat(Sprite* food) {
    for (auto sound : {eaters[eaterIndex].eats, "ui_base_4.mp3", "ui_base_1.mp3"}) playThemeEffect(sound);
    food->run(sequence(together(jumpBy(0.3f, {}, 100), fadeOut(0.3f)), removeSelf()));
    car->playAfresh("3", false, eatTrack);
    for (int i : {0, 1}) sparkleAfter(0.1f * i, worldNode, car->position, {100, 100}, BlingBling::Stars, 0.5f, 100)->rotation = 120 * i;
    if (++eatenCount > wholeMeal) return;

    int group = (food->tag - 1) / foodsInGroup;
    groupCounts[group]++;
    auto icon = add(Sprite::frame("gauge_{}.png", group + 3), {gaugeSlots[eatenCount - 1], H - 112}, 2);
    icon->opacity = 0;
    icon->run(fadeIn(0.5f));
}

void RunGameLayer_songGame::jumped(Point finger) {
    showEffect(finger);
    playThemeEffect("snd_jump.mp3");
}

// Unlike a vehicle, a friend stays upright on a slope.
void RunGameLayer_songGame::worldStepped() {
    if (!nodeDrivesBody) car->rotation = 0;
    if (flight != Flight::Tap) car->position.y -= eaters[eaterIndex].lowerWalking;
}

void RunGameLayer_songGame::hopOntoGoal() {
    stopCourse();
    car->run(together(rotateTo(0.5f, 0), sequence(moveTo(0.7f, {670, car->position.y}), [] { playThemeEffect("snd_jump.mp3"); },
                                                  jumpBy(0.5f, {180, 110}, 70), [this] { finishGame(); })));
}

void RunGameLayer_songGame::finishGame() {
    destroyWorld();
    auto finisher = packSkeleton("json/eat_{}{}", char('a' + eaterIndex), eatNum == balanced ? 6 : eatNum + 2);
    showAtEnd(finisher, "1", car, -eaters[eaterIndex].lowerFinishing);
    playThemeEffect(eaters[eaterIndex].cheers);
    finish(2);
}
