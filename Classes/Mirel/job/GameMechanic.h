#pragma once
#include "Mirel/job/Handiwork.h"
#include "play/GameScene.h"
#include "task/Turn.h"

// A tired van comes to the child's garage: it is scanned, its engine wiped and bolted, its oil filled, its tyres changed, and it is washed.
class GameMechanic : public GameScene {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    enum Step { Inspection = 1, Motor, Oil, Wheels, Wash };
    enum Pouring { Idle = 1, Lifting, Tipping, Pours, Righting, Lowering };   // as the animations are called
    void makeStep();
    void finishStep();
    Sprite* put(const std::string& frame, Point at, int z = 0) { return background->add(Sprite::frame(frame), at, z); }
    void blinkInTurn(Node* on, Point at, const std::string& first, const std::string& second);
    void holdEffect(const std::string& name, bool loop = true) { playEffectGetId(pack(name), loop); }
    Handiwork rubbingWith(Node* atRest, Node* inHand, const std::string& sound);

    void inspect();
    void showFindings();
    void wipe();
    void tightenBolts();
    void fillOil();
    void pourAs(int state);
    void stopPouring();

    // In GameMechanicOutside.cpp
    void takeTyresOff();
    void bringTyres();
    void mount(int wheel);
    void turnWheels();
    void soap();
    void tickle(bool on);
    void addBubble(Point at);
    void hose();
    bool aim(Point finger);
    void spray(bool on);
    void wash(Point drop);
    void shine();

    int step = Inspection, doneCount = 0, pickedIndex = -1;
    bool surprisePlayed = false, actionRunning = false, sprayTouched = false;
    float aimAngle = 0;
    Point rubPoint;
    Handiwork work;                                    // none while the child must wait
    Ref<Sprite> background, gauge, tray, tyreInHand, dirt, nozzle, wetness;
    std::vector<Ref<Sprite>> items, movingItems, markers;   // an item's tag: the strokes or drops that it still takes
    std::array<Turn, 2> turns;
    Ref<Skeleton> character;
};
