#include "physics/ShapeFile.h"
#include "base/Log.h"
#include "base/Plist.h"
#include "device/Files.h"
#include "physics/Outline.h"

bool ShapeFile::load(const std::string& plist) {
    pugi::xml_document file;
    auto text = files::read(plist);
    if (!text || !file.load_buffer(text->data(), text->size())) return log("No shapes {}", plist), false;
    Plist root = Plist::root(file), about{root["metadata"]}, named{root["bodies"]};
    for (auto key : named.node.children("key")) {
        auto& outline = bodies[key.child_value()] = {about.number("ptm_ratio", 32), {}};
        for (auto entry : Plist{key.next_sibling()}["fixtures"].children("dict")) {
            Plist fixture{entry}, circle{fixture["circle"]};
            auto& shape = outline.shapes.emplace_back();
            shape.def.density = fixture.number("density");
            shape.def.friction = fixture.number("friction");
            shape.def.restitution = fixture.number("restitution");
            shape.def.isSensor = fixture.isSet("isSensor");
            shape.def.filter.categoryBits = uint16_t(fixture.number("filter_categoryBits", 1));
            shape.def.filter.maskBits = uint16_t(fixture.number("filter_maskBits", 0xffff));
            shape.def.filter.groupIndex = int16_t(fixture.number("filter_groupIndex"));
            shape.radius = circle.number("radius");
            shape.middle = circle.pair("position");
            for (auto polygon : fixture["polygons"].children("array")) {
                auto& corners = shape.polygons.emplace_back();
                for (auto corner : polygon.children("string")) corners.push_back(Plist::pair(corner));
            }
        }
    }
    return true;
}

bool ShapeFile::addFixtures(b2Body* body, const std::string& name, float pointsPerMeter) const {
    auto found = bodies.find(name);
    if (found == bodies.end()) return log("No shape {}", name), false;
    float meter = pointsPerMeter > 0 ? pointsPerMeter : found->second.pointsPerMeter;
    for (auto& [def, polygons, radius, middle] : found->second.shapes) {
        for (auto polygon : polygons) {
            for (Point& p : polygon) p = p / meter;
            addOutline(*body, def, polygon);
        }
        if (radius <= 0) continue;
        b2CircleShape circle;
        circle.m_radius = radius / meter;
        circle.m_p = {middle.x / meter, middle.y / meter};
        auto round = def;
        round.shape = &circle;
        body->CreateFixture(&round);
    }
    return true;
}
