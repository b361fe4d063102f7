#pragma once
#include "play/GameScene.h"
#include "play/Stage.h"

// A tired van comes to the child's garage: it is scanned, its engine wiped and bolted, its oil filled, its tyres changed, and it is washed.
class GameMechanic : public GameScene {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    void makeStep();
    std::vector<Ref<Stage>> steps;                     // those to come; each wins a card
};
