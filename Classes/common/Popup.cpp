#include "common/Popup.h"
#include "Engine.h"

void popIn(Node* node, float scale) {
    node->scale = 0.7f * scale;
    node->run(scaleTo(0.3f, scale).backOut());
}

Node* addPopupBox(Node* to, Size size) {
    auto box = to->add(NineSlice::frame("box_4.png", size), to->middle());
    popIn(box);
    return box;
}
