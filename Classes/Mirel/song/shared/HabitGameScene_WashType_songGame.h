#pragma once
#include "Mirel/song/shared/HabitFormat_songGame.h"
#include "Mirel/song/SongGameScene.h"
#include "task/Washing.h"

// The songs wash with the habits' shower and lather, and only set them differently.

using WaterDropSprite_songGame = WaterDropSprite;

// Where foam rises under a finger: no further from the middle than the water reaches.
inline Point foamAt(Point finger, Point middle, Size reach) {
    auto near = [](float at, float middle, float reach) { return std::clamp(at, middle - reach, middle + reach); };
    return {near(finger.x, middle.x, reach.width), near(finger.y, middle.y, reach.height)};
}

// For a layer: a narrow jet of small, heavy drops, which fall until they are out of sight.
class HabitGameScene_WashType_2_songGame : public HabitFormat_songGame {
public:
    HabitGameScene_WashType_2_songGame();
    void createWaterDrops(const std::string& frameName, int landsAt, float power);
    Shower shower;
};

// For a scene of its own: one of five taps, each with its own way to spray. Drops are made, moved and used up by the calls here,
// which know the tap; all else is asked of `shower`.
class HabitGameScene_WashType_songGame : public SongGameScene {
public:
    void setStageNum(int);                     // 0 to 4; any other is the habits' shower, as 0 is
    void createWaterDrops(const std::string& frameName, int landsAt, float power);
    void updateWaterDropBasicFunction(WaterDropSprite_songGame*) const;
    int removeBubbleByWaterDrop(WaterDropSprite_songGame*, Lather* target) const;
    int latherLayer(const Touch&, Lather* target, int row);   // `target` has the row's pictures; how many there are now

    Shower shower;
    std::vector<Ref<Sprite>> addedLather;      // in their order, also those that are washed off

private:
    int stageNum = 0;
};
