#include "Mirel/habit/GameWashHands.h"
#include "Mirel/habit/routine/WashHandsLayer.h"

const InMenu<GameWashHands> inMenu{Theme::Mirel, 1, 6};

void GameWashHands::gameBegin() { play(make<WashHandsLayer>(gamePath)); }
