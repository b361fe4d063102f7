#pragma once
#include "Bexa/colour/GameColor.h"

// White: Oskel and Moffa get their paint, and Wemi takes in the white washing.
class GameColorWhite : public GameColor {
public:
    GameColorWhite();
};
