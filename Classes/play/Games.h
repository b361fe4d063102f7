#pragma once
#include "RSC.h"
#include "scene/Scene.h"
#include <compare>
#include <vector>

struct ContentPack;

struct GameId {
    Theme theme = Theme::Mirel;
    int category = 0, index = 0;
    auto operator<=>(const GameId&) const = default;
};

struct Game {
    GameId id;
    Ref<Scene> (*createScene)();
};

const std::vector<Game>& games();              // those that the program was linked with, in the order of their places
void addGame(Game);                            // instead of the one that had the place
Ref<Scene> createGameScene(const GameId&);     // nothing when it can't start, or a walk was linked without it

// A game takes its place in the menu by one line in its own .cpp: theme, category, and one index or several.
//
//     const InMenu<GameEat> inMenu{Theme::Mirel, 1, 1};
//     const InMenu<GameKorean> inMenu{Theme::Mirel, 9, {0, 1, 2}};     // currentGame() tells which is played
//
// Its base has a `createScene<Class>()`, as GameScene does, or the class a plain `createScene()` of its own.
// The tools read these lines too, so their numbers are written out. `git grep 'InMenu<'` shows the whole menu.
template <class Class> struct InMenu {
    InMenu(Theme theme, int category, int index) { addGame({{theme, category, index}, create}); }
    InMenu(Theme theme, int category, std::initializer_list<int> indexes) {
        for (int index : indexes) addGame({{theme, category, index}, create});
    }

private:
    static Ref<Scene> create() {
        if constexpr (requires { Class::createScene(); }) return Class::createScene();
        else return Class::template createScene<Class>();
    }
};

GameId currentGame();                          // as the menu or the game before chose it
std::string tileOf(const GameId&);             // its picture in the menu
std::string packKey(const GameId&);            // in the store: whether the pack is here, as ContentPack::present tells
ContentPack packOf(const GameId&);
std::string packFolder(const GameId&);         // in the current language; ends in "/"
bool isPackPresent(const GameId&);

GameId nextGame(const GameId&);                // continuous play: the next one whose pack is there
