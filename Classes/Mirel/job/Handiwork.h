#pragma once
#include "base/Tell.h"
#include "play/PlayLayer.h"

// What a finger does in the present step of a long job. A step may put the next one in its place from within.
struct Handiwork {
    std::function<void(Point)> down;
    std::function<void(const Touch&)> move;
    std::function<void()> up;
};

// The first of some things that lies under a finger, or -1. Those that are done with are null.
inline int firstUnder(const std::vector<Ref<Sprite>>& things, Point finger) {
    auto hit = std::ranges::find_if(things, [&](auto& thing) { return thing && thing->box().has(finger); });
    return hit == things.end() ? -1 : int(hit - things.begin());
}
