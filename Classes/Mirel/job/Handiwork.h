#pragma once
#include "base/Tell.h"
#include "play/PlayLayer.h"
#include "task/Nearest.h"

// What a finger does in the present step of a long job. A step may put the next one in its place from within.
struct Handiwork {
    std::function<void(Point)> down;
    std::function<void(const Touch&)> move;
    std::function<void(Point)> drop;                   // where it lifts; then `up`
    std::function<void()> up;
};

// A tool works where a finger taps, and where it lets go who has dragged the tool there.
inline Handiwork toolwork(std::function<void(Point)> use) { return {.down = use, .drop = use}; }

// Which of some things a finger means, or -1. Those that are done with are null.
inline int thingUnder(const std::vector<Ref<Sprite>>& things, Point finger) {
    auto hit = nearest(things, [&](auto& thing) { return thing ? within(thing->box(), finger) : INFINITY; });
    return hit == things.end() ? -1 : int(hit - things.begin());
}
