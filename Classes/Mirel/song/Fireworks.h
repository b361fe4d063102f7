#pragma once
#include "play/PlayLayer.h"

// What a song's pack has to celebrate with: its concert ends under both, and some of its games do.

// Confetti over everything, until somebody ends it.
inline Sprite* addConfetti(const PlayLayer& game, Node* on, float pictureSeconds, int z = 0) {
    auto confetti = on->add(Sprite::frame("intro_n_1.png"), {}, z);
    confetti->anchor = {};
    auto flutter = FrameAnimation::create({Frame::file(game.pack("intro/intro_n_1.png")), Frame::file(game.pack("intro/intro_n_2.png"))},
                                          pictureSeconds);
    confetti->run(animate(flutter).forever());
    return confetti;
}

// Forty-nine fireworks all over a sky, two at a time. Hands back when the last of them goes up.
inline float launchFireworks(const PlayLayer& game, Node* on, Rect sky, float pace) {
    constexpr int count = 49;
    for (int i = 1; i <= count; i++) {
        auto kind = std::to_string(dice(5) + 1);
        Point at{sky.x + dice(int(sky.width)), sky.y + dice(int(sky.height))};
        auto firework = on->add(game.packSkeleton("intro/intro_o"), at);
        firework->after(i / 2 * pace, [=] { firework->play(kind); });
    }
    return count / 2 * pace;
}
