#pragma once
#include "Mirel/song/toothsong/TeethGerms.h"
#include "Mirel/song/toothsong/TeethRow.h"

// The teeth song: the child chases the germs out of a mouth, and then cleans three teeth.
class SongGame_17 : public SongStageGame {
public:
    SongGame_17();
};
