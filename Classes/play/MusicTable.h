#pragma once
#include "play/Games.h"
#include <string>

// Which music a game gets, and where that lies: in its pack or among the theme's common sounds. An empty path
// means none.
struct MusicTable {
    static std::string opening(const GameId&, const std::string& pack);
    static std::string play(const GameId&, const std::string& pack);
    static std::string ending(const GameId&, const std::string& pack);
};
