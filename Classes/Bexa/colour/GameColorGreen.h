#pragma once
#include "Bexa/colour/ColorGame.h"

// Green: Valo and Dravo get their paint, and Skav shops at the greengrocer's.
class GameColorGreen : public ColorGame {
public:
    GameColorGreen();
};
