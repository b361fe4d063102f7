#pragma once
#include "Mirel/song/cleaning/CleaningMonsters.h"
#include "Mirel/song/cleaning/CleaningRoom.h"

// The cleaning song: the child chases the dust out of one room, and in the next finds a friend under a heap of it.
class SongGame_19 : public SongStageGame {
public:
    SongGame_19();

protected:
    Ref<SongStage> makeStage(int stage) override {
        return stage == FirstGame ? SongStage::of<CleaningMonsters>() : SongStage::of<CleaningRoom>();
    }
};
