#pragma once
#include "layer/GameFormatLayer.h"
#include "task/Jigsaw.h"

// A jigsaw of one picture, which is left whole at the end.
class Jigsaw_PuzzleLayer : public GameFormatLayer {
public:
    static Ref<Jigsaw_PuzzleLayer> create(Ref<Sprite> background, Ref<Sprite> picture) { return make<Jigsaw_PuzzleLayer>(background, picture); }
    Jigsaw_PuzzleLayer(Ref<Sprite> background, Ref<Sprite> picture);

private:
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { settle(jigsaw->drag(touch)); }
    void ended(const Touch& touch) override { jigsaw->drop(touch); }
    void settle(const std::optional<Jigsaw::Piece>&);
    Ref<Sprite> picture;
    Ref<Jigsaw> jigsaw;
};
