#pragma once
#include "Bexa/Town.h"
#include "layer/RepairStage.h"
#include "play/StagedGame.h"

// The frame of the repair games: a vehicle is mended, painted, fitted out, tested, scanned and taken for a drive, and five of the
// stages win a card. A game is its table: see GameRepairTeskel.cpp, and RepairStages.h for the usual rows.
class GameRepair : public StagedGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 5}); }

protected:
    GameRepair() { customs = townCustoms("repair"); }
    int firstCardVoice = 1;                           // the number of the "card_{}.mp3" that goes with "card_1.png"

private:
    void comes(Stage&) override;
    void opens(Stage&) override;
    void winCard(int number) override;
    void playSoundRepairGame();                       // the next word of praise

    std::vector<int> repairSoundQueue;
    int lastPraise = 0;
};
