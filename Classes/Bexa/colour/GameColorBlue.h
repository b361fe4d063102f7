#pragma once
#include "Bexa/colour/GameColor.h"

// Blue: Bexa and Tiru get their paint, and Kelpo buys blue toys on the beach.
class GameColorBlue : public GameColor {
public:
    GameColorBlue();
};
