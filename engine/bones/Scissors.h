#pragma once
#include "draw/Painter.h"

// Cuts triangles along a polygon, which may have dents.
class Scissors {
public:
    void open(std::vector<Point> polygon);
    void close() { pieces.clear(); }
    bool areOpen() const { return !pieces.empty(); }
    // Adds what lies inside.
    void cut(std::span<const Vertex> corners, std::span<const uint16_t> triangles, std::vector<Vertex>& keptCorners, std::vector<uint16_t>& keptTriangles);

private:
    std::vector<std::vector<Point>> pieces;   // without dents, anticlockwise
    std::vector<Vertex> inside, rest;
};
