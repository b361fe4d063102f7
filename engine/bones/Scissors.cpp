#include "bones/Scissors.h"

// The Sutherland-Hodgman algorithm, for each convex piece: edge by edge, what lies outside is cut off.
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
