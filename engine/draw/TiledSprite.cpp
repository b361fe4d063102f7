/*
 * Covers the sprite's size with copies of its picture, shifted by scroll and cut off at the edges.
 */
#include "draw/Sprite.h"

Ref<TiledSprite> TiledSprite::file(const std::string& path, Size size) {
    auto tiled = make<TiledSprite>();
    tiled->show(Frame::file(path));
    // Must follow show, which sets the size of a single tile.
    tiled->size = size;
    return tiled;
}

void TiledSprite::draw(Painter& painter, const Affine& world, Color look) {
    if (!shown || shown->size.width < 1 || shown->size.height < 1) return;
    auto tile = shown->size;
    auto place = flipped(world);
    // The first tile begins at or before the corner.
    auto before = [](float scroll, float length) { return scroll - std::ceil(scroll / length) * length; };
    // With tiles 100 high, scroll 30 starts at 30 - 1 * 100 = -70, and scroll -30 at -30.
    for (float y = before(scroll.y, tile.height); y < size.height; y += tile.height) {
        for (float x = before(scroll.x, tile.width); x < size.width; x += tile.width) {
            auto to = Rect({x, y}, tile).overlap({{}, size});
            painter.part(*shown, {to.x - x, to.y - y, to.width, to.height}, to, place, look, blend, shader);
        }
    }
}
