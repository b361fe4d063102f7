#pragma once
#include "base/Polygon.h"
#include <box2d/box2d.h>

// Give a body a shape in metres; `like` holds all its other properties. Box2D aborts on invalid numbers, so they
// are caught here: what makes no shape is left out.

// Box2D takes only convex polygons of up to 8 corners, so the outline is split into as many as it needs.
void addOutline(b2Body&, b2FixtureDef like, const Polygon& outline);
void addDisc(b2Body&, b2FixtureDef like, Point middle, float radius);
