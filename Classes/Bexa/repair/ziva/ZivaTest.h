#pragma once
#include "layer/RepairStage.h"
#include "task/Drag.h"

// Can Ziva help again? Three patients are laid on the cart, one after the other, and pushed up the ramp into her.
class ZivaTest : public RepairStage {
    struct Casualty { const char *standing, *lying; float mattress; };

    void build() override;
    void open() override;
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { drag.moved(touch); }
    void ended(const Touch&) override;

    void showFigure();
    bool isAtDoor(Point) const;
    void layOnCart();
    void push();
    void halt();
    void rollIn();
    void deliver();

    std::array<Casualty, 3> queue{{{"7_c", "7_d", 96}, {"7_e", "7_f", 100}, {"7_g", "7_h", 90}}};
    Ref<Skeleton> testSkel, figure;
    Ref<Sprite> cart, hintMark;
    Ref<ProgressBar> testBar;
    Drag drag;
    int delivered = 0;
    bool isOnCart = false;
};
