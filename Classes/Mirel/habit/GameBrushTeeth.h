#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Mirel and Dabu take turns at the toothbrush.
class GameBrushTeeth : public HabitGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 3}); }
    void gameBegin() override;
};
