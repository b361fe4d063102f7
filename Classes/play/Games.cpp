#include "play/Games.h"
#include "Util.h"
#include "device/Files.h"
#include "device/Store.h"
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
    bool isMorning = id.theme == Mirel && id.category == 5;   // a friend's, which stands among the habits
    return isMorning ? tileOf({Mirel, 1, gamesInCategory(Mirel, 1) + id.index}) : fmt::format("game{}_{}.png", id.category, id.index);
}

std::string packKey(const GameId& id) { return fmt::format("{}_game{}_{}", themeWord(id.theme), id.category, id.index); }

std::string packFolder(const GameId& id) {
    return fmt::format("{}{}/{}/game{}_{}/", files::writable(), themeWord(id.theme), languageFolder(), id.category, id.index);
}

bool isPackPresent(const GameId& id) { return store::get(packKey(id), 0) == ContentPack::present && packs::isWhole(packFolder(id)); }

int gamesInCategory(Theme theme, int category) {
    constexpr int counts[2][10] = {{10, 9, 10, 8, 10, 8, 24, 10, 10, 10}, {10, 8, 10, 10, 10, 10}};
    return counts[int(theme)][category];
}

namespace {
// The first theme's habits stand in two categories that run on into each other.
int categoryAfter(const GameId& id) {
    if (id.theme == Mirel && id.category == 1) return 5;
    if (id.theme == Mirel && id.category == 5) return 1;
    return id.category;
}
}

GameId nextGame(const GameId& now) {
    // Round the category (for habits: round both) once, back to the game itself.
    auto next = now;
    int all = gamesInCategory(now.theme, now.category);
    if (categoryAfter(now) != now.category) all += gamesInCategory(now.theme, categoryAfter(now));
    for (int i = 0; i < all; i++) {
        if (++next.index >= gamesInCategory(next.theme, next.category)) next = {next.theme, categoryAfter(next), 0};
        if (isPackPresent(next)) return next;
    }
    return now;
}
