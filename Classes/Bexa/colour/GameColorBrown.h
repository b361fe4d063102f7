#pragma once
#include "Bexa/colour/GameColor.h"

// Brown: Skav and Brimo get their paint, and Kelpo gathers nuts and cones in the wood.
class GameColorBrown : public GameColor {
public:
    GameColorBrown();
};
