#include "common/MoveBackGround.h"

Ref<MoveBackGround> MoveBackGround::create(const std::string& file, bool toTheLeft, float seconds) {
    auto node = make<MoveBackGround>();
    auto strip = node->add(Node::create());
    float way = 0;
    for (int copy : {0, 1}) {
        auto picture = strip->add(Sprite::fileNamed(file));
        picture->anchor = {};
        way = toTheLeft ? -picture->size.width : picture->size.width;
        picture->position.x = -way * copy;
        node->size = picture->size;
    }
    strip->run(sequence(moveBy(seconds, {way, 0}), place({0, 0})).forever());
    return node;
}

void LayerLine::draw(Painter& painter, const Affine& world, Color) {
    if (start == end) return;
    auto across = Point(start.y - end.y, end.x - start.x) * (width / 2 / start.distance(end));
    const Vertex corners[] = {{world * (start + across), {}, white}, {world * (end + across), {}, white},
                              {world * (end - across), {}, white}, {world * (start - across), {}, white}};
    const uint16_t halves[] = {0, 1, 2, 0, 2, 3};
    painter.triangles(nullptr, corners, halves);
}
