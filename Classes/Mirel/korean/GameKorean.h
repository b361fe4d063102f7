#pragma once
#include "Mirel/korean/KoreanFormat.h"
#include "play/GameScene.h"

// A Korean lesson: seven pages of a story, and after each a game with its words. The pack says which lesson it is.
class GameKorean : public GameScene {
public:
    GameKorean() {
        customs.music.opening = "korean_intro.mp3";
        customs.music.ending = "";
        customs.hasEnding = false;
    }
    bool init() override { return GameScene::init({.sheets = {}}); }
    void gameBegin() override;

    static constexpr int steps = 14;
    int step = 0;
    Ref<KoreanFormat> layer;                   // of this step

private:
    Ref<KoreanFormat> createStep();
    void makeBg();
    void nextGame();

    std::vector<int> characters;               // who is still to help with the word cards
};
