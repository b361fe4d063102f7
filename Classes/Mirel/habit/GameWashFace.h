#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Fennic is still half asleep: a wash wakes him.
class GameWashFace : public HabitGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 4}); }
    void gameBegin() override;
};
