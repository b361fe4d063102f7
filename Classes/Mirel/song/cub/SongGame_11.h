#pragma once
#include "Mirel/song/cub/BearRun.h"
#include "Mirel/song/cub/BearTummy.h"

// The bear song: a bear gets rid of its toots while a frog naps, and then the child runs home past rolling toys.
class SongGame_11 : public SongStageGame {
public:
    SongGame_11();
};
