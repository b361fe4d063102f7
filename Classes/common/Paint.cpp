#include "common/Paint.h"
#include "draw/Canvas.h"

bool isPaintedAt(Node* thing, Point finger, int fingertip) {
    constexpr int faint = 24;
    auto seen = Canvas::create(fingertip, fingertip, 1);
    auto place = std::exchange(thing->position, thing->position - thing->parent()->toLocal(finger) + Point(fingertip, fingertip) / 2);
    seen->paint(thing);
    thing->position = place;
    auto image = seen->read();
    for (size_t alpha = 3; alpha < image.pixels.size(); alpha += 4)
        if (image.pixels[alpha] > faint) return true;
    return false;
}
