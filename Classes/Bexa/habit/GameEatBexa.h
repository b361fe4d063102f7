#pragma once
#include "play/GameScene.h"
#include "layer/FoodTable.h"

// Kelpo or Wemi sits at the table between two friends, who cheer for every bowl that is empty.
class GameEatBexa : public GameScene {
public:
    bool init() override;
    void gameBegin() override;

private:
    void feed(const Food&, bool emptied);
    void eaterIsDone();
    enum Eater { Kelpo, Wemi };
    int variant = Kelpo;
    Ref<Skeleton> eater;
    std::vector<Ref<Skeleton>> sideCharacters;
    Ref<FoodTable> bowls;
};
