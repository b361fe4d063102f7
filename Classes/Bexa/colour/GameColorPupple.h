#pragma once
#include "Bexa/colour/GameColor.h"

// Purple: Pelmo and Lirra get their paint, and Wemi buys purple shoes.
class GameColorPupple : public GameColor {
public:
    GameColorPupple();
};
