#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Dabu has never seen snow, so Sisel and he fly to the mountains in a balloon.
class GameMirel03_11 : public StagedEpisode {
public:
    void gameBegin() override;
};
