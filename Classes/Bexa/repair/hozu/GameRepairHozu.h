#pragma once
#include "Bexa/repair/GameRepair.h"

// Hozu, the police car: he calls a friend by radio, puts up a traffic light, and catches robbers.
class GameRepairHozu : public GameRepair {
    std::vector<Row> stages() override;
};
