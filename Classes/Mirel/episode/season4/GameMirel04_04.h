#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Gavi's seed grows into a sunflower as tall as a house, and six small guests move into the flower bed.
class GameMirel04_04 : public StagedEpisode {
public:
    void gameBegin() override;
};
