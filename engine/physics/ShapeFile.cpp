/*
 * Reads named bodies from a plist and later gives their shapes to a game's own Box2D body. Loading
 * keeps lengths as the file has them, next to its ratio; addFixtures divides them into metres, so
 * one outline serves for several ratios.
 */
#include "physics/ShapeFile.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "base/Plist.h"
#include "physics/Outline.h"

namespace {
constexpr float usualRatio = 32;

// NaN and numbers beyond 16 bits become 0xffff. A negative one wraps: -1 becomes 65535, which
// load's cast to int16_t turns back into group -1.
uint16_t bits(float number) { return std::abs(number) <= 0xffff ? uint16_t(int(number)) : 0xffff; }
}

bool ShapeFile::load(const std::string& plist) {
    auto file = Plist::file(plist);
    if (!file) return missing("No shapes", plist), false;
    float pointsPerMeter = file["metadata"]["ptm_ratio"].number(usualRatio);
    if (!std::isnormal(pointsPerMeter) || pointsPerMeter < 0) pointsPerMeter = usualRatio;
    for (auto& [name, body] : file["bodies"].members()) {
        // A body loaded before under this name is replaced, shapes and ratio together.
        auto& outline = bodies[name] = {pointsPerMeter, {}};
        for (auto& fixture : body["fixtures"].items()) {
            auto& shape = outline.shapes.emplace_back();
            shape.def.density = fixture["density"].number();
            shape.def.friction = fixture["friction"].number();
            shape.def.restitution = fixture["restitution"].number();
            shape.def.isSensor = fixture["isSensor"].flag();
            shape.def.filter.categoryBits = bits(fixture["filter_categoryBits"].number(1));
            shape.def.filter.maskBits = bits(fixture["filter_maskBits"].number(0xffff));
            shape.def.filter.groupIndex = int16_t(bits(fixture["filter_groupIndex"].number()));
            shape.radius = fixture["circle"]["radius"].number();
            shape.middle = fixture["circle"]["position"].pair();
            for (auto& polygon : fixture["polygons"].items()) {
                auto& corners = shape.polygons.emplace_back();
                for (auto& corner : polygon.items()) corners.push_back(corner.pair());
            }
        }
    }
    return true;
}

bool ShapeFile::addFixtures(b2Body* body, const std::string& name, float pointsPerMeter) const {
    auto found = bodies.find(name);
    if (found == bodies.end()) return missing("No shape", name), false;
    float meter = pointsPerMeter > 0 ? pointsPerMeter : found->second.pointsPerMeter;
    for (auto& [def, polygons, radius, middle] : found->second.shapes) {
        // A copy, as the stored corners must stay undivided for the next call.
        for (auto polygon : polygons) {
            for (Point& p : polygon) p = p / meter;
            addOutline(*body, def, polygon);
        }
        // Called for polygons too: with a radius below Box2D's slop, addDisc adds nothing.
        addDisc(*body, def, middle / meter, radius / meter);
    }
    return true;
}
