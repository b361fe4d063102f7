#pragma once
#include "Mirel/song/sleepy/SleepBeds.h"
#include "Mirel/song/sleepy/SleepWishes.h"

// The sleep song: the child sends seven friends back to sleep, and then finds what each of six needs for the night.
class SongGame_10 : public SongStageGame {
public:
    SongGame_10();
};
