#pragma once
#include "play/Games.h"

// While it lives, a test may put games of its own in the place of ours.
struct OwnGames {
    std::vector<Game> ours = games();
    OwnGames(std::initializer_list<Game> own = {}) {
        for (auto& game : own) addGame(game);
    }
    ~OwnGames() {
        for (auto& game : ours) addGame(game);
    }
};
