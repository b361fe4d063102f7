#include "Mirel/habit/GameBrushTeeth.h"
#include "Mirel/habit/routine/BrushTeethLayer.h"

const InMenu<GameBrushTeeth> inMenu{Theme::Mirel, 1, 2};

bool GameBrushTeeth::init() {
    isDabusTurn = coin();
    return GameScene::init({.itemSlots = 3});
}

void GameBrushTeeth::gameBegin() {
    isDabusTurn = !isDabusTurn;
    play(make<BrushTeethLayer>(gamePath, HabitFormat::OwnGame, isDabusTurn ? HabitFormat::Dabu : HabitFormat::Mirel));
}
