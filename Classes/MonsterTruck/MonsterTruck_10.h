#pragma once
#include "Bexa/Town.h"
#include "task/RoadAhead.h"

// The child drives through the monsters' valley. Six of them come down the road, and each is tickled until it whirls away;
// one that reaches the bus stops it, and waits.
class MonsterTruck_10 : public GameScene {
public:
    MonsterTruck_10() { customs = truckCustoms(); }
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
    bool isOnMonster(Point finger) const;
    Skeleton* monster() const { return _monsters[_monsterIdx]; }

    int _busIdx = 0;
    Ref<Layer> _gameLayer;
    Ref<Sprite> road, warning, crack, _stick, _handle;
    Ref<Skeleton> _tv, _redLight, _cabinA, _cabinB, _cabinC;   // the last three: speedometer, row of lamps, turn signals
    RoadAhead ahead;
    Node* held = nullptr;                                 // the stick or the handle
    int _effectSoundId = effects::none;

    std::vector<Ref<Skeleton>> _monsters;                 // in the order in which they come; the tag is the number of the card
    int _monsterIdx = 0, _monsterGauge = 100, _completeCnt = 0;
    float _monsterTimer = 0, _tickTimer = 0;
    bool _isStarted = false, _isTouchEnable = false, _isFast = false;
    bool _isMonsterComing = false, _isCrashed = false;
    bool _isKeepDriving = false;                          // the monster was beaten on the way, and the road never stood
};
