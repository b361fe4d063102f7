/*
 * Builds lines, polygons and circles out of coloured triangles and hands them to the painter in
 * one call. Each shape adds its corners to one list and, to another, the indexes that join them
 * into triangles; draw places a copy of the corners. Lines and circles get soft edges from a strip
 * whose outer side has the same colour with no alpha.
 */
#include "draw/Sprite.h"

namespace {
constexpr float edge = 0.5f;   // half the width over which an edge fades out

// Gives steps + 1 points, both ends included; after a full turn the last one lies on the first.
std::vector<Point> arc(Point middle, float radius, float from, float turn, int steps) {
    std::vector<Point> points;
    for (int i = 0; i <= steps; i++) {
        float angle = from + turn * i / steps;
        points.push_back(middle + Point(std::cos(angle), std::sin(angle)) * radius);
    }
    return points;
}

// Larger curves get more steps: a radius of 2 gets 6, one of 20 gets 30, and from 32 on it stays
// at 48.
int stepsFor(float radius) { return std::clamp(int(radius * 1.5f), 6, 48); }

// The outline of a stroke with round ends.
std::vector<Point> capsule(Point from, Point to, float radius, int steps) {
    float way = std::atan2(to.y - from.y, to.x - from.x), half = float(M_PI);
    auto outline = arc(to, radius, way - half / 2, half, steps);
    auto back = arc(from, radius, way + half / 2, half, steps);
    outline.insert(outline.end(), back.begin(), back.end());
    return outline;
}
}

// Adds the corners of a closed line; returns the index of the first.
uint16_t Drawing::outline(const std::vector<Point>& points, Color color) {
    auto first = uint16_t(corners.size());
    for (auto p : points) corners.push_back({p, {}, color});
    return first;
}

// A fan around the first corner, so the shape has to be convex. Four corners from 10 on give 10,
// 11, 12 and 10, 12, 13; fewer than three give nothing.
void Drawing::inside(uint16_t first, size_t count) {
    for (size_t i = 2; i < count; i++) order.insert(order.end(), {first, uint16_t(first + i - 1), uint16_t(first + i)});
}

void Drawing::between(uint16_t a, uint16_t b, size_t count) {
    for (size_t i = 0; i < count; i++) {
        size_t next = (i + 1) % count;
        order.insert(order.end(), {uint16_t(a + i), uint16_t(b + i), uint16_t(a + next), uint16_t(a + next), uint16_t(b + i), uint16_t(b + next)});
    }
}

void Drawing::line(Point from, Point to, Color color, float width) {
    // The fade is centred on the true edge: a width of 4 is solid up to 1.5 from the middle and
    // gone at 2.5. Thinner than 1, a line is drawn as if it were 1 wide.
    float radius = std::max(width / 2, edge);
    int steps = stepsFor(radius);
    // Both outlines need the same steps, since between joins corners of the same index.
    auto core = capsule(from, to, radius - edge, steps), rim = capsule(from, to, radius + edge, steps);
    auto a = outline(core, color), b = outline(rim, {color.r, color.g, color.b, 0});
    inside(a, core.size());
    between(a, b, core.size());
}

void Drawing::polygon(const std::vector<Point>& points, Color fill) { inside(outline(points, fill), points.size()); }

void Drawing::circle(Point middle, float radius, Color color, float width) {
    float half = std::max(width / 2, edge);
    Color gone(color.r, color.g, color.b, 0);
    int steps = 2 * stepsFor(radius);
    // A negative radius would put the points on the opposite side of the middle, so small circles
    // close up at 0.
    auto ring = [&](float r, Color c) { return outline(arc(middle, std::max(r, 0.0f), 0, 2 * float(M_PI), steps), c); };
    // From the inside outwards: with a radius of 10 and a width of 4 the rings lie at 7.5, 8.5,
    // 11.5 and 12.5, and only the middle two have the colour's alpha.
    uint16_t rings[] = {ring(radius - half - edge, gone), ring(radius - half + edge, color),
                        ring(radius + half - edge, color), ring(radius + half + edge, gone)};
    for (int i = 0; i < 3; i++) between(rings[i], rings[i + 1], size_t(steps) + 1);
}

// Both go together, for the indexes count into the corners.
void Drawing::wipe() {
    corners.clear();
    order.clear();
}

void Drawing::draw(Painter& painter, const Affine& world, Color look) {
    auto placed = corners;
    for (auto& corner : placed) {
        corner.at = world * corner.at;
        corner.color = corner.color * look;
    }
    painter.triangles(nullptr, placed, order, blend);
}
