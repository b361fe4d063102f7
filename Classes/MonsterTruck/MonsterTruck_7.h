#pragma once
#include "MonsterTruck/workshop/RepairRunGame.h"

// Vrinn the mixer on a building site: mended, she fills a pit with concrete.
class MonsterTruck_7 : public RepairRunGame {
public:
    bool init() override;

private:
    Stages jobs() override;
};
