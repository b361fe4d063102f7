#pragma once
#include "layer/RepairStage.h"
#include "task/Drag.h"
#include "task/Hold.h"

// Can Dravo tip again? Wemi's conveyor brings three rocks, twice; they are loaded, and the bed rises for as long as it is held.
class DravoTest : public RepairStage {
    void build() override;
    void open() override { deliver(); }
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { drag.moved(touch); }
    void ended(const Touch& touch) override { drag.ended(touch); }

    void deliver();
    void offer(const std::vector<Ref<Sprite>>& cargoItems);
    bool isAboveBed(Point at) const;
    void load(Sprite* piece);
    void offerBed();
    bool tip(const Touch&);
    void stopTipping();

    Ref<Skeleton> testSpine;
    Ref<Sprite> railWheel, cargoBed, bedArrow;
    Ref<ProgressBar> dragGauge;
    Drag drag;
    Hold tipping;
    size_t loaded = 0;
};
