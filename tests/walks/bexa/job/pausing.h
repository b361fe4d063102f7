#pragma once
#include "Walk.h"

// A pause that outlasts any animation. Taken while the game waits for one to end, it leaves the walk stuck if that end is lost.
inline Driver& takeABreak(Driver& child) {
    auto game = child.first<GameScene>();
    child.back().wait(5);
    EXPECT_TRUE(game->isPaused);
    child.back().step();
    EXPECT_FALSE(game->isPaused);
    return child;
}
