#pragma once
#include "Bexa/colour/ColorGame.h"

// Red: Jorb and Gusto get their paint, and Wemi buys red fruit at the market.
class GameColorRed : public ColorGame {
public:
    GameColorRed();
};
