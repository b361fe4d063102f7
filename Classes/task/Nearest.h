#pragma once
#include "base/Geometry.h"
#include <algorithm>
#include <cmath>

// Whom a finger means: of all that it reaches, the nearest. `far` tells how far off each is.
//
//     auto bolt = nearest(bolts, [&](auto& bolt) { return within(45, headOf(bolt), finger); });
//     if (bolt == bolts.end()) return;
template <class All, class Far> auto nearest(All& all, Far far) {
    auto found = std::ranges::min_element(all, {}, far);
    return found != std::end(all) && far(*found) < INFINITY ? found : std::end(all);
}

// How far a finger is from a point, or from a box's middle. Further than the reach, or outside the box, is out of reach.
inline float within(float reach, Point at, Point finger) {
    float away = at.distance(finger);
    return away <= reach ? away : INFINITY;
}
inline float within(const Rect& box, Point finger) { return box.has(finger) ? box.middle().distance(finger) : INFINITY; }
