#include "physics/Outline.h"

namespace {

// Twice the area of a triangle, positive when its corners run anticlockwise.
float turn(Point a, Point b, Point c) { return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x); }

float area(const std::vector<Point>& outline) {
    float sum = 0;
    for (size_t i = 2; i < outline.size(); i++) sum += turn(outline[0], outline[i - 1], outline[i]) / 2;
    return sum;
}

Point corner(const std::vector<Point>& outline, size_t i) { return outline[i % outline.size()]; }

bool isConvex(const std::vector<Point>& outline) {
    for (size_t i = 0; i < outline.size(); i++)
        if (turn(outline[i], corner(outline, i + 1), corner(outline, i + 2)) < 0) return false;
    return true;
}

// Can the corner after `i` be cut off, with nothing of the outline in the way?
bool isEar(const std::vector<Point>& outline, size_t i) {
    Point a = outline[i], b = corner(outline, i + 1), c = corner(outline, i + 2);
    if (turn(a, b, c) <= 0) return false;
    for (Point p : outline)
        if (p != a && p != b && p != c && turn(a, b, p) >= 0 && turn(b, c, p) >= 0 && turn(c, a, p) >= 0) return false;
    return true;
}

}

std::vector<std::vector<Point>> convexParts(std::vector<Point> outline) {
    std::vector<std::vector<Point>> parts;
    if (area(outline) < 0) std::reverse(outline.begin(), outline.end());
    while (outline.size() > 3 && !isConvex(outline)) {
        size_t i = 0;
        while (i < outline.size() && !isEar(outline, i)) i++;
        if (i == outline.size()) i = 0;  // it crosses itself: anything is as good
        parts.push_back({outline[i], corner(outline, i + 1), corner(outline, i + 2)});
        outline.erase(outline.begin() + long((i + 1) % outline.size()));
    }
    for (size_t from = 1; from + 1 < outline.size(); from += b2_maxPolygonVertices - 2) {
        size_t to = std::min(outline.size(), from + b2_maxPolygonVertices - 1);
        parts.push_back({outline[0]});
        parts.back().insert(parts.back().end(), outline.begin() + long(from), outline.begin() + long(to));
    }
    return parts;
}

void addOutline(b2Body& body, b2FixtureDef like, const std::vector<Point>& outline) {
    constexpr float sliver = 4 * b2_linearSlop * b2_linearSlop;  // Box2D would take it for something else
    for (auto& part : convexParts(outline)) {
        if (std::abs(area(part)) < sliver) continue;
        std::vector<b2Vec2> corners;
        for (Point p : part) corners.push_back({p.x, p.y});
        b2PolygonShape shape;
        shape.Set(corners.data(), int(corners.size()));
        like.shape = &shape;
        body.CreateFixture(&like);
    }
}
