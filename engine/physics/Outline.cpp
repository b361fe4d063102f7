#include "physics/Outline.h"

void addOutline(b2Body& body, b2FixtureDef like, const Polygon& outline) {
    constexpr float sliver = 4 * b2_linearSlop * b2_linearSlop;  // Box2D would take it for something else
    for (auto& part : convexParts(outline, b2_maxPolygonVertices)) {
        if (std::abs(area(part)) < sliver) continue;
        std::vector<b2Vec2> corners;
        for (Point p : part) corners.push_back({p.x, p.y});
        b2PolygonShape shape;
        shape.Set(corners.data(), int(corners.size()));
        like.shape = &shape;
        body.CreateFixture(&like);
    }
}
