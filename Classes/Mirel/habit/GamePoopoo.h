#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Mirel has to go, and does it all by herself.
class GamePoopoo : public HabitGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 4}); }
    void gameBegin() override;
};
