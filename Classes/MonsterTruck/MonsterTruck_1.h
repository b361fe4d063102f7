#pragma once
#include "Bexa/Town.h"

// A pushing contest against eight rivals, four by day and four by night. Quick taps on the child's truck fill the gauge;
// without them the rival pushes it empty, and waits.
class MonsterTruck_1 : public GameScene {
public:
    MonsterTruck_1() { customs = truckCustoms(); }
    bool init() override;
    void gameBegin() override;

private:
    void SetObject();
    void placeDecorations();
    void makeGauge();
    void CreateCharacter();
    void AnimationComplete();
    void StageSetting();
    void fallNight();
    void bringRival();
    void openBout();
    bool touchBegan(const Touch&);
    void SpeedDown();
    void gameSchedule(float dt);
    void pushRival();
    void pushPlayer();
    void shove(float percent, float points, bool isAtEdge);
    void winBout();
    void fadeGauge(Action);
    Skeleton* player() const { return playerTrucks[playerIndex]; }
    Skeleton* rival() const { return rivalTrucks[rivalIndex]; }

    enum class Pusher { Nobody, Player, Rival };
    Ref<Layer> backgroundLayer, gameLayer;
    std::vector<Ref<Sprite>> backgroundPanels;
    Ref<Sprite> gaugeFrame;
    Ref<ProgressBar> playerBar, rivalBar;
    std::vector<Ref<Skeleton>> playerTrucks, rivalTrucks;   // in the order in which they come; the tag tells which one it is
    int playerIndex = -1, rivalIndex = -1;
    Pusher pushState = Pusher::Nobody, truckAnimState = Pusher::Nobody;
    int pushCount = 0;                                      // the strength of the taps, 0 to 7
    float handicap = 0, cheerTimer = 0;
    bool nightDone = false, boutOver = false, touchEnabled = false, touchHeld = false;
    int moveSoundId = effects::none, stopSoundId = effects::none;
};
