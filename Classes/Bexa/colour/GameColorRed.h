#pragma once
#include "Bexa/colour/GameColor.h"

// Red: Jorb and Gusto get their paint, and Wemi buys red fruit at the market.
class GameColorRed : public GameColor {
public:
    GameColorRed();
};
