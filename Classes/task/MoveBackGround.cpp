#include "task/MoveBackGround.h"
#include "draw/Sprite.h"

Ref<MoveBackGround> MoveBackGround::create(const std::string& file, bool toTheLeft, float seconds) {
    auto node = make<MoveBackGround>(file, Point(toTheLeft ? -1 : 1, 0));
    node->speed = node->size.width / seconds;
    return node;
}

static Ref<MoveBackGround> rolling(const std::string& file, Point direction, float pointsASecond) {
    auto node = make<MoveBackGround>(file, direction);
    node->speed = pointsASecond;
    return node;
}

Ref<MoveBackGround> MoveBackGround::passing(const std::string& file, float speed) { return rolling(file, {-1, 0}, speed); }

Ref<MoveBackGround> MoveBackGround::rising(const std::string& file, float speed) { return rolling(file, {0, 1}, speed); }

MoveBackGround::MoveBackGround(const std::string& file, Point direction) {
    auto first = add(Sprite::file(file)), second = add(Sprite::file(file));
    first->anchor = second->anchor = {};
    size = first->size;
    float length = direction.x ? size.width : size.height;
    if (length == 0) return;
    second->position = direction * -length;
    everyStep([=, this](float dt) {
        float gone = std::fmod(first->position.length() + speed * pace * dt, length);
        first->position = direction * gone;
        second->position = direction * (gone - length);
    });
}
