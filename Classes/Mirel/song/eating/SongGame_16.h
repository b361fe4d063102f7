#pragma once
#include "Mirel/song/eating/EatingCounter.h"
#include "Mirel/song/eating/EatingRun.h"

// The eating song: the child serves four friends what they wish for, and then leads one through a land full of food.
class SongGame_16 : public SongStageGame {
public:
    SongGame_16();
};
