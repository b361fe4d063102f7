#include "../Resident.h"
#include "device/Store.h"
#include "device/Window.h"
#include "driver/Driver.h"
#include "host/Guest.h"
#include "play/GameScene.h"
#include <chrono>
#include <random>

// A long evening in the activity's own process, in a window and in real time: game after game, as continuous play has them.
// Prints the memory after each, and the longest time between two frames of its play.
//
//     tools/java app.mirelbexa.Guest evening [30 [bexa]]     so many games, from all shelves of a theme
//
// Without a screen and a loudspeaker: SDL_VIDEODRIVER=offscreen SDL_AUDIODRIVER=disk SDL_DISKAUDIOFILE=/dev/null

namespace {
using Clock = std::chrono::steady_clock;

// Taps here and there. Returns the longest time between two frames, in milliseconds.
double tapAround(int seconds) {
    static std::mt19937 whim;
    std::chrono::duration<double, std::milli> longest{};
    auto last = Clock::now();
    int next = engine().steps(), end = next + 60 * seconds;
    window::run([&] {
        auto now = Clock::now();
        longest = std::max<decltype(longest)>(longest, now - std::exchange(last, now));
        if (engine().steps() >= next) {
            Point at(whim() % 1024, whim() % 520);   // below the way out
            engine().touchBegan(0, at);
            engine().touchEnded(0, at);
            next += 20;
        }
        return engine().steps() >= end;
    });
    return longest.count();
}
}

int visit(std::vector<std::string> words) {
    if (!window::open({.title = "A long evening"})) return 1;
    auto theme = words.size() > 2 && words[2] == "bexa" ? Theme::Bexa : Theme::Mirel;
    std::vector<GameId> all;
    for (auto& game : games())
        if (game.id.theme == theme) all.push_back(game.id);
    size_t count = std::min(all.size(), words.size() > 1 ? std::stoul(words[1]) : 30);

    auto own = std::pair(Texture::poolSize, Texture::sharpness);
    settleIn(theme);
    std::tie(Texture::poolSize, Texture::sharpness) = own;   // the driver keeps far more pictures than the app, and sharp ones
    for (size_t i = 0; i < count; i++) {
        auto id = all[i * all.size() / count];
        unpackHost(fmt::format("mibe/{}/game/game{}_{}.zip", themeWord(theme), id.category, id.index));
        Util::gameCategory = id.category;
        Util::gameIndex = id.index;
        effects::stopAll();
        Util::emptyCaches();
        engine().replace(createGameScene(id), 1);
        tapAround(5);                                // the title
        double longest = tapAround(5);
        fmt::print(stderr, "{:3} {:<16} stood still for {:3.0f} ms   {} MB\n", i + 1, packKey(id), longest, megabytes());
    }
    return 0;
}
