#pragma once
#include "Mirel/song/friendship/FriendKick.h"
#include "Mirel/song/friendship/FriendRedLight.h"

// The friend song: the child creeps up on Hulm while his back is turned, and then kicks three goals.
class SongGame_9 : public SongStageGame {
public:
    SongGame_9();
};
