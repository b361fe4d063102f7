#pragma once
#include "Bexa/colour/ColorGame.h"

// Brown: Skav and Brimo get their paint, and Kelpo gathers nuts and cones in the wood.
class GameColorBrown : public ColorGame {
public:
    GameColorBrown();
};
