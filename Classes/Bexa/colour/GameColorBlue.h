#pragma once
#include "Bexa/colour/ColorGame.h"

// Blue: Bexa and Tiru get their paint, and Kelpo buys blue toys on the beach.
class GameColorBlue : public ColorGame {
public:
    GameColorBlue();
};
