#pragma once
#include "draw/Sprite.h"

// A picture that scrolls sideways without end; its width passes in so many seconds.
class MoveBackGround : public Node {
public:
    static Ref<MoveBackGround> create(const std::string& file, bool toTheLeft, float seconds);
};

// A straight white line between two points that its host moves.
class LayerLine : public Layer {
public:
    static Ref<LayerLine> create() { return make<LayerLine>(); }
    Point start, end;
    float width = 1;
    void draw(Painter&, const Affine&, Color) override;
};
