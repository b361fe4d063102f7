#include "draw/Sprite.h"

Ref<TiledSprite> TiledSprite::file(const std::string& path, Size size) {
    auto tiled = make<TiledSprite>();
    tiled->show(Frame::file(path));
    tiled->size = size;
    return tiled;
}

void TiledSprite::draw(Painter& painter, const Affine& world, Color look) {
    if (!shown || shown->size.width < 1 || shown->size.height < 1) return;
    auto tile = shown->size;
    auto place = flipped(world);
    // The first tile begins at or before the corner.
    auto before = [](float scroll, float length) { return scroll - std::ceil(scroll / length) * length; };
    for (float y = before(scroll.y, tile.height); y < size.height; y += tile.height) {
        for (float x = before(scroll.x, tile.width); x < size.width; x += tile.width) {
            float left = std::max(x, 0.f), right = std::min(x + tile.width, size.width);
            float bottom = std::max(y, 0.f), top = std::min(y + tile.height, size.height);
            painter.part(*shown, {left - x, bottom - y, right - left, top - bottom}, {left, bottom, right - left, top - bottom}, place, look, blend, shader);
        }
    }
}
