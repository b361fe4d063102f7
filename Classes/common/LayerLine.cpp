#include "common/LayerLine.h"

void LayerLine::draw(Painter& painter, const Affine& world, Color) {
    if (start == end) return;
    auto across = Point(start.y - end.y, end.x - start.x) * (width / 2 / start.distance(end));
    const Vertex corners[] = {{world * (start + across), {}, white}, {world * (end + across), {}, white},
                              {world * (end - across), {}, white}, {world * (start - across), {}, white}};
    const uint16_t halves[] = {0, 1, 2, 0, 2, 3};
    painter.triangles(nullptr, corners, halves);
}
