#pragma once
#include "scene/Node.h"

// Takes every finger, so that nothing below reacts; those that are down already let go. It may dim what lies there.
class Blocker : public Layer {
public:
    static Ref<Blocker> create(Color dim = clear);
    Color dim = clear;
    std::function<void()> onTap;           // beside all that stands on it
    Blocker();
    void enter() override;
    void draw(Painter&, const Affine&, Color) override;
};
