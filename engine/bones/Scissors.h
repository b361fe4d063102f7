#pragma once
#include "base/Polygon.h"
#include "draw/Painter.h"

// Clips triangles to a polygon, which needn't be convex.
class Scissors {
public:
    void open(const Polygon& polygon) { pieces = convexParts(polygon); }
    void close() { pieces.clear(); }
    bool areOpen() const { return !pieces.empty(); }
    // Adds what lies inside.
    void cut(std::span<const Vertex> corners, std::span<const uint16_t> triangles, std::vector<Vertex>& keptCorners, std::vector<uint16_t>& keptTriangles);

private:
    std::vector<Polygon> pieces;
    std::vector<Vertex> inside, rest;
};
