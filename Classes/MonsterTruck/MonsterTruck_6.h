#pragma once
#include "MonsterTruck/workshop/RepairRunGame.h"

// Quesh in the snow: he loses his bent plough, and pushes ice and a snowball along a rail.
class MonsterTruck_6 : public RepairRunGame {
public:
    bool init() override;

private:
    Stages jobs() override;
};
