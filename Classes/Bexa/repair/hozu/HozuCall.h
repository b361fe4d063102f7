#pragma once
#include "layer/RepairStage.h"

// Does Hozu's radio work? He calls one of four friends, who must be found before he has counted down from three.
class HozuCall : public RepairStage {
    void build() override;
    void open() override;
    bool began(const Touch&) override;
    void leave() override;

    void call();
    void countDown();
    void hangUp();
    void answer(int tapped);

    static constexpr int nobody = -1;
    Ref<Skeleton> callerSpine;
    std::vector<Ref<Skeleton>> friendSpines;
    int calledFriend = nobody, lastCalledFriend = nobody;
    int callVoiceId = effects::none;
    bool callVoiceDone = false;
};
