#pragma once
#include "Bexa/colour/GameColor.h"

// Green: Valo and Dravo get their paint, and Skav shops at the greengrocer's.
class GameColorGreen : public GameColor {
public:
    GameColorGreen();

private:
    Ref<PickingStage> makePicking(int round) override;
};
