#pragma once
#include "run/StarRun.h"

// The test drive at the end of a repair game. Its files lie in the pack's folder "rungame".
class RunGameLayer : public StarRun {
public:
    RunGameLayer();
    void build() override;
    void open() override;

private:
    Ref<Sprite> makeStar() const override;
    void jumped(Point finger) override;
    void reached(Item) override;
    void finishGame() override;
};
