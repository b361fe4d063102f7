#pragma once
#include "play/GameScene.h"

// Art and puzzles are open at once, and go on as long as the child likes: no title, and no ending.
class ArtGame : public GameScene {
protected:
    ArtGame() {
        customs.opening = Customs::AtOnce;
        customs.hasEnding = false;
    }
};
