#pragma once
#include "Bexa/colour/ColorGame.h"

// White: Oskel and Moffa get their paint, and Wemi takes in the white washing.
class GameColorWhite : public ColorGame {
public:
    GameColorWhite();
};
