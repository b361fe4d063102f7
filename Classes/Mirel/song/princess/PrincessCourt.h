#pragma once
#include "play/PlayLayer.h"

// The six who can be picked in the princess song, in both of its games.
struct Courtier {
    const char* name;
    int voice, cheer;              // its number among the theme's "smile_" and "fail_", and among its "yaho_"
};
inline constexpr Courtier court[] = {{"hulm", 5, 0}, {"mirel", 0, 4}, {"gavi", 2, 2}, {"sisel", 3, 3}, {"dabu", 1, 1}, {"fennic", 4, 5}};

// The concert's confetti, for two seconds.
inline void showBanner(PlayLayer* stage, float fadeSeconds) {
    playThemeEffect("game_base_7.mp3");
    auto banner = stage->add(Sprite::frame("intro_n_1.png"), {}, 20);
    banner->anchor = {};
    std::vector frames{Frame::file(stage->pack("intro/intro_n_1.png")), Frame::file(stage->pack("intro/intro_n_2.png"))};
    banner->run(sequence(animate(FrameAnimation::create(frames, 0.2f, 5)), fadeOut(fadeSeconds), removeSelf()));
}
