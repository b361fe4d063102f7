#include "task/DragBody.h"
#include "common/MyBodyParser.h"
#include "scene/Scene.h"

namespace {
constexpr uint32_t figures = 0x01111111, walls = 0x10000000;
}

Ref<Pull> makeDragBody(Node* figure, float radius, Point offset) {
    auto body = Body::circle(radius);
    body->falls = body->turns = false;
    body->speedLimit = 0;
    body->category = figures;
    body->collides = walls;
    body->offset = offset;
    figure->setBody(body);
    return figure->scene()->physics().pull(body, figure->position, 0);
}

void makeWalls(Node* picture, const std::string& bodyFile, const std::string& name) {
    auto& parser = MyBodyParser::getInstance();
    parser.parseJsonFile(bodyFile);
    auto body = parser.bodyFormJson(picture, name);
    if (!body) return;
    body->moves = body->falls = false;
    picture->setBody(body);
}

void makeBorder(Node* on, Point middle, Size size) { on->add(Node::create(), middle)->setBody(Body::edgeBox(size, {}, 3)); }
