#pragma once
#include "layer/RepairStage.h"

// Six germs wander around Mava. Each goes at its second tap, and with the last one the murk lifts.
class MavaGerms : public RepairStage {
    struct Germ {
        Ref<Skeleton> figure;
        int hits = 0;
    };
    void build() override;
    bool began(const Touch&) override;
    void chaseAway(Skeleton*);
    void brighten();

    std::vector<Germ> wanderers;
    Ref<Sprite> murky, bright;
};
