#pragma once
#include "Mirel/job/Handiwork.h"
#include "play/Stage.h"
#include "task/Turn.h"
#include "task/Washing.h"

// What the mechanic does to the van, one after the other.
class VanStage : public Stage {
protected:
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { tell(work.move, touch); }
    void ended(const Touch& touch) override { tell(work.drop, touch.at); tell(work.up); }
    Sprite* put(const std::string& frame, Point at, int z = 0) { return add(Sprite::frame(frame), at, z); }
    void blinkInTurn(Node* on, Point at, const std::string& first, const std::string& second);
    Handiwork rubbingWith(const std::string& atRest, const std::string& inHand, Point at, const std::string& sound);

    Handiwork work;                                    // none while the child must wait
    int doneCount = 0;
    std::vector<Ref<Sprite>> items;                    // to work on
    WashTool tool;                                     // a towel, or a sponge
    Point rubPoint;
};

// In MechanicInside.cpp: while its button is held, a scanner sinks over the van and shows what is inside.
class VanInspection : public VanStage {
    void build() override;
    void showFindings();
};

// The engine is wiped, and its bolts are tightened.
class VanMotor : public VanStage {
    void build() override;
    void tightenBolts();

    std::array<int, 7> strokes{};                      // on each spot
};

class VanOil : public VanStage {
    enum Pouring { Idle = 1, Lifting, Tipping, Pours, Righting, Lowering };   // as the animations are called
    void build() override;
    void pourAs(int state);
    void stopPouring();

    int pouring = Idle;
    bool isHeld = false;
    Ref<Sprite> gauge;
    Ref<Skeleton> van;
};

// In MechanicOutside.cpp: the old tyres come off, new ones are put on, and turned tight.
class VanWheels : public VanStage {
    void build() override;
    void bringTyres();
    void mount(int wheel);
    void turnWheels();

    int pickedIndex = -1;
    Ref<Sprite> tray, tyreInHand;
    std::vector<Ref<Sprite>> newTyres, markers;
    std::array<Turn, 2> turns;
};

// Soap all over the side, and water from a hose.
class VanWash : public VanStage {
    void build() override;
    void tickle(bool on);
    void addBubble(Point at);
    void hose();
    bool aim(Point finger);
    void spray(bool on);
    void rinse(Point drop);
    void shine();

    bool surprisePlayed = false, sprayTouched = false, isTickled = false, isSpraying = false;
    float aimAngle = 0;
    struct Bubble { Ref<Sprite> picture; int hits = 0; };   // by drops
    std::vector<Bubble> bubbles;
    Ref<Sprite> dirt, nozzle, wetness;
    std::vector<Ref<Sprite>> drops;
    Ref<Skeleton> van;
};
