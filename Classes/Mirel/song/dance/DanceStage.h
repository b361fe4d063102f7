#pragma once
#include "Mirel/song/SongStageGame.h"

// Both games of the dance song are played with buttons. Anywhere else, the first finger leaves a star.
class DanceStage : public SongStage {
protected:
    bool began(const Touch&) override { return true; }
    void ended(const Touch& touch) override { showEffect(touch.at); }
};
