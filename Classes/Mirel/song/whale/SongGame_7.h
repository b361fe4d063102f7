#pragma once
#include "Mirel/song/whale/WhaleFeeding.h"
#include "Mirel/song/whale/WhaleLanes.h"

// The whale song: the child feeds four little whales, and then rides on the big one's spout.
class SongGame_7 : public SongStageGame {
public:
    SongGame_7();
};
