#pragma once
#include "Bexa/repair/GameRepair.h"

// Wumba, the small tow truck: his winch is tightened, his mud sprayed off, and he tows three boxes home.
class GameRepairWumba : public GameRepair {
    std::vector<Row> stages() override;
    std::vector<Ref<Frame>> cargo;                    // the boxes on his trailer, from below
};
