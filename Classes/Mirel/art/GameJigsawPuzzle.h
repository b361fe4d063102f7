#pragma once
#include "Mirel/art/PuzzleGame.h"
#include "task/Jigsaw.h"

// Nine pieces go from a tray onto the board. The whole picture comes alive, and the next one follows.
class GameJigsawPuzzle : public PuzzleGame {
public:
    void directPlay() override;
    void gameBegin() override;

    Ref<Jigsaw> jigsaw;

private:
    void makeBg();
    bool pickUp(const Touch&);
    void settle(const std::optional<Jigsaw::Piece>&);
    void goOn();
    void comeAlive();
    void restartPuzzle();

    Ref<Sprite> outlines;
};
