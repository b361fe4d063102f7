#include "Mirel/habit/GameWakeup.h"
#include "Mirel/habit/routine/WakeupLayer.h"

const InMenu<GameWakeup> inMenu{Theme::Mirel, 1, 0};

void GameWakeup::gameBegin() {
    sleeper = coin() ? HabitFormat::Mirel : HabitFormat::Dabu;
    play(make<WakeupLayer>(gamePath, HabitFormat::OwnGame, sleeper));
}

void GameWakeup::decorateEnding(Sprite* picture) {
    if (sleeper == HabitFormat::Dabu) picture->showFile(pack("ed_2.jpg"));
}
