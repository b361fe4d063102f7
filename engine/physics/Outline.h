#pragma once
#include "base/Geometry.h"
#include <box2d/box2d.h>
#include <vector>

// Box2D takes convex polygons of up to 8 corners. Any outline that doesn't cross itself becomes as many of
// them as it needs.
std::vector<std::vector<Point>> convexParts(std::vector<Point> outline);

// Gives a body the parts of an outline in metres; `like` tells all but the shape.
void addOutline(b2Body&, b2FixtureDef like, const std::vector<Point>& outline);
