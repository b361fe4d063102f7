#pragma once
#include "layer/RepairStage.h"
#include "task/Hold.h"

// Is Yarro's tank tight again? While a finger holds, his hose goes down to the filling station's tank, and the oil in it rises.
class YarroTest : public RepairStage {
    void build() override;

    void makeGauge();
    void pump();
    void hoseHasMoved(const std::string& animation);
    void stopPouring();
    void full();

    Ref<Skeleton> tanker, hose;
    Ref<Sprite> oilSprite;
    Hold rising;
    bool isPumping = false, isFull = false;
};
