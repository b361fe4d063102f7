#pragma once
#include "play/GameScene.h"
#include "layer/FoodTable.h"

// Mirel or Fennic is hungry: the child feeds them from six dishes with a spoon.
class GameEat : public GameScene {
public:
    bool init() override;
    void gameBegin() override;

private:
    void eatFood(const Food&, bool emptied);
    enum Eater { Mirel, Fennic };
    int eater = Mirel;
    Ref<Skeleton> character;
    Ref<FoodTable> food;
};
