/*
 * Small helpers that turn degrees into a matrix and read directions and the origin back out of
 * one.
 */
#pragma once
#include "base/Geometry.h"

// Angles and axes, anticlockwise as bones know them.

inline float shortWay(float degrees) { return degrees - 360 * std::floor(degrees / 360 + 0.5f); }   // -180 to 180
inline float angleOf(Point p) { return degrees(std::atan2(p.y, p.x)); }
// At 90 degrees xAxis is about (0, 1).
inline Affine turn(float angle) {
    float cos = std::cos(radians(angle)), sin = std::sin(radians(angle));
    return {cos, sin, -sin, cos};
}
inline Point xAxis(const Affine& m) { return {m.a, m.b}; }
inline Point yAxis(const Affine& m) { return {m.c, m.d}; }
inline Point origin(const Affine& m) { return {m.tx, m.ty}; }
