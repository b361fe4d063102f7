#include "bones/Scissors.h"

namespace {
// Above 0: c lies to the left of the way from a to b.
float side(Point a, Point b, Point c) { return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x); }

bool isEar(const std::vector<Point>& polygon, size_t i) {
    size_t n = polygon.size();
    Point a = polygon[(i + n - 1) % n], b = polygon[i], c = polygon[(i + 1) % n];
    if (side(a, b, c) < 0) return false;
    for (auto p : polygon)
        if (p != a && p != b && p != c && side(a, b, p) >= 0 && side(b, c, p) >= 0 && side(c, a, p) >= 0) return false;
    return true;
}
}

void Scissors::open(std::vector<Point> polygon) {
    pieces.clear();
    size_t n = polygon.size();
    if (n < 3) return;
    float area = 0;
    for (size_t i = 1; i + 1 < n; i++) area += side(polygon[0], polygon[i], polygon[i + 1]);
    if (area < 0) std::reverse(polygon.begin(), polygon.end());
    auto dent = [&] {
        for (size_t i = 0; i < n; i++)
            if (side(polygon[i], polygon[(i + 1) % n], polygon[(i + 2) % n]) < 0) return true;
        return false;
    };
    if (dent())
        for (size_t i = 0, tries = 0; polygon.size() > 3 && tries < polygon.size(); tries++) {
            i %= polygon.size();
            if (!isEar(polygon, i)) {
                i++;
                continue;
            }
            size_t last = polygon.size() - 1;
            pieces.push_back({polygon[i ? i - 1 : last], polygon[i], polygon[i == last ? 0 : i + 1]});
            polygon.erase(polygon.begin() + long(i));
            tries = 0;
        }
    pieces.push_back(std::move(polygon));
}

void Scissors::cut(std::span<const Vertex> corners, std::span<const uint16_t> triangles, std::vector<Vertex>& keptCorners, std::vector<uint16_t>& keptTriangles) {
    for (size_t t = 0; t + 2 < triangles.size(); t += 3)
        for (auto& piece : pieces) {
            inside = {corners[triangles[t]], corners[triangles[t + 1]], corners[triangles[t + 2]]};
            for (size_t e = 0; e < piece.size() && !inside.empty(); e++) {
                Point from = piece[e], to = piece[(e + 1) % piece.size()];
                rest.clear();
                for (size_t i = 0; i < inside.size(); i++) {
                    auto &a = inside[i], &b = inside[(i + 1) % inside.size()];
                    float sideA = side(from, to, a.at), sideB = side(from, to, b.at);
                    if (sideA >= 0) rest.push_back(a);
                    if ((sideA >= 0) == (sideB >= 0)) continue;
                    float share = sideA / (sideA - sideB);
                    rest.push_back({a.at + (b.at - a.at) * share, a.uv + (b.uv - a.uv) * share, a.color});
                }
                std::swap(inside, rest);
            }
            if (inside.size() < 3 || keptCorners.size() + inside.size() > 65535) continue;
            auto first = uint16_t(keptCorners.size());
            keptCorners.insert(keptCorners.end(), inside.begin(), inside.end());
            for (uint16_t i = 1; i + 1u < inside.size(); i++) keptTriangles.insert(keptTriangles.end(), {first, uint16_t(first + i), uint16_t(first + i + 1)});
        }
}
