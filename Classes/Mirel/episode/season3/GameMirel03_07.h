#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Hulm mends a treasure map, paints a ship, asks the reef for the way, and finds the island.
class GameMirel03_07 : public StagedEpisode {
public:
    void gameBegin() override;
};
