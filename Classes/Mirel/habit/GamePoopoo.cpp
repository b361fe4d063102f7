#include "Mirel/habit/GamePoopoo.h"
#include "Mirel/habit/routine/PoopooLayer.h"

const InMenu<GamePoopoo> inMenu{Theme::Mirel, 1, 3};

void GamePoopoo::gameBegin() { play(make<PoopooLayer>(gamePath, HabitFormat::OwnGame, HabitFormat::Mirel)); }
