#pragma once
#include "layer/RepairStage.h"
#include "task/Spray.h"

// Does Gusto's hose work again? Five fires burn in the practice tower, and the water goes where the finger is.
class GustoTest : public RepairStage {
    void build() override;
    void open() override;

    void turnWater(bool on);
    Ref<Sprite> makeDrop(float degrees) const;
    bool waterCheck(Point drop);                      // has it met a fire?

    Ref<Skeleton> firefighter;
    Ref<Sprite> nozzle;
    Ref<Spray> hose;
    std::vector<Ref<Skeleton>> fires;
    int fireSoundId = effects::none;
};
