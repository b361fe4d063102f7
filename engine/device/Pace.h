#pragma once
#include "base/Geometry.h"
#include <algorithm>
#include <cmath>
#include <utility>

// Where the processor draws, a large screen may have more pixels than it can paint in time. Then the view has fewer, and is enlarged.
// The quickest of many pictures counts, so a machine that is busy for a moment blurs nothing. Within a scene the view only gives up
// pixels, so nothing flickers; the next one gets back what it has time for.
class Pace {
public:
    Size viewOn(Size screen, Size points) const {
        float seconds = std::max(0.001f, 0.010f - 1.5e-9f * area(screen));   // the rest takes the way to the screen
        float density = std::max(1.0f, std::floor(4 * std::sqrt(speed * seconds / area(points))) / 4);
        Size view(std::round(points.width * density), std::round(points.height * density));
        return area(view) < 0.8f * area(screen) ? view : screen;
    }

    // No scene: one is giving way to another.
    void painted(Size view, float seconds, const void* scene) {
        quickest = std::min(quickest, seconds);
        if (++pictures < 40) return;
        float now = area(view) / std::exchange(quickest, INFINITY);
        bool isNew = scene && std::exchange(settled, scene) != scene;
        if (isNew || now < 0.8f * speed) speed = now;
        pictures = 0;
    }

private:
    static float area(Size size) { return size.width * size.height; }

    float speed = INFINITY;                   // pixels a second
    float quickest = INFINITY;
    int pictures = 0;
    const void* settled = nullptr;
};
