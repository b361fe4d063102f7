#pragma once
#include "play/GameScene.h"
#include "run/RunGameLayer2.h"

// The chase after a coin thief. The run plays itself; there are no cards.
class MonsterTruck_2 : public GameScene {
public:
    bool init() override { return GameScene::init({.sheets = {}}); }
    void gameBegin() override;
};
