#pragma once
#include "Mirel/song/SongStageGame.h"

// Three times a board shows a picture and leaves. Then the child finds that picture among six, and wins its card.
class RowingMemory : public SongStage {
public:
    void build() override;
    int curStage = 0;                          // the round; it rises with the right answer

private:
    bool hears(const Touch&) const override { return true; }   // any finger
    bool began(const Touch&) override { return true; }
    void ended(const Touch&) override;

    void showBoard();
    void CreateRandImg();
    void sendBoard(float seconds, float further);

    void showScene();
    void gameSchedule();
    void answer(Point tap);
    void winPicture();
    void SetNextScene();
    void EndAction();

    void NextStage();
    char round() const { return char('a' + curStage); }

    enum { Memorise, Find } roundPhase = Memorise;
    Ref<Sprite> background, board, frontOverlay;
    std::vector<Ref<Sprite>> pictures;
    int answerIndex = 0, hintTimer = 0;        // in seconds
    bool mirrored = false, boardReady = false, touchBusy = false;
};
