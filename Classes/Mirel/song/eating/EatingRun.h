#pragma once
#include "Mirel/song/SongStageGame.h"
#include "run/RunGameLayer_songGame.h"

// The run plays itself. It goes with this stage, in the dark before the ending.
class EatingRun : public SongStage, private RunGameLayerDelegate_songGame {
public:
    void begin() override {
        auto runner = add(RunGameLayer_songGame::createWithInfo(gamePath));
        runner->delegate = this;
        runner->startRunGame();
    }

private:
    void endRunGame(RunGameLayer_songGame*) override { song->finishStage(); }
};
