#include "common/Popup.h"
#include "Engine.h"

void popIn(Node* node, float scale) {
    node->scale = 0.7f * scale;
    node->run(scaleTo(0.3f, scale).backOut());
}

void breathe(Node* node, float large) {
    node->run(sequence(scaleTo(1.2f, large).sineInOut(), scaleTo(1.2f, 1).sineInOut()).forever());
}

Node* addPopupBox(Node* to, Size size) {
    auto box = to->add(NineSlice::frame("box_4.png", size), to->middle());
    box->onTouch([box](const Touch& touch) { return box->covers(touch.at); });
    popIn(box);
    return box;
}
