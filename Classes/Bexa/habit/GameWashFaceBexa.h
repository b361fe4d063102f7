#pragma once
#include "Bexa/BexaGame.h"
#include "task/Washing.h"

// Kelpo or Wemi has a muddy face. The child wets it, soaps it, rinses it and rubs it dry.
class GameWashFaceBexa : public DailyHabit {
public:
    bool init() override { return BexaGame::init({.itemSlots = 4}); }

private:
    enum Step { Wetting, Soaping, Rinsing, Drying };
    void initGame() override;
    void makeBg() override;
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override;
    bool isWaterStep() const { return washStep == Wetting || washStep == Rinsing; }
    void setWashing(bool on);
    bool aimWater(Point finger);       // false: no water goes there
    void makeWater();
    void moveDrops();
    bool wetWith(Node* drop);          // false: it hasn't reached the face
    void rinseWith(Node* drop);
    void soapAt(Point);
    void dryAt(Point);
    void layOutSpots();
    void stepDone();
    void beginStep(Step);
    int number() const { return 2 - variant; }   // in the names of files
    const char* who() const { return variant ? "kelpo" : "wemi"; }

    Step washStep = Wetting;
    int wetness = 0, rubs = 0;
    int soundId = effects::none;       // of the water, the soap or the towel
    bool isWashing = false, firstWaterVoice = true;
    float waterAngle = 0;
    Ref<Sprite> background, tap, wetOverlay;
    Ref<Skeleton> character;
    WashTool soap, towel;
    struct Drop { Ref<Sprite> picture; bool isSpent = false; };
    std::vector<Drop> drops;
    struct Spot {
        Ref<Sprite> picture;
        enum { Clear, Foamed, Thinned } state = Clear;
    };
    std::vector<Spot> spots;           // for the soap
};
