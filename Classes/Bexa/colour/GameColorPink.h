#pragma once
#include "Bexa/colour/ColorGame.h"

// Pink: Lirra and Tufo get their paint, and a kitten chooses pink sweets.
class GameColorPink : public ColorGame {
public:
    GameColorPink();
};
