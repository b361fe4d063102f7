#pragma once
#include "Bexa/job/StagedJob.h"
#include "task/Drag.h"

// The building site: dig, load, pump oil, lay the bricks free, see them arrive, and then build and paint a house.
class GameHeavyEquipment : public StagedJob {
public:
    bool init() override;

private:
    enum { Digging, Loading, Pumping, Wiping, Arriving, Building };
    void initGame() override;
    void makeBg() override;
    void nextStage();
    void startStage();
    void addChild(const char* name, Point at, int z);
    void endGame();

    void makeDigging();
    void dig(Sprite* pile);
    void makeLoading();
    bool load(Sprite* part);
    void driveToLift();
    void makePumping();
    void finishPumping();
    void makeWiping();
    void makeArriving();
    void makeBuilding();
    void built();

    int taskCount = 0, oilSoundId = effects::none;
    bool isSecondPass = false;
    Ref<Skeleton> worker, helper;      // the vehicle at work, and who watches it
    Ref<Sprite> lift, oil;
    Ref<Node> partBar, loadNode;
    std::vector<Ref<Sprite>> parts;    // those still in the bar
    Drag drag;
};
