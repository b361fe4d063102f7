#pragma once
#include "Bexa/colour/ColorGame.h"

// Purple: Pelmo and Lirra get their paint, and Wemi buys purple shoes.
class GameColorPupple : public ColorGame {
public:
    GameColorPupple();
};
