#pragma once
#include "Mirel/song/Fireworks.h"

// The six who can be picked in the princess song, in both of its games.
struct Courtier {
    const char* name;
    int voice, cheer;              // its number among the theme's "smile_" and "fail_", and among its "yaho_"
};
inline constexpr Courtier court[] = {{"hulm", 5, 0}, {"mirel", 0, 4}, {"gavi", 2, 2}, {"sisel", 3, 3}, {"dabu", 1, 1}, {"fennic", 4, 5}};

// The concert's confetti, for two seconds.
inline void showBanner(PlayLayer* stage, float fadeSeconds) {
    playThemeEffect("game_base_7.mp3");
    addConfetti(*stage, stage, 0.2f, 20)->run(sequence(wait(2), fadeOut(fadeSeconds), removeSelf()));
}
