#pragma once
#include "draw/Sprite.h"

// A straight white line between two points that its host moves.
class LayerLine : public Layer {
public:
    static Ref<LayerLine> create() { return make<LayerLine>(); }
    Point start, end;
    float width = 1;
    void draw(Painter&, const Affine&, Color) override;
};
