#pragma once
#include "scene/Node.h"

// Swallows every touch, so that nothing below reacts; those that have begun are cancelled. It may dim what lies there.
class Blocker : public Layer {
public:
    static Ref<Blocker> create(Color dim = clear);
    Color dim = clear;
    std::function<void()> onTap;           // a tap next to what stands on it
    Blocker();
    void enter() override;
    void draw(Painter&, const Affine&, Color) override;
};
