#pragma once
#include "layer/RepairStage.h"
#include "task/Drag.h"

// Is Teskel strong again? Four crates are stacked before him, and he pushes them into the depot; then a giant tyre.
class TeskelTest : public RepairStage {
    void build() override;
    void open() override { raiseTray(1); }
    bool began(const Touch& touch) override { return drag.began(touch); }
    void moved(const Touch& touch) override { drag.moved(touch); }
    void ended(const Touch& touch) override { drag.ended(touch); }

    void putOnTray(const std::string& part, const std::string& load, float x);
    void raiseTray(float seconds);
    void showArrow(Point at);
    void hideArrow();
    bool load(int part, Point at);
    bool push(const Touch&);
    void halt();
    void arrive();

    Ref<Skeleton> truck;
    Ref<Sprite> tray, arrow;
    Ref<Node> loadNode;
    std::vector<Ref<Sprite>> loads;                   // of both trips, as the drag counts them
    Drag drag;
    int loaded = 0;
};
