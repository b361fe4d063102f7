#pragma once
#include "base/Geometry.h"
#include <algorithm>
#include <cmath>
#include <utility>

// Dynamic resolution: where the processor draws, a large screen may have more pixels than it can paint in time. Then the view has fewer,
// and is scaled up. The quickest of many pictures counts, so a machine that is busy for a moment blurs nothing. The resolution rises again
// step by step, and only after many quick pictures, or it would flicker.
class Pace {
public:
    // For the pixels of a view that has fewer than the screen, and is copied there.
    static float secondsOn(Size screen) { return std::max(0.001f, atMost - 0.7e-9f * area(screen)); }

    Size viewOn(Size screen, Size points) const {
        if (area(screen) <= speed * atMost) return screen;
        float density = std::max(1.0f, std::floor(4 * std::sqrt(speed * secondsOn(screen) / area(points))) / 4);
        Size view(std::round(points.width * density), std::round(points.height * density));
        return area(view) < 0.8f * area(screen) ? view : screen;
    }

    void painted(Size view, float seconds) {
        quickest = std::min(quickest, seconds);
        if (++pictures < 40) return;
        float now = area(view) / std::max(quickest - alone, quickest / 4);
        quickest = INFINITY;
        pictures = 0;
        timely = now > more * speed ? timely + 1 : 0;
        if (now < speed / more) speed = now;
        if (timely == 10) speed *= more, timely = 0;
    }

private:
    static constexpr float more = 1.25f;
    static constexpr float alone = 0.0025f;   // seconds that each picture takes, however few pixels it has
    static constexpr float atMost = 0.010f - alone;   // for its pixels
    static float area(Size size) { return size.width * size.height; }

    float speed = INFINITY;                   // pixels a second
    float quickest = INFINITY;
    int pictures = 0, timely = 0;
};
