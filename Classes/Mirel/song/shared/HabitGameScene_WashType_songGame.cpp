#include "Mirel/song/shared/HabitGameScene_WashType_songGame.h"

namespace {
struct Tap {
    float aimTurn = 0, nozzleTurn = 0;
    Point nozzleShift;
    Point dropAnchor{0.5f, 0.5f};              // far outside its picture, a drop swings round its path
    int spreadFrom = -20, spreadWidth = 40;
    float gravity = 0.5f, floor = 40;
    bool hasBasin = false;                     // then the drops go at its rim, and there is no floor
    float latherReach = 30;
};
constexpr Tap overBasin{.aimTurn = 180, .nozzleTurn = 180, .nozzleShift = {0, 30}, .spreadFrom = 160, .gravity = 0.25f,
                        .floor = -INFINITY, .hasBasin = true};
constexpr Tap taps[] = {
    {}, overBasin, overBasin,
    {.aimTurn = -55, .dropAnchor = {-1, 4}, .spreadFrom = -70, .spreadWidth = 30, .gravity = 0.25f, .floor = 150},
    {.aimTurn = 80, .nozzleTurn = 90, .nozzleShift = {50, 140}, .dropAnchor = {5, 5}, .spreadFrom = 65, .spreadWidth = 10,
     .gravity = 0.1f, .floor = 300, .latherReach = 140},
};
constexpr int lowRow = 2;                      // its lather lies below the finger

bool isInBasin(Point p) { return p.x >= 350 && p.x <= 680 && p.y >= 100 && p.y <= 500; }
}

HabitGameScene_WashType_2_songGame::HabitGameScene_WashType_2_songGame() {
    shower.gravity = 0.6f;
    shower.floor = -20;
    shower.spread = [] {
        int sign = dice(2) ? -1 : 1;
        return float(sign * dice(5));
    };
}

void HabitGameScene_WashType_2_songGame::createWaterDrops(const std::string& frameName, int landsAt, float power) {
    if (auto drop = shower.createWaterDrops(frameName, landsAt, power)) drop->scale = 0.9f;
}

void HabitGameScene_WashType_songGame::setStageNum(int number) {
    stageNum = number > 0 && number < int(std::size(taps)) ? number : 0;
    auto& tap = taps[stageNum];
    shower.aimTurn = tap.aimTurn;
    shower.nozzleTurn = tap.nozzleTurn;
    shower.nozzleShift = tap.nozzleShift;
    shower.spread = [&tap] { return float(tap.spreadFrom + dice(tap.spreadWidth)); };
    shower.gravity = tap.gravity;
    shower.floor = tap.floor;
}

void HabitGameScene_WashType_songGame::createWaterDrops(const std::string& frameName, int landsAt, float power) {
    if (auto drop = shower.createWaterDrops(frameName, landsAt, power)) drop->anchor = taps[stageNum].dropAnchor;
}

void HabitGameScene_WashType_songGame::updateWaterDropBasicFunction(WaterDropSprite_songGame* drop) const {
    shower.updateWaterDropBasicFunction(drop);
    if (taps[stageNum].hasBasin && !isInBasin(drop->position) && !drop->isActing())
        drop->run(sequence(scaleTo(0.1f, {1.0f, 0.0f}), removeSelf()));
}

int HabitGameScene_WashType_songGame::removeBubbleByWaterDrop(WaterDropSprite_songGame* drop, Lather* target) const {
    return target->removeBubbleByWaterDrop(drop, taps[stageNum].latherReach);
}

int HabitGameScene_WashType_songGame::latherLayer(const Touch& touch, Lather* target, int row) {
    if (!target->hasLatherAt(touch.at)) addedLather.push_back(target->addLather(touch.at - Point(0, row == lowRow ? 20 : 0)));
    return target->count();
}
