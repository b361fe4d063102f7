#pragma once
#include "Bexa/repair/GameRepair.h"

// Bodo, the car carrier: his ramp is tightened, and six small cars get a ride.
class GameRepairBodo : public GameRepair {
    std::vector<Row> stages() override;
};
