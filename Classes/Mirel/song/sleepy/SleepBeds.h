#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Seven friends pop out of seven beds, and now and then a bomb does. A tap sends one that is awake to sleep.
class SleepBeds : public OneFingerStage {
public:
    void build() override;

    int successes = 0;
    bool cleared = false;

private:
    enum State { Empty, Peeking, Asleep, Awake, Bomb };   // Empty: nobody that a tap could meet
    struct Sleeper {
        Ref<Skeleton> figure;
        const char *name = "", *voice = "";
        bool isOut = false, sleeps = false;
    };
    struct Bed {
        Skeleton* front = nullptr;
        Node* window = nullptr;                // what is below the bed is cut off by it
        Sleeper* guest = nullptr;
        State state = Empty;
        float figureScale = 1;
        int holdTime = 0;                      // who was tucked in stays longer, and sinks slowly
        bool isBusy = false;
    };
    struct SpawnTimer {
        float elapsed = 0, interval = 0;
    };

    void SetObject();
    void CreateCharacter();
    void gameSchedule(float dt);
    void RandMakeCharacter(int seconds);
    void putUnder(Bed&, Skeleton*);
    void raiseBomb(Bed&, float stay);
    void raiseFriend(Bed&, Sleeper&, float stay);
    void sink(Bed&, Sleeper&);
    static void pose(Sleeper&, bool asleep);
    void touchBegan(Point) override;
    void touchEnded(Point finger) override { showEffect(finger); }
    void tuckIn(Bed&);
    void disturb(Bed&);
    void clearGame();
    void fillBeds();

    std::array<Bed, 7> beds;
    std::array<Sleeper, 7> sleepers;
    std::array<SpawnTimer, 3> spawnTimers;
    Skeleton *player = nullptr, *bomb = nullptr;
    float gaugePercent = 0;
    int bugNum = 0;                            // attempts since the last bomb
};
