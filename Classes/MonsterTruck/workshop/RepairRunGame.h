#pragma once
#include "Bexa/Town.h"
#include "MonsterTruck/workshop/Jobs.h"
#include "play/StagedGame.h"

// The frame of four games: a monster truck is scanned, mended in two stages, decorated and taken for a run, and each stage wins a
// card. A game is its table (the rows are in Jobs.h), and a job of its own.
class RepairRunGame : public StagedGame {
public:
    RepairRunGame() { customs = truckCustoms(); }
    int& _stage = stageIndex;

protected:
    using Stages = std::array<std::vector<Ref<Stage>>, 5>;   // one job each, or two with a moment of darkness between them
    virtual Stages jobs() = 0;                        // anew for each play
    float narrationDelay = 3;                         // from the beginning of a stage change

private:
    enum { Decoration = 3, Run = 4 };
    std::vector<Row> stages() override;
    void comes(Stage&) override;
    void opens(Stage&) override;
    void winCard(int number) override;
};
