#include "draw/Clip.h"
#include <typeinfo>

Ref<Clip> Clip::create(Ref<Node> stencil, float threshold) {
    auto clip = make<Clip>();
    clip->stencil = stencil;
    clip->threshold = threshold;
    return clip;
}

// A stencil that is nobody's child lives with this node: its actions run, and it may be changed at any time.
// One that was adopted lives with its parent from then on.
void Clip::follow(Ref<Node> now) {
    if (now && now->parent()) now = nullptr;
    if (now == living) return;
    if (living && !living->parent()) living->leave();
    living = now;
    if (living) living->enter();
}

void Clip::enter() {
    Node::enter();
    follow(stencil);
}

void Clip::leave() {
    follow(nullptr);
    Node::leave();
}

void Clip::hold(bool held) {
    Node::hold(held);
    if (living) living->hold(held);
}

void Clip::advance(float) { follow(stencil); }

void Clip::visit(Painter& painter, const Affine& parent, Color look) {
    if (!visible) return;
    if (!stencil) return Node::visit(painter, parent, look);

    auto world = parent * toParent();
    auto& form = *stencil;
    auto& kind = typeid(form);
    bool isBox = threshold >= 1 && stencil->visible && stencil->children().empty() &&
                 (kind == typeid(Sprite) || kind == typeid(ColorLayer) || kind == typeid(NineSlice) || kind == typeid(TiledSprite));
    auto place = world * stencil->toParent();
    Rect box({}, stencil->size);
    if (isBox && !inverted && place.b == 0 && place.c == 0) {
        painter.clip(place.box(box));   // much cheaper than a stencil
    } else {
        painter.clip([&] { isBox ? painter.fill(box, place, white) : stencil->visit(painter, world); }, threshold, inverted);
    }
    Node::visit(painter, parent, look);
    painter.unclip();
}
