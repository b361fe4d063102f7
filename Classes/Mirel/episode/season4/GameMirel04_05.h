#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Fennic and a thirsty camel cross the desert, and camp at an oasis under the stars.
class GameMirel04_05 : public StagedEpisode {
public:
    void gameBegin() override;
};
