#pragma once
#include "Mirel/thinking/AnswerBar.h"
#include "Mirel/thinking/ThinkingGame.h"

// A friend stands behind a lit blind, and the child tells by the shadow who it is. Each of six friends hides once.
class GameShadow : public ThinkingGame {
public:
    bool init() override;

private:
    void initGame() override;
    void makeBg() override;
    void hangBlind(Node* background, char variant);
    void offerFriends();
    void bottomCallBack(MenuItem* answer, bool isRight);
    void reveal();
    void nextStage();
    void speak(const char* how);

    std::array<std::string, 6> order;
    Ref<Skeleton> kid, hidden;
    Ref<Sprite> blind, curtain;        // the shadow shows only within the curtain, which goes with the blind
    Ref<AnswerBar> bar;
};
