/*
 * Fills a rectangle with one colour; the given alpha becomes the node's opacity, so that it can be
 * faded apart from the colour.
 */
#include "draw/Sprite.h"

Ref<ColorLayer> ColorLayer::create(Color color) {
    auto layer = make<ColorLayer>();
    layer->color = {color.r, color.g, color.b};
    layer->opacity = color.a;
    return layer;
}

Ref<ColorLayer> ColorLayer::create(Color color, Size size) {
    auto layer = create(color);
    layer->size = size;
    return layer;
}

void ColorLayer::draw(Painter& painter, const Affine& world, Color look) { painter.fill({{}, size}, world, look); }
