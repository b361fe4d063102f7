#pragma once
#include "run/RunStageBase.h"

// A chase. The enemy ahead throws coins and items up out of the road, and every coin brings it a little nearer.
// Three segments after the hundredth, a jail stands in its way.
class RunGameLayer2 : public RunStageBase {
public:
    RunGameLayer2();
    void build() override;
    void open() override;
    int coinCount = 0;

private:
    void makeGround(Node* segment) override;
    void tileLaid(float left, float width, int number) override;
    void segmentSwapped() override;
    void travel(float dt, float step) override;
    void jumped(Point finger) override;
    void worldStepped() override;

    struct Item { Ref<Node> node, look; bool isOil, isRevealed = false, isTaken = false; };
    void makeTrucks();
    void makeGauge();
    float roadHeight();
    void driveOn();
    void makeItem();
    void passItems(float step);
    void getItem(Item&);
    void endBomb(bool second);
    void passCoins(float dt, float step);
    void takeCoin(Sprite*, bool byMagnet, float dt);
    void beginChase();
    void showCount();
    void layJail(Node* segment);
    void driveToJail();
    void finishGame();

    int carVariant = 0, groundsAfterFull = 0;
    Ref<Skeleton> enemyCar;
    b2Body* enemyBody = nullptr;
    Ref<Sprite> gauge, jailBars;
    Ref<Label> countLabel;
    std::vector<Item> items;
    std::vector<int> itemOrder;
    std::vector<Ref<Sprite>> coins;
    float boostTime = -1;
    bool revealReady = false;
};
