#pragma once
#include "run/StarRun.h"

// The run of a monster truck that has just been mended, with a gauge that leads to the goal. Its frames lie in the game's sheets.
class RunGameLayer3 : public StarRun {
public:
    explicit RunGameLayer3(float finishY);
    void build() override;
    void open() override;

private:
    Ref<Sprite> makeStar() const override { return Sprite::frame("item_c.png"); }
    void jumped(Point finger) override;
    void reached(Item) override;
    void endBomb(bool second) override;
    void finishGame() override;

    Ref<Sprite> goalIcon;
};
