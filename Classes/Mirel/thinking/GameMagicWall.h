#pragma once
#include "Mirel/thinking/AnswerBar.h"
#include "Mirel/thinking/ThinkingGame.h"

// A friend waits behind six magic bricks. Each asks a small sum, and bursts at the right answer. Four walls make a play.
class GameMagicWall : public ThinkingGame {
public:
    bool init() override;

    struct Question {
        int first, second;
        bool isMinus;
        int result() const { return isMinus ? first - second : first + second; }   // 1 to 10
        static Question draw();
    };

private:
    void initGame() override;
    void makeBg() override;
    void makeQuestion();
    void makeAnswer(int result);
    void bottomCallBack(MenuItem* button, int number);
    void showResult();
    void burstBrick();
    Node* starBurst(const Node* over);
    void openWall();
    void nextWall();
    void endGame() { initEndingScene(); }

    std::string letters;
    size_t brickIndex = 0;
    int answer = 0;
    Ref<Skeleton> captive;
    Ref<Sprite> cover;
    std::array<Ref<Sprite>, 6> bricks;
    Ref<AnswerBar> bar;
};
