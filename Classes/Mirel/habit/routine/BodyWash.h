#pragma once
#include "Mirel/habit/routine/HabitGameScene_WashType.h"

// A friend is washed: wetted by a shower, lathered, rinsed and dried. A routine puts up who that is, and says how it feels.
class BodyWash : public HabitGameScene_WashType {
protected:
    enum Step { Undressing, Wetting, Lathering, Rinsing, Drying, Finished };
    struct Rules {
        Step first = Wetting;
        const char* dropFrame;
        float dropPower;
        int dropsLandAt, dropsSpread;                    // from below, and so much higher at most
        float wetFrom, wetTo;                            // the friend, from left to right
        struct {                                         // the skeleton's animations
            int splashed, wet, soapy, rinsed, dripping, fresh;
        } moods;
    };
    BodyWash(const std::string& folder, Form form, const Rules& rules)
        : HabitGameScene_WashType(folder, form), playStep(rules.first), rules(rules) {}

    void update(float) override;
    void touchBegan(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;

    virtual std::string voice(const char* cry) const = 0;
    virtual void wet();                                  // by one more drop
    virtual void lather(Point finger) = 0;               // until `isLathered`
    virtual void feelTowel(bool isFirstRub) = 0;
    virtual void putTowelBack() { towel.putBack(); }
    void show(int mood) { character->playAfresh(std::to_string(mood), true); }
    void endStep();

    Step playStep;
    float wetness = 0;
    bool isLathered = false;
    Ref<Skeleton> character;
    Ref<Lather> body;                                    // what is washed, with its lather
    Ref<Sprite> wetOverlay;

private:
    bool isWaterStep() const { return playStep == Wetting || playStep == Rinsing; }
    bool isStepDone() const;
    void updateWaterDrops();
    void dry();

    const Rules rules;
};
