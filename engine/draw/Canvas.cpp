/*
 * Paints nodes, lines and plain colour into the texture that the canvas itself shows as a sprite.
 * All painting here goes through painting, which opens a painter on that texture, sets the blend,
 * runs the work and ends before it returns. Strokes and copies are made as passing nodes and
 * painted like others.
 */
#include "draw/Canvas.h"

Ref<Canvas> Canvas::create(int width, int height, int density) {
    auto canvas = make<Canvas>();
    canvas->show(Frame::whole(Texture::canvas(width, height, density)));
    return canvas;
}

void Canvas::painting(Blend blend, const std::function<void(Painter&)>& work) {
    Painter painter;
    painter.begin(*texture());
    painter.over = blend;
    work(painter);
    painter.end();
}

void Canvas::wipe(Color color) {
    painting(Blend::Over, [=](Painter& painter) { painter.clear(color); });
}

void Canvas::paint(Node* node, Blend blend) {
    if (node) painting(blend, [=](Painter& painter) { node->visit(painter, {}); });
}

void Canvas::paintEach(Node* brush, std::span<const Point> places, Blend blend) {
    // The brush belongs to the caller and is moved for each place, so its position is put back
    // afterwards.
    auto home = brush->position;
    painting(blend, [=](Painter& painter) {
        for (auto place : places) {
            brush->position = place;
            brush->visit(painter, {});
        }
    });
    brush->position = home;
}

void Canvas::copy(const Canvas* other) {
    auto picture = Sprite::of(other->shown);
    // With its anchor at zero the picture's lower-left corner falls on the canvas's.
    picture->anchor = {};
    paint(picture, Blend::Copy);
}

void Canvas::stroke(Point from, Point to, float width, Color color, Blend blend) {
    auto line = Drawing::create();
    line->line(from, to, color, width);
    paint(line, blend);
}

Image Canvas::snapshot(Node* node, Size size, int density) {
    auto canvas = create(int(size.width), int(size.height), density);
    canvas->paint(node);
    return canvas->read();
}
