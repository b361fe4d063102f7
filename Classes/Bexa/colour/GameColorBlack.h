#pragma once
#include "Bexa/colour/ColorGame.h"

// Black: Pelmo and Teskel get their paint, and Kelpo asks the black animals to his picnic.
class GameColorBlack : public ColorGame {
public:
    GameColorBlack();
};
