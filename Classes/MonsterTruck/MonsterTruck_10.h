#pragma once
#include "play/GameScene.h"
#include "task/RoadAhead.h"

// The child drives through the monsters' valley. Six of them come down the road, and each is tickled until it whirls away;
// one that reaches the bus stops it, and waits.
class MonsterTruck_10 : public GameScene {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    void makeBg();
    void makeMonsters();

    // The drive
    void startRoad();
    void stopRoad();
    void driveOn();
    void update(float dt);
    void makeCharacter();
    void crash();

    // The cab
    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void touchEnded();
    void playWithToys(Point);
    void shiftGear();

    // The monsters
    void sendMonster();
    void tickle();
    void winCard();
    void whirlAway();
    Skeleton* monster() const { return monsters[monsterIdx]; }

    int busIdx = 0;
    Ref<Layer> gameLayer;
    Ref<Sprite> road, warning, crack, stick, handle;
    Ref<Skeleton> tv, redLight, cabinA, cabinB, cabinC;   // the last three: speedometer, row of lamps, turn signals
    RoadAhead ahead;
    Node* held = nullptr;                                 // the stick or the handle
    int effectSoundId = effects::none;

    std::vector<Ref<Skeleton>> monsters;                  // in the order in which they come; the tag is the number of the card
    int monsterIdx = 0, monsterGauge = 100, completeCnt = 0;
    float monsterTimer = 0, tickTimer = 0;
    bool isStarted = false, isTouchEnable = false, isFast = false;
    bool isMonsterComing = false, isCrashed = false;
    bool isKeepDriving = false;                           // the monster was beaten on the way, and the road never stood
};
