#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Six friends can't sleep, each for want of one thing. The child picks it out of five.
class SleepWishes : public OneFingerStage {
public:
    void build() override;

    int _stageNum = 0;                         // the friend that is served
    int servedCount = 0;
    bool answerLock = false;

private:
    void SetObject();
    void CreateCharacter();
    void ItemCall(MenuItem*);
    void grant();
    void refuse(MenuItem*);
    void ResetStage();
    void touchEnded(Point finger) override { showEffect(finger); }
    void gameSchedule();
    void hint();

    std::vector<int> order;
    std::vector<MenuItem*> items;
    MenuItem* rightItem = nullptr;
    Node* background = nullptr;
    Skeleton *friendFigure = nullptr, *swapFigure = nullptr, *player = nullptr;
    int hintTicks = 0, waveTicks = 0;
    int hintSoundId = effects::none;
};
