#pragma once
#include "layer/RepairStage.h"

// Are Lumio's springs sound? At each tap she jumps on a giant button, until it has sunk into the road.
class LumioTest : public RepairStage {
    void build() override;
    bool began(const Touch&) override;
    void beckon();
    void landed();

    Ref<Skeleton> wemi, lumio;
    Ref<Sprite> testButton;
    int jumps = 0;
};
