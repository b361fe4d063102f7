#pragma once
#include "play/GameScene.h"
#include "play/Stage.h"

// A game that is a row of stages. Each wins what its row says, and fades away over the next one, which then opens:
//
//     std::vector<StagedGame::Row> GameSummer::stages() {
//         return {
//             {make<Bubbles>(), Sparkle},
//             {make<Balloons>(), Sparkle | Card, "fair.mp3"},
//         };
//     }
class StagedGame : public GameScene {
public:
    void gameBegin() override;
    int stageIndex = 0;

protected:
    enum Reward { Nothing = 0, Sparkle = 1, Card = 2 };
    struct Row {
        Ref<Stage> stage;
        int reward = Nothing;                         // at its end
        std::string music = {};                       // of the pack, from when it has half come into view; without one, the last plays on
        std::function<Ref<Stage>()> make = {};        // instead of `stage`: makes it when its turn comes
    };
    virtual std::vector<Row> stages() = 0;            // anew for each play
    virtual void comes(Stage&) {}                     // any but the first begins to come into view
    virtual void opens(Stage& next) { next.open(); }  // it is all there
    virtual void winCard(int /*number*/) {}           // from 1

    // For a game that begins, or goes from stage to stage, in a way of its own
    Stage& firstStage();                              // builds it; the caller opens it
    virtual void endFormat() { cardAnimationNew(); }  // a stage is over: its reward, and after a moment `nextStage`
    void nextStage();                                 // or the ending
    virtual void change(Stage& from, Stage& to);      // both are built: removes the one, and opens the other
    bool isLast() const { return stageIndex + 1 == int(rows.size()); }

private:
    Stage& makeBg();
    void cardAnimationNew();

    std::vector<Row> rows;
    int cardsWon = 0;
};
