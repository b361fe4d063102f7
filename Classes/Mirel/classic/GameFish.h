#pragma once
#include "Mirel/classic/ClassicGame.h"
#include "Mirel/classic/Deck.h"
#include "common/LayerLine.h"

// The child, Mirel and Dabu fish from a whale's back. What bites darts about, and must be tapped until the gauge is full.
class GameFish : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    void gameSchedule(float dt);
    void makeWave();
    void cast(float bobSeconds);
    void bite();
    void nextPosition();
    bool tug(Point finger);
    void land();
    void escape();
    void letGo();

    void setGauge(float);
    void steadyWhale();
    void seatFriends();
    void showFriends(int mood);
    void setFace();
    void calmFriends();

    Ref<Sprite> whaleSprite, mirelSprite, dabuSprite, floatSprite;
    Ref<LayerLine> fishLine;
    float gauge = 0;                              // 0 to 10
    bool isBiting = false;
    bool isCatching = false;                      // a catch or an escape is being shown
    float biteTimer = 0, biteSoundTimer = 0;

    Deck cardDeck{15, cardsToWin};
    std::vector<int> gameCards;
    int cardsGiven = 0;
};
