#pragma once
#include "Mirel/song/cook/CookTable.h"
#include "Mirel/song/cook/CookTruck.h"

// The cook song: the child gathers strawberries on a drive, and serves the cakes to three friends.
class SongGame_12 : public SongStageGame {
public:
    SongGame_12();
};
