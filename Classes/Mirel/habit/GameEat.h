#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Mirel and Fennic take turns to be hungry.
class GameEat : public HabitGame {
public:
    GameEat() { customs.cardsSpeakAgain = true; }
    bool init() override { return GameScene::init({.itemSlots = 6}); }
    void gameBegin() override;
};
