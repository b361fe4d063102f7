#pragma once
#include "Bexa/Town.h"

// A race in two heats. The child chooses one of four trucks, and drives it with taps against the other three. Whoever arrives has won.
class MonsterTruck_3 : public GameScene {
public:
    MonsterTruck_3() { customs = truckCustoms(); }
    bool init() override;
    void gameBegin() override;

private:
    bool touchBegan(const Touch&);
    void touchEnded(const Touch&);

    void openChoice();
    int racerAt(Point finger) const;
    void swellUnder(Point finger);
    void choose(int index);

    void openRace();
    void makeProgressBar();
    void CreateCharacter();
    void accelerate(Point finger);
    void slowDown();
    void gameSchedule(float dt);
    void moveRival(int rival);
    void movePlayer();
    void crossLine();
    void celebrate();
    void endHeat();
    void shout(int character);
    Skeleton* player() const { return racers[0]; }

    enum class Phase { Choosing, Racing };
    int heat = 1;
    Phase phase = Phase::Choosing;
    int pickIndex = 0;
    Ref<Sprite> choiceBackground;
    Ref<Node> track, frontNode;
    std::vector<Ref<Sprite>> signs;
    std::vector<Ref<Skeleton>> racers;                // the four to choose from; in the race the child's truck, and then its rivals
    std::vector<Ref<Sprite>> icons;                   // in the same order; the tag tells the character
    std::array<bool, 3> rivalFinished{};
    bool raceRunning = false, raceOver = false, isDriving = false, halfwayCheered = false, touchBusy = false;
    float speed = 0, cheerTimer = 0;
    int moveSoundId = effects::none, jumpSoundId = effects::none;
};
