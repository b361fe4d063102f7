#pragma once
#include "Mirel/song/SongStageGame.h"
#include "layer/TileGame.h"

// The rascal runs along the roads to where the child taps, and breaks what stands at their five crossings. The guard goes
// her rounds and chases him; each time that she catches him she may mend one thing. He wins when all five are broken at once.
class RascalRoads : public SongStage {
public:
    void build() override;
    Ref<Node> rascalNode, guardNode;
    int brokenCount = 0, repairCredit = 0;
    bool breaking = false, chasing = false;

private:
    struct RascalMove { enum { Idle = 1, Walk, Break, Caught, Sad }; };
    struct GuardMove { enum { Walk = 1, Wonder, Defeated, Angry, Grab }; };   // with the last she mends, too
    struct Castle {
        Ref<Sprite> picture;
        bool isBroken = false;
    };

    void SetObject();
    void SetInterrupt();
    void CreateCharacter();
    void gameSchedule();

    // The rascal
    bool hears(const Touch&) const override { return !touchBusy; }   // one finger at a time, whichever it is
    bool began(const Touch& touch) override { return touchBusy = walkTo(touch.at); }
    void ended(const Touch&) override;
    bool walkTo(Point tap);
    void stepDone(int i, float toTheRight);
    void halt();
    void breakObject(Castle&);
    void changeObject(Castle&, bool isBroken, std::function<void()> then);

    // The guard
    void watch(float interval);
    void gameSchedule_enemy();
    void alert();
    void loseTrack();
    void catchRascal();
    void repair(Castle&);
    void walkOn();
    void guardDoes(int move, std::function<void()> then = {});
    void turnGuard(float toTheRight);
    Skeleton* guard() const { return guardSkeletons[guardFacing]; }

    Ref<TileGame> roadGrid;
    Ref<Sprite> mapBackground, destinationMarker;
    std::array<Castle, 5> objects;
    Ref<Skeleton> rascalSkeleton, objectEffect;
    std::array<Ref<Skeleton>, 2> guardSkeletons;   // to the left, and to the right
    int guardFacing = 0, patrolStep = 6, chaseSoundId = effects::none;
    Point lastTapPoint, breakTapPoint;
    bool walkAnimSet = false, nearTap = false, touchBusy = false;
    bool inGuardZone = false, guardBusy = false, caught = false, repairing = false;
};
