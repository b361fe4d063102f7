/*
 * Measures polygons and cuts them into convex parts. convexParts() first makes the corners run
 * anticlockwise, because isConvex() and isEar() take a positive side() for a left turn. It then
 * clips ears and splits the convex rest into a fan.
 */
#include "base/Polygon.h"

namespace {
Point corner(const Polygon& polygon, size_t i) { return polygon[i % polygon.size()]; }

bool isConvex(const Polygon& polygon) {
    for (size_t i = 0; i < polygon.size(); i++)
        if (side(polygon[i], corner(polygon, i + 1), corner(polygon, i + 2)) < 0) return false;
    return true;
}

// Whether the corner after `i` can be cut off as a triangle with no other corner inside.
bool isEar(const Polygon& polygon, size_t i) {
    Point a = polygon[i], b = corner(polygon, i + 1), c = corner(polygon, i + 2);
    if (side(a, b, c) <= 0) return false;
    for (Point p : polygon)
        if (p != a && p != b && p != c && side(a, b, p) >= 0 && side(b, c, p) >= 0 && side(c, a, p) >= 0) return false;
    return true;
}
}

float area(const Polygon& polygon) {
    float sum = 0;
    // Triangles outside a concave shape count negative, so the sum still comes out right.
    for (size_t i = 2; i < polygon.size(); i++) sum += side(polygon[0], polygon[i - 1], polygon[i]) / 2;
    return sum;
}

// Ear clipping, until what is left is convex.
std::vector<Polygon> convexParts(Polygon polygon, size_t mostCorners) {
    std::vector<Polygon> parts;
    if (area(polygon) < 0) std::reverse(polygon.begin(), polygon.end());
    while (polygon.size() > 3 && !isConvex(polygon)) {
        size_t i = 0;
        while (i < polygon.size() && !isEar(polygon, i)) i++;
        if (i == polygon.size()) i = 0;  // it crosses itself: anything is as good
        parts.push_back({polygon[i], corner(polygon, i + 1), corner(polygon, i + 2)});
        // Removes the ear's tip, the corner after i. Each round takes one corner, so the loop
        // ends.
        polygon.erase(polygon.begin() + long((i + 1) % polygon.size()));
    }
    // Every part shares corner 0, and neighbours share an edge. Six corners with at most 4 give 0
    // 1 2 3 and 0 3 4 5. mostCorners must be at least 3, or the step is 0.
    for (size_t from = 1; from + 1 < polygon.size(); from += mostCorners - 2) {
        size_t to = std::min(polygon.size(), from + mostCorners - 1);
        parts.push_back({polygon[0]});
        parts.back().insert(parts.back().end(), polygon.begin() + long(from), polygon.begin() + long(to));
    }
    return parts;
}
