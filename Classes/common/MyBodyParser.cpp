#include "common/MyBodyParser.h"

MyBodyParser& MyBodyParser::getInstance() {
    static MyBodyParser one;
    return one;
}

bool MyBodyParser::parseJsonFile(const std::string& path) {
    document = Json::file(path);
    return bool(document);
}

bool MyBodyParser::parse(const std::string& text) {
    document = Json::parse(text);
    return bool(document);
}

Ref<Body> MyBodyParser::bodyFormJson(const Node* node, const std::string& name, Material material) const {
    for (auto entry : document["rigidBodies"]) {
        if (entry["name"].text() != name) continue;
        auto body = Body::empty();
        for (auto polygon : entry["polygons"]) {
            // Both coordinates count in widths of the picture, from its lower left corner.
            std::vector<Point> points;
            for (auto point : polygon) points.push_back(Point(point["x"].number(), point["y"].number()) * node->size.width - node->middle());
            body->addPolygon(points, material);
        }
        return body;
    }
    return nullptr;
}
