#pragma once
#include "Bexa/repair/GameRepair.h"

// Yarro, the tanker: his tank is tightened, and he fills the one below the filling station.
class GameRepairYarro : public GameRepair {
public:
    GameRepairYarro() { firstCardVoice = 0; }

private:
    std::vector<Row> stages() override;
};
