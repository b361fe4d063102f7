#pragma once
#include "Bexa/Town.h"

// The frame of the daily habits, the work vehicles, the outings and the colours: two variants that take turns, and one finger, heard while it is its turn.
//
// A play is `initGame` (what it starts with), then `makeBg` (what is seen), and at last `endGame`.
class BexaGame : public GameScene {
public:
    void gameBegin() override;
    void showGetItemPopup(Ref<Frame>, int value) override;             // hushes the narrator
    std::string titlePicture() const override;                         // "op_2.jpg" and "ed_2.jpg" are those of variant 1, where there are any
    void decorateEnding(Sprite* picture) override;

protected:
    explicit BexaGame(const std::string& kind) { customs = townCustoms(kind); }
    using GameScene::init;
    bool init(const Needs&);
    virtual void initGame() {}
    virtual void makeBg() = 0;
    void endGame() { initEndingScene(); }

    // Only a touch's beginning waits for `touchEnabled`. Whether its moves and its end do is up to the game.
    virtual bool touchBegan(const Touch&) { return false; }
    virtual void touchMoved(const Touch&) {}
    virtual void touchEnded(const Touch&) {}
    void enableTouchAfter(float seconds);

    void narrateAfter(float seconds, int number);
    enum Side { Left, Right };
    static Ref<ProgressBar> makeBar(const std::string& frame, float percent = 0, Side growsFrom = Left);

    int variant = 0;                   // 0 or 1: by chance in the first play, and the other one in the next
    bool touchEnabled = false;
};

class VehicleJob : public BexaGame {
protected:
    VehicleJob() : BexaGame("job") {}
};

class DailyHabit : public BexaGame {
protected:
    DailyHabit() : BexaGame("habit") {}
};

class Outing : public BexaGame {
protected:
    Outing() : BexaGame("english") { customs.cardsSpeakAgain = true; }
};
