#pragma once
#include "Bexa/repair/GameRepair.h"

// Lumio, the taxi: she is washed, gets new tyres, and tries her springs.
class GameRepairLumio : public GameRepair {
    std::vector<Row> stages() override;
};
