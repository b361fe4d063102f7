#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// The child runs home as a bear, and changes lanes by itself. Toys roll in its way, unless a finger throws them off the road.
class BearRun : public OneFingerStage {
public:
    void build() override;

    Skeleton* bear = nullptr;
    float paceLevel = 0, scrollTotal = 0;
    bool crashed = false, stageFinished = false;

private:
    void SetObject();
    void CreateCharacter();
    void gameSchedule(float dt);
    void crash(Node* toy);
    void recover();
    void requestToy();
    void RandToyMake(int lane);
    void requestLane();
    void quicken();
    void advanceRoad(float dt);
    void rollGoalIn(float speed);
    void EndGame();
    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;
    Node* takeToyNear(Point, float reach);     // out of the list
    float pace() const { return 12.5f * paceLevel + 125; }   // points a second

    Node *roadHolder = nullptr, *playNode = nullptr, *faceMarker = nullptr, *goalSign = nullptr, *grabbedToy = nullptr;
    std::vector<Node*> toys;
    Point grabOffset, grabStart;
    float dragTime = 0, dragScroll = 0, paceTimer = 0;
    int laneIndex = 0;
    bool laneRequestPending = false, laneReady = false;
};
