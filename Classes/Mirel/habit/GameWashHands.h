#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Back from the sandpit, the child's hands are full of germs.
class GameWashHands : public HabitGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 5}); }
    void gameBegin() override;
};
