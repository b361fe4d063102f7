#pragma once
#include "layer/RepairStage.h"
#include "play/GameScene.h"

// The frame of the repair games: a vehicle is mended, painted, fitted out, tested, scanned and taken for a drive. Each stage fades
// into the next, and five of them win a card. A game is its table: see GameRepairTeskel.cpp, and RepairStages.h for the usual rows.
class GameRepair : public GameScene {
public:
    bool init() override { return GameScene::init({.itemSlots = 5}); }
    void gameBegin() override;
    int stageIndex = 0;

protected:
    enum Reward { Sparkle = 1, Card = 2 };            // at a stage's end
    struct Row {
        Ref<RepairStage> stage;
        int reward;
        std::string music = {};                       // of the pack; without one, the last plays on
    };
    virtual std::vector<Row> stages() = 0;            // anew for each play
    int firstCardVoice = 1;                           // the number of the "card_{}.mp3" that goes with "card_1.png"

private:
    RepairStage* makeBg();
    void nextStage();
    void cardAnimationNew();

    std::vector<Row> rows;
    int cardsWon = 0;
};
