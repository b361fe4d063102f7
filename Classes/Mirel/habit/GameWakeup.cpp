#include "Mirel/habit/GameWakeup.h"
#include "Mirel/habit/routine/WakeupLayer.h"

const InMenu<GameWakeup> inMenu{Theme::Mirel, 1, 0};

void GameWakeup::gameBegin() { play(make<WakeupLayer>(gamePath, HabitFormat::OwnGame, coin() ? HabitFormat::Mirel : HabitFormat::Dabu)); }
