#pragma once
#include "play/StagedGame.h"

class KoreanFormat;

// A Korean lesson: seven pages of a story, and after each a game with its words. The pack says which lesson it is.
class GameKorean : public StagedGame {
public:
    GameKorean() {
        customs.music.opening = "korean_intro.mp3";
        customs.music.ending = "";
        customs.hasEnding = false;
    }
    bool init() override { return GameScene::init({.sheets = {}}); }
    void gameBegin() override;

private:
    std::vector<Row> stages() override;
    Row step(const std::string& folder, Ref<KoreanFormat>);
    void change(Stage& from, Stage& to) override;
    void comes(Stage&) override;
    void endFormat() override { nextStage(); }
};
