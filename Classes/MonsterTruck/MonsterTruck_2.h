#pragma once
#include "Bexa/Town.h"
#include "run/RunGameLayer2.h"

// The chase after a coin thief. The run plays itself; there are no cards.
class MonsterTruck_2 : public GameScene {
public:
    MonsterTruck_2() { customs = truckCustoms(); }
    bool init() override { return GameScene::init({.sheets = {}}); }
    void gameBegin() override;
};
