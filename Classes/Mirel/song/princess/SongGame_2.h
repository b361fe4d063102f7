#pragma once
#include "Mirel/song/princess/PrincessMaze.h"
#include "Mirel/song/princess/PrincessRace.h"

// The princess song: the child picks one of six friends, runs a race with it, and leads it through the palace's mazes.
class SongGame_2 : public SongStageGame {
public:
    SongGame_2();
    int _selectedCharacter = 0;

protected:
    Ref<SongStage> makeStage(int stage) override {
        return stage == FirstGame ? SongStage::of<PrincessRace>(_selectedCharacter) : SongStage::of<PrincessMaze>(_selectedCharacter);
    }
};
