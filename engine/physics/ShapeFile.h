#pragma once
#include "base/Geometry.h"
#include <box2d/box2d.h>
#include <map>
#include <string>
#include <vector>

// Shapes drawn around pictures in an editor of the PhysicsEditor kind, for games that use Box2D itself.
// A body that the game moves, too, needs `allowSleep = false`: Box2D puts one at rest to sleep, and it would hang in the air.
class ShapeFile {
public:
    bool load(const std::string& plist);   // adds its bodies to those loaded before
    bool addFixtures(b2Body*, const std::string& name, float pointsPerMeter = 0) const;  // 0: as the file says

private:
    struct Shape { b2FixtureDef def; std::vector<std::vector<Point>> polygons; float radius = 0; Point middle; };
    struct Outline { float pointsPerMeter; std::vector<Shape> shapes; };
    std::map<std::string, Outline> bodies;
};
