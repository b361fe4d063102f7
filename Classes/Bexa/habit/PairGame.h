#pragma once
#include "Bexa/BexaGame.h"

// Two vehicles are served one after the other, each in two stages with the dark between them, and each for a card.
class PairGame : public DailyHabit {
public:
    bool init() override { return BexaGame::init({.itemSlots = 2}); }

protected:
    void initGame() override;
    virtual void openStage() { touchEnabled = true; }
    void toSecondStage(float opensAfter);              // the narrator tells what to do there as it opens, for the first vehicle
    void showCard(float endsAfter);                    // then comes the second vehicle, or the ending

    int vehicleIndex = 0;
    bool isFirstStage = true;
    Ref<Layer> field;                                  // of the present stage
    Ref<Skeleton> vehicle;

private:
    void changeField(float wait, float buildAfter);
};
