#include "play/Games.h"
#include "Util.h"
#include "device/Files.h"
#include "service/Packs.h"
#include <algorithm>
#include <fmt/core.h>

namespace {
using enum Theme;

// Games enter it before main(), in no order.
std::vector<Game>& table() {
    static std::vector<Game> games;
    return games;
}
}

const std::vector<Game>& games() { return table(); }

void addGame(Game game) {
    std::erase_if(table(), [&](const Game& old) { return old.id == game.id; });
    table().insert(std::ranges::lower_bound(table(), game.id, {}, &Game::id), game);
}

Ref<Scene> createGameScene(const GameId& id) {
    auto game = std::ranges::find(table(), id, &Game::id);
    return game != table().end() ? game->createScene() : nullptr;
}

GameId currentGame() { return {currentTheme(), Util::gameCategory, Util::gameIndex}; }

std::string tileOf(const GameId& id) {
    constexpr int habits = 9;
    bool isMorning = id.theme == Mirel && id.category == 5;   // a friend's, which stands below the habits
    return isMorning ? tileOf({Mirel, 1, habits + id.index}) : fmt::format("game{}_{}.png", id.category, id.index);
}

std::string packKey(const GameId& id) { return fmt::format("{}_game{}_{}", themeWord(id.theme), id.category, id.index); }

std::string packFolder(const GameId& id) {
    return fmt::format("{}{}/{}/game{}_{}/", files::writable(), themeWord(id.theme), languageFolder(), id.category, id.index);
}

ContentPack packOf(const GameId& id) { return {id.theme, fmt::format("game{}_{}", id.category, id.index), packKey(id), "game"}; }
bool isPackPresent(const GameId& id) { return packOf(id).isPresent(); }

namespace {
// The first theme's habits stand in two categories that run on into each other.
int categoryAfter(const GameId& id) {
    if (id.theme == Mirel && id.category == 1) return 5;
    if (id.theme == Mirel && id.category == 5) return 1;
    return id.category;
}
}

// Round the category (for habits: round both) once, back to the game itself.
GameId nextGame(const GameId& now) {
    std::pair<int, int> ways[] = {{now.category, now.index + 1}, {categoryAfter(now), 0}, {now.category, 0}};
    for (auto& [category, first] : ways)
        for (auto& [id, create] : table())
            if (id.theme == now.theme && id.category == category && id.index >= first && isPackPresent(id)) return id;
    return now;
}
