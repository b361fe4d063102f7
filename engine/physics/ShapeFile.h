#pragma once
#include <box2d/box2d.h>
#include <map>
#include <string>
#include <vector>
#include "base/Geometry.h"

// Shapes drawn around pictures in an editor of the PhysicsEditor kind, for games that use Box2D itself.
class ShapeFile {
public:
    bool load(const std::string& plist);                       // adds its bodies to those loaded before
    bool has(const std::string& name) const;
    void addFixtures(b2Body*, const std::string& name, float pointsPerMeter = 0, float scale = 1) const;  // 0: the file's own
    Point anchor(const std::string& name) const;
    float pointsPerMeter() const { return ratio; }

private:
    struct Shape { b2FixtureDef def; std::vector<std::vector<Point>> polygons; float radius = 0; Point middle; };
    struct Outline { Point anchor; std::vector<Shape> shapes; };
    std::map<std::string, Outline> bodies;
    float ratio = 32;
};
