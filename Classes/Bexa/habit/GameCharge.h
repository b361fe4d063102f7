#pragma once
#include "Bexa/habit/PairGame.h"

// At the filling station a vehicle drives up to its mark, and a robot fills its tank: both for as long as a finger holds them.
class GameCharge : public PairGame {
    void makeBg() override { isFirstStage ? makeFuelStage() : makeChargingStage(); }
    void openStage() override;
    bool touchBegan(const Touch&) override;
    void touchEnded(const Touch&) override;
    void addHint(Node* on, Point at);
    void celebrate(int z);

    void makeFuelStage();
    void drive(Point finger);
    float secondsToMark() const;
    void fillNearMark();
    void stopCarAction();
    void arrive();

    void makeChargingStage();
    void startRobot();
    void charge();
    void releaseRobot();
    void finishCharge();

    enum { Idle, Starting, Charging, Stopping } robotState = Idle;
    bool firstTouchPending = false, isDriving = false, isFilling = false;
    int fuelSoundId = effects::none, robotSoundId = effects::none, voiceSoundId = effects::none;
    Ref<Sprite> hint, stopMark;
    Ref<ProgressBar> gauge, panelGauge;
    Ref<Skeleton> robot;
};
