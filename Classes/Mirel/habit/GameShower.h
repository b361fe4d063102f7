#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Mirel has played in the mud, and takes her evening shower.
class GameShower : public HabitGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 5}); }
    void gameBegin() override;
};
