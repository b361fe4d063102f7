#pragma once
#include "Bexa/BexaGame.h"
#include <deque>

// Five performers wait in the big top. One at a time does its trick, and a tap is its applause.
class GameCircus : public Outing {
public:
    GameCircus() { customs.music.play = "play.mp3"; }
    bool init() override { return BexaGame::init({.itemSlots = 10, .sheets = {"data_card"}}); }

private:
    void initGame() override;
    void makeBg() override;
    bool touchBegan(const Touch&) override;

    void startPauseClock();
    void loopEnded(Skeleton* performer, const TrackTime&);
    void playCall();
    void rest();
    void endWonTurn();

    int cardsWon = 0, callSoundId = effects::none;
    bool isCallPending = false;
    float pauseClock = 0;
    std::deque<int> callOrder;
    Ref<Sprite> background;
    Ref<Skeleton> called;
};
