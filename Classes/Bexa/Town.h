#pragma once
#include "play/GameScene.h"

// How the frame treats Bexa's games. Each kind has its own tunes: "job", "habit", "english", "color" or "repair".
inline GameScene::Customs townCustoms(const std::string& kind) {
    GameScene::Customs customs;
    customs.titleSeconds = 2;
    customs.cardSound = "ui_base_4.mp3";
    customs.fadesOut = true;
    customs.music = {fmt::format("intro_{}.mp3", kind), fmt::format("play_{}.mp3", kind), fmt::format("end_{}.mp3", kind)};
    return customs;
}

// Each monster truck has its own music, and is made anew for every play.
inline GameScene::Customs truckCustoms() {
    auto customs = townCustoms("");
    customs.music = {"game_op.mp3", "game_back.mp3", "game_ed.mp3"};
    customs.isMadeAnew = true;
    return customs;
}
