#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Three dabs of toothpaste, brushing until it foams, and a cup of water to rinse.
class BrushTeethLayer : public HabitFormat {
public:
    static Ref<BrushTeethLayer> createLayer(const std::string& folder) { return make<BrushTeethLayer>(folder, InTheMorning, morningFriend()); }
    BrushTeethLayer(const std::string& folder, Form, int who);
    void open() override;

private:
    enum Step { Toothpaste = 1, Brushing, Rinsing, Finished };
    enum Mood { Ready = 1, Busy, Resting, Gleaming };   // the brushing skeleton's animations
    enum Cup { Standing, Held, AtMouth };               // each has a picture of its own
    void initEnvironment();
    void initGame();
    Ref<Sprite> ownPicture(const char* name) const;
    void update(float) override;
    void winStep(Step next);
    void touchBegan(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    bool isAtMouth(Point finger, Size drawn) const;
    void brush();
    void putBrushBack();
    void carryCup(Point to);
    void manageCupSpillingWater();
    void putCupBack();
    void showCup(Cup);
    void show(Mood);

    const int who;
    Step playStep = Toothpaste;
    int toothpasteCount = 0;
    bool isToothpasteBusy = false, isBrushHeld = false;
    Cup cup = Standing;
    float level = 0;                         // rises with brushing, and falls with the foam
    int foamBeat = 0;

    Ref<Layer> firstStage, secondStage;
    Ref<Skeleton> toothpaste, character, pouringCup;
    Ref<Sprite> foamA, foamB, toothbrush, standingCup, heldCup;
};
