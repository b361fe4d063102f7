#pragma once
#include "MonsterTruck/workshop/RepairRunGame.h"

// Dravo the dump truck on a farm: mended, he loads the harvest into a tipper.
class MonsterTruck_8 : public RepairRunGame {
public:
    bool init() override;

private:
    Stages jobs() override;
};
