#pragma once
#include "draw/Sprite.h"

// Shows its children only where its stencil is: where the stencil's alpha is above the threshold; with a
// threshold of 1 or more, in its whole rectangle. The stencil stands in this node's space and may move, or
// be a canvas.
class Clip : public Node {
public:
    static Ref<Clip> create(Ref<Node> stencil = nullptr, float threshold = 1);
    Ref<Node> stencil;
    float threshold = 1;
    bool inverted = false;
    void enter() override;
    void leave() override;
    void hold(bool) override;
    void advance(float) override;
    void visit(Painter&, const Affine&, Color) override;

private:
    void follow(Ref<Node> stencil);
    Ref<Node> living;          // the stencil that this node keeps running
};
