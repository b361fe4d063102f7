#pragma once
#include "play/GameScene.h"
#include "task/MoveBackGround.h"
#include <deque>

// The child rides past ten houses, each with a sign that shows a wish, and loads the right gift before the sign comes by.
class GameDelivery : public GameScene {
public:
    bool init() override { return GameScene::init({.itemSlots = 10}); }
    void gameBegin() override;

private:
    struct House {
        Ref<Sprite> sprite, sign;
        int resident, wish;
        bool isDelivered = false, isRefused = false;
    };

    void initGame();
    void makeBg();
    void makeHouse();
    void removeNode(Node* house);
    void onClickGift(int kind);
    void holdGift(int kind);
    void checkGift();
    void deliver(House&);
    void stall();
    void driveOn();
    void setPace(float);
    void scheduleHouses();
    void setStanding(bool);
    void changeFace(int face);
    void endGame();

    int deliveredCount = 0, heldKind = 0;          // gifts count from 1
    bool refusalLatch = false, giftsBlocked = false;
    std::deque<int> houseQueue;                    // residents still to come
    std::vector<House> housesOnRoad;               // the oldest first
    Ref<MoveBackGround> road;
    Ref<Skeleton> driver;
    Ref<Sprite> heldGift;
    Ref<Menu> giftMenu;
};
