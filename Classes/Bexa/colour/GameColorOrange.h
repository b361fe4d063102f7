#pragma once
#include "Bexa/colour/ColorGame.h"

// Orange: Yarro and Tufo get their paint, and Kelpo harvests three times: tangerines, carrots and pumpkins.
class GameColorOrange : public ColorGame {
public:
    GameColorOrange();
};
