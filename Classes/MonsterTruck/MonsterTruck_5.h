#pragma once
#include "MonsterTruck/workshop/RepairRunGame.h"

// Yarro the tanker in the desert: mended, he pumps a pit of spilt oil dry.
class MonsterTruck_5 : public RepairRunGame {
public:
    bool init() override;

private:
    Stages jobs() override;
};
