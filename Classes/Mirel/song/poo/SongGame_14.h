#pragma once
#include "Mirel/song/poo/PooCart.h"
#include "Mirel/song/poo/PooMaze.h"
#include "Mirel/song/poo/PooTummy.h"

// The poo song: food is mashed in the tummy and finds its way out; then a cart collects what a big bird lets fall.
class SongGame_14 : public SongStageGame {
public:
    SongGame_14();
};
