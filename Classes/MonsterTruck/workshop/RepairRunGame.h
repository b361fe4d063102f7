#pragma once
#include "MonsterTruck/workshop/Jobs.h"
#include "play/GameScene.h"

// The frame of four games: a monster truck is scanned, mended in two stages, decorated and taken for a run. Each stage wins a card
// and fades into the next. A game is its table (the rows are in Jobs.h), and a job of its own.
class RepairRunGame : public GameScene {
public:
    void gameBegin() override;
    int _stage = 0;

protected:
    using Stages = std::array<std::vector<Ref<Job>>, 5>;
    virtual Stages stages() = 0;                      // anew for each play
    float narrationDelay = 3;                         // from the beginning of a stage change

private:
    enum { Decoration = 3, Run = 4 };
    Job* makeBg();                                    // the stage's next job
    void nextStage();
    void cardAnimationNew();

    Stages jobs;                                      // those still to come
    Ref<Layer> stageLayer;
};
