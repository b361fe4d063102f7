#pragma once
#include "Bexa/repair/GameRepair.h"

// Ziva, the ambulance: her things are sorted, her telephone is tried, and she takes three patients in.
class GameRepairZiva : public GameRepair {
    std::vector<Row> stages() override;
};
