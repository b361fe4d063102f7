#pragma once
#include "run/RunStageBase.h"

class RunGameLayer_songGame;

class RunGameLayerDelegate_songGame {
public:
    virtual ~RunGameLayerDelegate_songGame() = default;
    virtual void endRunGame(RunGameLayer_songGame*) = 0;
};

// The eating song's walk: a friend eats what lies on its way, and jumps for what hangs higher. After twelve foods comes a goal,
// which shows what it has eaten most of.
class RunGameLayer_songGame : public RunStageBase {
public:
    static Ref<RunGameLayer_songGame> createWithInfo(const std::string& packDir) { return make<RunGameLayer_songGame>(packDir); }
    explicit RunGameLayer_songGame(const std::string& packDir);
    void startRunGame();
    RunGameLayerDelegate_songGame* delegate = nullptr;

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
