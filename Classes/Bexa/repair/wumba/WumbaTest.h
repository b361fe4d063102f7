#pragma once
#include "layer/RepairStage.h"
#include "task/Drag.h"

// Is Wumba strong again? Three boxes go from their stack onto his trailer, always the top one.
class WumbaLoading : public RepairStage {
public:
    explicit WumbaLoading(std::vector<Ref<Frame>>& cargo) : cargo(cargo) {}

private:
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { drag.moved(touch); }
    void ended(const Touch& touch) override { drag.ended(touch); }
    void offerTopBox();
    bool load(Point at);

    std::vector<Ref<Frame>>& cargo;                   // what he has got so far
    std::vector<Ref<Sprite>> boxes;                   // still on the stack, from the bottom
    Ref<Sprite> cargoBed, hintSprite;
    Drag drag;
};

// Then Wumba tows the boxes to the barn, for as long as the child holds him.
class WumbaTowing : public RepairStage {
public:
    explicit WumbaTowing(const std::vector<Ref<Frame>>& cargo) : cargo(cargo) {}

private:
    void build() override;
    bool began(const Touch&) override;
    void ended(const Touch&) override;
    void halt();

    const std::vector<Ref<Frame>>& cargo;
    Ref<Skeleton> driveSpine;
    Ref<Sprite> hintSprite;
};
