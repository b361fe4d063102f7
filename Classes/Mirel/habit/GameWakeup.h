#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// The sun is up, but Mirel or Dabu is still in bed.
class GameWakeup : public HabitGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 4}); }
    void gameBegin() override;
    void decorateEnding(Sprite*) override;

private:
    HabitFormat::Friend sleeper = HabitFormat::Mirel;
};
