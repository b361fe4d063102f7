#pragma once
#include "MonsterTruck/MonsterTruck_4Stages.h"
#include "play/GameScene.h"

// A truck is made ready for a long jump: old tyres off, new ones on, stickers, fuel and oil. Then it jumps, as the child has made it.
class MonsterTruck_4 : public GameScene {
public:
    bool init() override;
    void gameBegin() override;

private:
    PitStage* makeBg();
    void nextStage();
    void cardAnimation();

    TruckChoices choices;
    std::vector<Ref<PitStage>> stageLayers;
    int stageIndex = 0, cardsWon = 0;
};
