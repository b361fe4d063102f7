#pragma once
#include "Mirel/song/SongStageGame.h"
#include "run/RunGameLayer_songGame.h"

// The run plays itself. It goes with this stage, in the dark before the ending.
class EatingRun : public SongStage {
public:
    void build() override {
        auto runner = add(built<RunGameLayer_songGame>(gamePath));
        runner->over = [this] { song->finishStage(); };
        runner->open();
    }
};
