#pragma once
#include "run/RunStageBase.h"

// The eating song's walk: a friend eats what lies on its way, and jumps for what hangs higher. After twelve foods comes a goal,
// which shows what it has eaten most of.
class RunGameLayer_songGame : public RunStageBase {
public:
    RunGameLayer_songGame();
    void build() override;
    void open() override;

    static constexpr int balanced = -1;
    static int mostEaten(const std::array<int, 4>& groupCounts);   // the group, or `balanced`
    int eatenCount = 0;

private:
    void makeGround(Node* segment) override;
    void tileLaid(float left, float width, int number) override;
    void travel(float dt, float step) override;
    void jumped(Point finger) override;
    void worldStepped() override;
    void eat(Sprite* food);
    void hopOntoGoal();
    void finishGame();

    int eaterIndex = 0, eatNum = 0;
    std::vector<Ref<Sprite>> courseFoods;
    std::array<int, 4> groupCounts{};
};
