#pragma once
#include "Bexa/BexaGame.h"
#include <deque>

// Jorb or Bexa bounces up through an endless forest, steered by the two halves of the screen. Four of a letter are its card.
class GameJumpBexa : public Outing {
public:
    bool init() override;

    enum State { Rising, Falling, TakingRocket, RocketFlight, FinalFlight };
    State state = Rising;
    int lettersCollected = 0;

private:
    struct Tree {
        Ref<Sprite> sprite, item;                 // the item's tag is its letter, 1 to 26, or `rocket`
        Rect top;                                 // where one lands, in the whole forest
    };

    void initGame() override;
    void makeBg() override;
    void steer(int direction);
    void update(float dt);

    void makeBg(int page);
    Ref<Sprite> nextItem();
    void nextTreeAnimation(Sprite* tree);

    void jumpAnimation();
    void checkTree();
    void land(const Tree&);
    void pickUp(Ref<Sprite> item);
    void sweep(Ref<Sprite> item);
    void fling(Ref<Sprite> item, Action leap);
    bool earnsCard(int letter);
    void showCard(int letter);
    void moveCamera(float seconds, float height);
    float cameraHeight() const { return -gameLayer->position.y; }

    void animationEnded(const TrackTime&);
    void soar(float height);
    void finishAnimation();
    void finalFlight();
    void flyAway();

    int copiesPlaced = 0, rocketCountdown = 0, steering = 0;
    std::array<int, 27> touchCounts{};
    std::deque<int> letterList;                   // what a play leaves of it stays for the next
    std::deque<Ref<Sprite>> pages;                // from the lowest that is still there; their tags count from the ground
    std::deque<Tree> trees;
    Size characterSize;
    Ref<Layer> gameLayer;
    Ref<Skeleton> character;
    Ref<Sprite> leftArrow, rightArrow;
};
