#pragma once
#include "Mirel/song/fart/FartMachine.h"
#include "Mirel/song/fart/FartRace.h"

// The fart song: four friends eat until their tummies are round, and then all toot their way up into the sky.
class SongGame_13 : public SongStageGame {
public:
    SongGame_13();
};
