#pragma once
#include "Mirel/song/dance/DanceColours.h"
#include "Mirel/song/dance/DanceSteps.h"

// The dance song: the child dances after Mirel, and then makes up a dance of twelve colours.
class SongGame_6 : public SongStageGame {
public:
    SongGame_6();
};
