/*
 * Builds bodies as plain lists of shapes, in points around the body's origin, without touching
 * Box2D. The world makes fixtures of them when it first takes the body in, and again when its
 * scale changes.
 */
#include "physics/Physics.h"

Ref<Body> Body::circle(float radius, Material material) {
    auto body = empty();
    body->addCircle(radius, material);
    return body;
}

Ref<Body> Body::polygon(std::vector<Point> outline, Material material) {
    auto body = empty();
    body->addPolygon(std::move(outline), material);
    return body;
}

// Each wall straddles its edge by `border` to either side: 100 by 60 with border 1 gives a bottom
// plank from (-51, -31) to (51, -29).
Ref<Body> Body::edgeBox(Size size, Material material, float border) {
    auto body = empty();
    float x = size.width / 2, y = size.height / 2, b = border;
    auto plank = [&](float left, float bottom, float right, float top) {
        body->addPolygon({{left, bottom}, {right, bottom}, {right, top}, {left, top}}, material);
    };
    plank(-x - b, -y - b, x + b, -y + b);
    plank(-x - b, y - b, x + b, y + b);
    plank(-x - b, -y - b, -x + b, y + b);
    plank(x - b, -y - b, x + b, y + b);
    body->moves = false;
    return body;
}

void Body::addCircle(float radius, Material material, Point middle) { shapes.push_back({{}, middle, radius, material}); }
void Body::addPolygon(std::vector<Point> outline, Material material) { shapes.push_back({std::move(outline), {}, 0, material}); }
