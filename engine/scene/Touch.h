#pragma once
#include "base/Geometry.h"
#include "base/Ref.h"
#include <functional>

// A finger on the view. Fingers are numbered from 0, the lowest free number first.
struct Touch {
    int id = 0;
    Point at, before, start;  // in the view's points: now, at the last call, where it went down
    static constexpr float roll = 25;   // so far, a small finger rolls in a tap
    bool isTap() const { return at.distance(start) < roll; }
};

// Who is in front is asked first, children before their parents. `began` claims a touch by answering
// true; only then its moves and its end come back. A claimed touch goes no further if it is swallowed.
struct TouchListener : Counted {
    std::function<bool(const Touch&)> began;
    std::function<void(const Touch&)> moved, ended;
    std::function<void(const Touch&)> cancelled;  // without it, a cancelled touch counts as ended
    bool swallows = true;
    bool enabled = true;
    bool hearsAll = false;   // each finger counts, so one at the edge doesn't make way for the next
};

enum class Key { Back, Menu, Enter, Other };
