#pragma once
#include "Bexa/colour/ColorGame.h"

// Yellow: Quon and Lumio get their paint, and a puppy at the fair wants yellow balloons.
class GameColorYellow : public ColorGame {
public:
    GameColorYellow();
};
