#pragma once
#include "run/StarRun.h"

class RunGameLayer3;

class RunGameLayer3Delegate {
public:
    virtual ~RunGameLayer3Delegate() = default;
    virtual void endRunGame(RunGameLayer3*) = 0;
};

// The run of a monster truck that has just been mended, with a gauge that leads to the goal. Its frames lie in the game's sheets.
class RunGameLayer3 : public StarRun {
public:
    static Ref<RunGameLayer3> createWithInfo(const std::string& packDir, int gameNo) { return make<RunGameLayer3>(packDir, gameNo); }
    RunGameLayer3(const std::string& packDir, int gameNo);
    void startRunGame();                              // until then the truck stands, and touches pass through
    RunGameLayer3Delegate* delegate = nullptr;

private:
    Ref<Sprite> makeStar() const override { return Sprite::frame("item_c.png"); }
    void jumped(Point finger) override;
    void reached(Item) override;
    void endBomb(bool second) override;
    void finishGame() override;
    void endRunGame() override { delegate->endRunGame(this); }

    Ref<Sprite> goalIcon;
};
