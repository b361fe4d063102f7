#include "Mirel/habit/GameEat.h"
#include "Mirel/habit/routine/EatLayer.h"

const InMenu<GameEat> inMenu{Theme::Mirel, 1, 1};

void GameEat::gameBegin() {
    play(make<EatLayer>(gamePath, HabitFormat::OwnGame, takeTurns(HabitFormat::Mirel, HabitFormat::Fennic)));
}
