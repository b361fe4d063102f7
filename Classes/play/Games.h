#pragma once
#include "RSC.h"
#include "scene/Scene.h"
#include <vector>

// Every game is one line in the table of Games.cpp: whoever opens it sees the whole menu. A game that isn't
// there isn't offered.
struct GameId {
    Theme theme = Theme::Mirel;
    int category = 0, index = 0;
    bool operator==(const GameId&) const = default;
};

struct Game {
    GameId id;
    Ref<Scene> (*createScene)();
};

const std::vector<Game>& games();
void addGame(Game);                            // for tests: one more line, or another game in a line's place
bool isBuilt(const GameId&);
Ref<Scene> createGameScene(const GameId&);     // nothing when it isn't built or can't start

GameId currentGame();                          // as the menu or the game before chose it
std::string packKey(const GameId&);            // in the store: whether the pack is here
constexpr int packPresent = -1;                // 0: it isn't; above: a paused download, in percent
std::string packFolder(const GameId&);         // in the current language; ends in "/"
bool isPackPresent(const GameId&);

GameId nextGame(const GameId&);                // continuous play: the next one whose pack is there
int gamesInCategory(Theme, int category);
