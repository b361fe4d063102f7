#pragma once
#include "Bexa/BexaGame.h"
#include "task/MoveBackGround.h"
#include <deque>

// Houses pass by, each with a wish. The child loads the right one of four gifts before the van gets there.
class GameDeliveryBexa : public VehicleJob {
public:
    bool init() override { return BexaGame::init({.itemSlots = 10}); }

private:
    enum Answer { Waiting, Served, Missed };
    struct House {
        Ref<Sprite> picture, bubble;
        int number, wish;
        Answer answer = Waiting;
    };

    void initGame() override;
    void makeBg() override;
    void makeVehicle();
    void makeButtons();
    void bobGift();
    void react(const std::string& animation);
    void onClickGift(int gift);
    void load(int gift);                              // 0: none

    void startHouseTimer();
    void makeHouse();
    void removeNode(Node* house);
    void setHurry(int);

    void checkGift();
    void deliver(House&);
    void pauseAllAnimation();
    void resumeAllAnimation();

    int deliveredCount = 0, giftOnBoard = 0;
    int hurry = 0;                                    // right deliveries in a row: each makes the street faster
    bool isJudged = false, isStopped = false;
    Ref<Node> giftHolder;
    Ref<Skeleton> vehicle;
    Ref<MoveBackGround> street;
    std::array<Ref<MenuItem>, 4> buttons;
    std::deque<int> houseQueue;
    std::vector<House> houses;
};
