#pragma once
#include "Bexa/repair/GameRepair.h"

// Mava, the street sweeper: she is washed, rid of germs, and cleans the square.
class GameRepairMava : public GameRepair {
    std::vector<Row> stages() override;
};
