#pragma once
#include "Mirel/classic/ClassicGame.h"
#include "Mirel/classic/LetterRun.h"

// The child's plane follows a finger through the sky: to the bubbles, five of a kind for a card, and around the thunderclouds.
class GameAirplane : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override { initGame(); }

    bool isWaitingStart = false;                  // it still flies its loop
    bool isStuck = false, isFever = false, isFinished = false;
    bool isRecovering = false;                    // it blinks, and no cloud can harm it

private:
    void initGame();
    void setStart();
    bool grab(const Touch&);
    void steer(const Touch&);
    void endBeckoning();

    void gameSchedule(float dt);
    void makeBackCloud(float from);
    void makeItem(int count);
    void nextCloudAnimation(Sprite* cloud);
    void makeSmog();

    void checkItems();
    void useUp(Sprite* item);
    void takePiece(Sprite*);
    void takeBooster(Sprite*);
    void meetCloud(Sprite*);

    void cruise();
    void getStuck();
    void endStuck();
    void endFever();
    void recover();
    void endReady() { isRecovering = false; }
    void finish();
    void endGame1();

    Ref<Sprite> backLeft, backRight, rainbow;
    Ref<Sprite> planeNode, planeBody;             // the finger moves the one, and the other shakes within it
    Ref<Layer> cloudLayer, itemLayer, smogLayer;
    Point touchStartPlane, touchStartPoint;
    bool isBeckoning = false;                     // it has not been steered yet
    float distance = 0, nextRainbowAt = 0, nextItemX = 0;

    std::vector<int> cardOrder;                   // the cards' numbers
    LetterRun pieces;
};
