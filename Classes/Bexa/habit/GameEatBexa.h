#pragma once
#include "Bexa/BexaGame.h"
#include "layer/FoodTable.h"

// Kelpo or Wemi sits at the table between two friends, who cheer for every bowl that is empty.
class GameEatBexa : public DailyHabit {
public:
    GameEatBexa() { customs.cardsSpeakAgain = true; }
    bool init() override;

private:
    void makeBg() override;
    void feed(const Food&, bool emptied);
    void eaterIsDone();

    Ref<Skeleton> eater;
    std::vector<Ref<Skeleton>> sideCharacters;
    Ref<FoodTable> bowls;
};
