#pragma once
#include "Bexa/colour/GameColor.h"

// Black: Pelmo and Teskel get their paint, and Kelpo asks the black animals to his picnic.
class GameColorBlack : public GameColor {
public:
    GameColorBlack();

private:
    Ref<PickingStage> makePicking(int round) override;
};
