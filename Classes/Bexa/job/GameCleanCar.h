#pragma once
#include "Bexa/job/StagedJob.h"
#include "layer/SketchLayer.h"

// The street sweeper cleans two streets. After each, the litter goes from a belt into the truck, and comes out as a robot.
class GameCleanCar : public StagedJob {
public:
    bool init() override { return BexaGame::init({.itemSlots = 4}); }

private:
    void initGame() override;
    void makeBg() override;
    bool isStreet() const { return stageIndex % 2 == 0; }
    int half() const { return stageIndex / 2; }
    void winStage(std::string card);

    void makeStreet();
    void makeDirt();
    bool collect(Point finger);
    void sweep(bool on);
    void sendLitterer();
    void countStreet();

    void makeConveyor();
    void makeTrashInRail();
    void moveRail();
    void arrowAnimation();
    void dropInTruck();
    void pushed();
    void revealRobot();

    int carTrips = 0, progressCount = 0, lastRobot = -1;
    std::array<int, 4> trashKinds{1, 2, 3, 4};
    std::vector<Ref<Sprite>> trash;    // on the street, or on the rail with the front one first
    Ref<Sprite> falling;               // the newest piece: nobody can pick it up yet
    Ref<SketchLayer2> dirt;
    Ref<Skeleton> sweeper, litterer, loader, truck;
    Ref<Sprite> rail;
    Ref<ProgressBar> pushArrow;
    Point dragStart;
    bool isOverTruck = false;
};
