#pragma once
#include "layer/RepairStage.h"

// Mava is scrubbed until she is all foam, and the foam is shot away with a water cannon.
class MavaWash : public RepairStage {
    struct Bubble {
        Ref<Sprite> sprite, smudge;                   // the smudge shows where it is still missing
        int hits = 0;
        bool isRaised = false;
    };
    struct FoamGroup {
        std::vector<Bubble> bubbles;
        Ref<Sprite> patch;                            // the dirt that it takes away, if any
    };
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { isRinsing ? aim(touch.at) : scrub(touch.at); }
    void ended(const Touch&) override;

    void scrub(Point at);
    void holdScrubber(bool);
    void bringCannon();
    void aim(Point at);
    void turnOff();
    void makeWater();
    void moveWater();
    bool rinse(Point at);

    std::vector<FoamGroup> foamGroups;
    std::vector<Ref<Sprite>> waterDrops;
    Ref<Sprite> cannonBg, nozzle, scrubberIdle, scrubberHeld;
    float nozzleAngle = 0;
    int foam = 0;                                     // bubbles that are raised, and not yet rinsed away
    bool isRinsing = false;
};
