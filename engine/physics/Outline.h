#pragma once
#include "base/Polygon.h"
#include <box2d/box2d.h>

// Give a body a shape in metres; `like` tells all but the shape. Box2D ends the program over numbers that it
// doesn't like, so any may come here: what makes no shape is left out.

// Box2D takes only polygons of up to 8 corners without dents, so it becomes as many of them as it needs.
void addOutline(b2Body&, b2FixtureDef like, const Polygon& outline);
void addDisc(b2Body&, b2FixtureDef like, Point middle, float radius);
