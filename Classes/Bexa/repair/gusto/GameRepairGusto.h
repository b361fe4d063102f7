#pragma once
#include "Bexa/repair/GameRepair.h"

// Gusto, the fire engine: his ladder is bolted, his pump tightened, and he puts out five fires.
class GameRepairGusto : public GameRepair {
public:
    GameRepairGusto() { firstCardVoice = 0; }

private:
    std::vector<Row> stages() override;
};
