/*
 * Makes sprites from frames, textures, files or sheet names, and draws them. Every maker passes
 * its frame through show, which sets picture and size; draw then hands the picture, mirrored if
 * asked, to the painter.
 */
#include "draw/Sprite.h"
#include "base/Log.h"

Ref<Sprite> Sprite::of(Ref<Frame> frame) {
    auto sprite = create();
    sprite->show(frame);
    return sprite;
}

Ref<Sprite> Sprite::of(Ref<Texture> texture) { return of(Frame::whole(texture)); }
// Frame::part reads the texture's size, so a null texture must not get there.
Ref<Sprite> Sprite::of(Ref<Texture> texture, Rect place) { return of(texture ? Frame::part(texture, place) : nullptr); }
Ref<Sprite> Sprite::file(const std::string& path) { return of(Frame::file(path)); }
Ref<Sprite> Sprite::frame(const std::string& name) { return of(sheets::find(name)); }

void Sprite::show(Ref<Frame> frame) {
    shown = frame;
    // Without a frame the picture goes but the old size stays.
    if (frame) size = frame->size;
}

void Sprite::showFrame(const std::string& name) {
    if (auto frame = sheets::find(name)) show(frame);
}

void Sprite::InitHSL() { shader = Shader::file("shader/colorHSL.fsh"); }

void Sprite::shift(const char* uniform, float by) {
    if (!shader) InitHSL();
    if (shader) shader->set(uniform, by);
}

void Sprite::showFile(const std::string& path) {
    if (auto frame = Frame::file(path)) show(frame);
}

Affine Sprite::flipped(const Affine& world) const {
    // Mirrors within the sprite's own box: at width 100, x = 30 lands on 100 - 30 = 70.
    return world * Affine{flippedX ? -1.0f : 1.0f, 0, 0, flippedY ? -1.0f : 1.0f, flippedX ? size.width : 0, flippedY ? size.height : 0};
}

void Sprite::draw(Painter& painter, const Affine& world, Color look) {
    if (shown) painter.quad(*shown, flipped(world), look, blend, shader);
}
