#pragma once
#include "draw/Sprite.h"

// What things lie on at the foot of the screen: a strip of one colour, with light on it. Who fades it fades what lies on it, too.
inline Ref<Node> makeTray(Color colour, Size size) {
    auto tray = Node::create();
    tray->size = size;
    tray->sharesLook = true;
    tray->add(ColorLayer::create(colour, size));
    if (colour.a < 255) return tray;           // only a shade
    tray->add(ColorLayer::create({255, 255, 255, 80}, size));
    tray->add(ColorLayer::create({255, 255, 255, 130}, {size.width, 7}), {0, size.height - 7});
    tray->add(ColorLayer::create({0, 0, 0, 26}, {size.width, 5}), {0, size.height});
    return tray;
}
