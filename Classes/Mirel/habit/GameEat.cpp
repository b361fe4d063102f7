#include "Mirel/habit/GameEat.h"
#include "Mirel/habit/routine/EatLayer.h"

const InMenu<GameEat> inMenu{Theme::Mirel, 1, 1};

bool GameEat::init() {
    isFennicsTurn = coin();
    return GameScene::init({.itemSlots = 6});
}

void GameEat::gameBegin() {
    isFennicsTurn = !isFennicsTurn;
    play(make<EatLayer>(gamePath, HabitFormat::OwnGame, isFennicsTurn ? HabitFormat::Fennic : HabitFormat::Mirel));
}
