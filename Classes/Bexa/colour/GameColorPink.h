#pragma once
#include "Bexa/colour/GameColor.h"

// Pink: Lirra and Tufo get their paint, and a kitten chooses pink sweets.
class GameColorPink : public GameColor {
public:
    GameColorPink();
};
