#pragma once
#include "Bexa/BexaGame.h"

// An alarm clock rings on the roof of the garage. Below it four vehicles sleep on, until each is rubbed awake.
class GameWakeUp : public DailyHabit {
public:
    bool init() override { return BexaGame::init({.itemSlots = 4}); }

private:
    struct Sleeper {
        Ref<Skeleton> figure;
        Ref<Node> gauge;
        Ref<ProgressBar> timer;
        bool isAwake = false;
    };
    void initGame() override;
    void makeBg() override;
    Sleeper makeSleeper(int index);
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override;

    void pressAlarm(Point);
    void slideOverAlarm(Point);
    void ring(float swell);
    void stopAlarm();

    void chooseSleeper(const Touch&);
    void rub(const Touch&);
    void reachSleeper();
    void stirSleeper();
    void leaveSleeper();
    void wakeSleeper();
    void showCard();

    static constexpr int nobody = -1;
    enum { Silent, Ringing, Stopped } alarm = Silent;
    int wokenCount = 0;
    int current = nobody, openGauge = nobody;
    int rubbingSoundId = effects::none;
    bool isInReach = false;
    Ref<Sprite> background, arrow;
    Ref<Skeleton> alarmClock;
    std::vector<Sleeper> sleepers;
};
