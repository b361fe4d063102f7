#pragma once
#include "base/Geometry.h"
#include <cstdint>
#include <vector>

using Polygon = std::vector<Point>;   // the corners of a shape that doesn't cross itself

// Twice the area of a triangle. Above 0, c lies to the left of the way from a to b.
inline float side(Point a, Point b, Point c) { return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x); }
float area(const Polygon&);           // below 0 when its corners run clockwise

// The same shape in convex parts, whose corners run anticlockwise.
std::vector<Polygon> convexParts(Polygon, size_t mostCorners = INT32_MAX);
