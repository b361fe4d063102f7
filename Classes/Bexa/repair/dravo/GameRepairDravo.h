#pragma once
#include "Bexa/repair/GameRepair.h"

// Dravo, the dump truck: his tipper is bolted, he gets new tyres, and he tips a load of rocks.
class GameRepairDravo : public GameRepair {
    std::vector<Row> stages() override;
};
