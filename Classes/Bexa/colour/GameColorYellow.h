#pragma once
#include "Bexa/colour/GameColor.h"

// Yellow: Quon and Lumio get their paint, and a puppy at the fair wants yellow balloons.
class GameColorYellow : public GameColor {
public:
    GameColorYellow();

private:
    Ref<PickingStage> makePicking(int round) override;
};
