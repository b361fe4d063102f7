#pragma once
#include "Mirel/episode/StagedEpisode.h"

// In the jungle Gavi's caterpillar wakes up as a butterfly, and everybody comes to see its first flight.
class GameMirel04_02 : public StagedEpisode {
public:
    void gameBegin() override;
};
