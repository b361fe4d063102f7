#pragma once
#include "Mirel/song/hero/HeroBattle.h"
#include "Mirel/song/hero/HeroTown.h"

// The hero song: the child rescues a town's animals, and then the heroes drive three rascals off with shapes.
class SongGame_1 : public SongStageGame {
public:
    SongGame_1();
};
