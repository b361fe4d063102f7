#pragma once
#include "Bexa/repair/GameRepair.h"

// Teskel, the tow truck: his crane is bolted, his engine tightened, and he shows how strong he is.
class GameRepairTeskel : public GameRepair {
    std::vector<Row> stages() override;
};
