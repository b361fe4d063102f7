#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// A bear has a tummy full of toots, and every tap lets one out. But not while the napper beside it is awake and listens!
class BearTummy : public OneFingerStage {
public:
    void build() override;

    Skeleton *napper = nullptr, *bear = nullptr;
    float gaugeValue = 100;
    bool stageFinished = false;

private:
    void SetObject();
    void CreateCharacter();
    void EnemyRand();
    void startEnemyRand();
    void wakeOrDoze();
    void napAgain();
    void touchEnded(Point) override;
    void drain();
    void tapResult();
    void react();
    void gameSchedule(float dt);

    float idleTime = 0;
    int eventTicks = 0, eventThreshold = 0, lastReaction = 0, moanId = effects::none;
    bool gaugeRefilling = false, eventBusy = false, tapForbidden = false, reacting = false;
    bool isEmptied = false;                    // and cheered: neither a last refill nor the napper's waking takes that back
};
