#pragma once
#include "Mirel/habit/routine/HabitFormat.h"
#include "task/Lately.h"

// A friend is fast asleep. The child draws the curtains, opens the window, stops the alarm, pulls the blanket off, and tickles.
class WakeupLayer : public HabitFormat {
public:
    static Ref<WakeupLayer> createLayer(const std::string& folder) { return make<WakeupLayer>(folder, InTheMorning, morningFriend()); }
    WakeupLayer(const std::string& folder, Form, int who);
    void open() override;

private:
    enum Step { Airing = 1, Alarm, Uncovering, Rubbing, Finished };
    enum ClockState { Silent, Ringing, Tapped };
    enum Mood { Asleep = 1, Startled, Stirred, Tickled, Awake };   // the sleeper's animations
    struct Half {                            // of the curtains, or of the window
        float outwards;                      // -1 on the left, 1 on the right
        Ref<Sprite> closed, open, hint;
        bool isDone = false;
    };
    using Halves = std::array<Half, 2>;
    static bool areOpen(const Halves& halves) { return halves[0].isDone && halves[1].isDone; }

    void initEnvironment();
    void initGame();
    void hang(Half&, const char* closed, const char* open, Point at, float hingeHeight);
    void update(float dt) override;
    void updateColckState(float dt);
    void winStep(Step next);
    void wakeUp();
    void touchBegan(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    void drawCurtain(Half&, float fingerX);
    void openWindow(Half&);
    void stopClock();
    void pullBlanket();
    void rub();
    void laugh();
    void stir(Mood);
    std::string voice(const char* cry) const;

    const int who;
    Step playStep = Airing;
    ClockState clockState = Silent;
    float clockTapTime = 0;
    int blanketPulls = 0;
    float gaugeValue = 0.1f;
    Half* heldCurtain = nullptr;
    Point touchBeganAt;
    float curtainStartScale = 1;
    bool isRubbing = false;                  // the finger came down on the bed
    Lately isTickled;

    Ref<Layer> roomLayer;                    // taller than the screen: it rises to show the bed
    Ref<Skeleton> sleeper, clock;
    std::array<Ref<Sprite>, 5> blanket;      // from tucked in to on the floor
    Halves curtains{{{-1}, {1}}}, windows{{{-1}, {1}}};
    Ref<Sprite> lightPicture, tickleHint;
};
