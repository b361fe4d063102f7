#pragma once
#include "Mirel/art/PuzzleGame.h"

// A place on the board, or a step from one to the next. Row 0 is the top one.
struct PuzzleCell {
    int row = 0, column = 0;
    bool operator==(const PuzzleCell&) const = default;
    int stepsTo(PuzzleCell other) const { return std::abs(row - other.row) + std::abs(column - other.column); }
};

// A tile: a window onto its own ninth of the picture.
struct PuzzlePiece : Clip {
    PuzzleCell home, cell;
    int shuffleMoves = 0;
    Ref<Label> number;
};

// Eight tiles are shuffled before the child's eyes, and slide back into a picture while Mirel watches the clock.
class GameSlidingPuzzle : public PuzzleGame {
public:
    void directPlay() override;
    void gameBegin() override;

    Point middleOf(PuzzleCell) const;
    std::vector<Ref<PuzzlePiece>> tiles;       // in the order of their homes
    PuzzleCell gap;
    Ref<Skeleton> character;

private:
    void initGame();
    void makeBg();
    void makeTile(PuzzleCell home);
    void sufflePiece();
    bool take(Point at);
    std::vector<PuzzlePiece*> getMovePieces(PuzzlePiece*);
    void slide(Point at);
    void letGo();
    void beckon(bool on);
    void startClock();
    void halfTime();
    void soundAlarm();
    void timeOut();
    void stopClock();
    void solved();
    void comeAlive();
    void restartPuzzle(bool isSolved);

    std::vector<PuzzlePiece*> moving;          // with the finger
    PuzzlePiece* lastShuffled = nullptr;
    PuzzleCell direction;
    Size tileSize;
    Point lastDrag;
    bool wasThere = false, isBack = false;     // the moving ones: in their next cells, and home again
    Ref<ColorLayer> board;
    Ref<Sprite> clockIcon;
    Ref<ProgressBar> timeBar;
    int alarmSoundId = effects::none;
    bool isFirstPuzzle = true;
};
