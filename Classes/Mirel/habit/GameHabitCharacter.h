#pragma once
#include "play/StagedGame.h"

// One friend's whole morning: waking up, washing, breakfast, teeth and toilet.
class GameHabitCharacter : public StagedGame {
public:
    GameHabitCharacter() { customs.music.play = "play1.mp3"; }
    bool init() override { return GameScene::init({.itemSlots = 10, .sheets = {}}); }
    void gameBegin() override;

private:
    std::vector<Row> stages() override;
    void comes(Stage&) override { showSlots(); }
    void endFormat() override;
    void showSlots();
};
