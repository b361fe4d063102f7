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

// Side by side, with the same room around each
inline void layOnTray(Node* tray, const std::vector<Ref<Sprite>>& things) {
    float gap = tray->size.width;
    for (auto& thing : things) gap -= thing->size.width;
    gap /= things.size() + 1;
    float x = gap;
    for (auto& thing : things) {
        tray->add(thing, {x, tray->size.height / 2})->anchor = {0, 0.5f};
        x += thing->size.width + gap;
    }
}
