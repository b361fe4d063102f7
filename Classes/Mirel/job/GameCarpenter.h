#pragma once
#include "play/GameScene.h"
#include "play/Stage.h"

// The child saws, hammers and paints, and then puts a bed together for two friends. The next play builds the other bed.
class GameCarpenter : public GameScene {
public:
    bool init() override;
    void gameBegin() override;
    void decorateEnding(Sprite*) override;

private:
    void makeStep();
    int bed = 1;                                   // or 2
    std::vector<Ref<Stage>> steps;                 // those to come; each wins a card
};
