#include "Mirel/habit/GameShower.h"
#include "Mirel/habit/routine/ShowerLayer.h"

const InMenu<GameShower> inMenu{Theme::Mirel, 1, 8};

void GameShower::gameBegin() { play(make<ShowerLayer>(gamePath)); }
