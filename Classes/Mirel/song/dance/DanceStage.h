#pragma once
#include "Mirel/song/SongStageGame.h"

// Both games of the dance song are played with buttons. Anywhere else, the first finger leaves a star.
class DanceStage : public SongStage {
protected:
    DanceStage() { onTouch([](const Touch& touch) { return touch.id == 0; }, {}, [this](const Touch& touch) { showEffect(touch.at); }); }
};
