#pragma once
#include "Walk.h"

// What the walks of the washing routines share. Each step goes on until its card pops up.
namespace wash {
// The finger goes round and round through these points, with the water on or a tool in hand.
inline void keepAt(Child& child, const std::vector<Point>& way, const std::string& card, const std::string& look, int lookAfter, float pace = 14) {
    Point at = way.front();
    child.down(at);
    for (int moves = 1, next = 0; !child.sees(card); moves++) {
        if (moves > 3000) throw std::runtime_error("no card for: " + look);
        float left = at.distance(way[next]);
        at = left <= pace ? way[next] : at + (way[next] - at) * (pace / left);
        if (left <= pace) next = (next + 1) % int(way.size());
        child.move(at);
        if (moves == lookAfter) child.look(look);
    }
    child.up(at).wait(3);
}

inline std::vector<Point> allOver(Rect area, float gap = 32) {
    std::vector<Point> way;
    float side = area.x, other = area.right();
    for (float y = area.top(); y >= area.y; y -= gap, std::swap(side, other)) way.insert(way.end(), {{side, y}, {other, y}});
    return way;
}

// In ever smaller circles.
inline std::vector<Point> roundAndRound(Point middle, Size reach) {
    std::vector<Point> way;
    for (float share : {1.0f, 0.75f, 0.5f, 0.25f})
        for (int degrees = 0; degrees < 360; degrees += 20)
            way.push_back(middle + Point(std::cos(radians(degrees)) * reach.width, std::sin(radians(degrees)) * reach.height) * share);
    return way;
}

// In its own game, and in a morning.
inline void face(Child& child) {
    child.wait(2.5f).look("a sleepy face");
    keepAt(child, {{420, 480}, {620, 440}}, "1.png", "water", 130);
    keepAt(child, roundAndRound({512, 370}, {190, 135}), "2.png", "soap", 50);
    child.look("all lathered");
    keepAt(child, {{400, 560}, {700, 250}}, "3.png", "rinsing", 40, 6);
    keepAt(child, {{400, 400}, {620, 340}}, "4.png", "the towel", 60);
    child.look("fresh");
}
}
