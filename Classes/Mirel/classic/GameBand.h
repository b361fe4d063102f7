#pragma once
#include "Mirel/classic/ClassicGame.h"

// Six friends play, and the child dances. Now and then one of them has a solo: a tap on that one wins its instrument.
class GameBand : public ClassicGame {
public:
    GameBand() { customs.music.play = ""; }
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    void gameSchedule(float dt);
    void startSolo();
    void endSolo();
    void playAlong(int member);
    void danceOn();
    void TouchSuccessCall();
    int currentMember() const { return order[orderPosition % order.size()]; }

    std::array<Ref<Sprite>, 6> members;
    Ref<Layer> figureLayer;                       // the child: body and face
    Ref<Sprite> kid;
    std::vector<int> order;                       // of the solos, round and round
    int orderPosition = 0;
    bool waiting = true;                          // for the next solo
    int soloTime = 0, waitTime = 0;
    int cardsWon = 0;
    int soloSound = effects::none;
};
