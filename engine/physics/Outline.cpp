#include "physics/Outline.h"

namespace {
constexpr float farthest = 10'000;   // metres: beyond, a float is too coarse for Box2D

bool isInReach(Point p) { return p.length() <= farthest; }   // NaN isn't
float within(float value, float least, float most) { return value >= least ? std::min(value, most) : 0; }

float distance(Point p, Point from, Point to) {
    Point way = to - from, off = p - from;
    float along = (off.x * way.x + off.y * way.y) / (way.x * way.x + way.y * way.y);
    return p.distance(from + way * within(along, 0, 1));
}

// Whether it lies on the line between two others, or on another corner, as far as Box2D can tell.
bool isNeedless(const Polygon& corners, size_t i) {
    for (size_t a = 0; a < corners.size(); a++)
        for (size_t b = 0; b < a; b++)
            if (a != i && b != i && distance(corners[i], corners[a], corners[b]) < b2_linearSlop) return true;
    return false;
}

void addFixture(b2Body& body, b2FixtureDef like, const b2Shape& shape) {
    // Far from the origin, the moment of inertia of a tiny shape is lost in rounding, and Box2D would abort: so it gets no mass.
    b2MassData weight;
    shape.ComputeMass(&weight, 1);
    bool isSpeck = weight.I - weight.mass * weight.center.LengthSquared() <= weight.I * 1e-5f;
    like.density = isSpeck ? 0 : within(like.density, 1e-6f, 1e9f);
    like.friction = within(like.friction, 0, 1e6f);
    like.restitution = within(like.restitution, 0, 100);
    like.shape = &shape;
    body.CreateFixture(&like);
}
}

void addOutline(b2Body& body, b2FixtureDef like, const Polygon& outline) {
    constexpr float sliver = 4 * b2_linearSlop * b2_linearSlop;  // smaller parts are degenerate: Box2D would take them for another shape
    if (!std::ranges::all_of(outline, isInReach)) return;
    for (auto& part : convexParts(outline, b2_maxPolygonVertices)) {
        for (size_t i = part.size(); i--;)
            if (isNeedless(part, i)) part.erase(part.begin() + long(i));
        if (std::abs(area(part)) < sliver) continue;
        std::vector<b2Vec2> corners;
        for (Point p : part) corners.push_back({p.x, p.y});
        b2PolygonShape shape;
        shape.Set(corners.data(), int(corners.size()));
        addFixture(body, like, shape);
    }
}

void addDisc(b2Body& body, b2FixtureDef like, Point middle, float radius) {
    b2CircleShape circle;
    circle.m_p = {middle.x, middle.y};
    circle.m_radius = within(radius, b2_linearSlop, farthest);
    if (circle.m_radius > 0 && isInReach(middle)) addFixture(body, like, circle);
}
