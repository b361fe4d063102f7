#pragma once
#include "Mirel/song/rowing/RowingMemory.h"
#include "Mirel/song/rowing/RowingRiver.h"

// The rowing song: the child finds again what Mirel has shown, and then rows down a river to pick six animals up.
class SongGame_4 : public SongStageGame {
public:
    SongGame_4();
};
