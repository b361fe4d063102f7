#include "Mirel/habit/GameWashFace.h"
#include "Mirel/habit/routine/WashFaceLayer.h"

const InMenu<GameWashFace> inMenu{Theme::Mirel, 1, 7};

void GameWashFace::gameBegin() { play(make<WashFaceLayer>(gamePath, HabitFormat::OwnGame)); }
