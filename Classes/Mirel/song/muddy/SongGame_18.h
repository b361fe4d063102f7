#pragma once
#include "Mirel/song/muddy/WashingSleepers.h"

// The washing song: the child wipes the mud from two sleeping friends, and then washes the paint from their faces.
class SongGame_18 : public SongStageGame {
public:
    SongGame_18();
    std::vector<WashingSleepers::Sleeper> sleepers;   // in the order in which they were wiped

protected:
    Ref<SongStage> makeStage(int stage) override;
};
