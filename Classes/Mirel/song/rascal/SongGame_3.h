#pragma once
#include "Mirel/song/rascal/RascalRoads.h"
#include "Mirel/song/rascal/RascalTorch.h"

// The rascal song: Dabu knocks down sandcastles behind Mirel's back, and at night looks for his friends with a torch.
class SongGame_3 : public SongStageGame {
public:
    SongGame_3();
};
