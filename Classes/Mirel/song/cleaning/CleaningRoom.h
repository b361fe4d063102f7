#pragma once
#include "Mirel/song/shared/OneFingerStage.h"
#include "Mirel/song/shared/SketchLayer_songGame.h"

// Behind a door sits a heap of dust with eyes. The child picks the toys off it, goes over it with the cleaner and the mop,
// and wipes the last cloud away: it was a friend all along.
class CleaningRoom : public OneFingerStage {
public:
    void build() override { setHall(); }

    enum Step { AtTheDoor, PuttingAway, Cleaner, Mop, Wiping };
    Step step = AtTheDoor;
    static constexpr int spotCount = 8;
    std::array<int, spotCount> dust{};         // of each spot, in hundredths
    Point spotPoint(int spot) const;

private:
    void setHall();
    void openDoor();
    void SetObject();
    void CreateCharacter();
    void update();
    void nextStep();

    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;

    void pickUp(Point finger);
    void moveHand(Point finger);
    void putAway(Point finger);

    void dustCleaning();
    void clean(int spot);
    void showWork(bool isAtWork);
    void setAnimation();

    void raiseCloud();
    static std::vector<Point> createCheckNode();

    struct Tool {
        Ref<Skeleton> figure, effect;
    };
    Tool& tool() { return tools[step - Cleaner]; }
    bool isDusting() const { return step == Cleaner || step == Mop; }

    Ref<Sprite> room, stepPicture, held;
    std::array<Ref<Skeleton>, 2> creatures;
    Ref<Skeleton> heap, hand;
    std::array<Ref<Sprite>, 8> things;         // those that are still on the heap
    std::array<Tool, 2> tools;
    int heapMove = 0, variant = 0;
    int toolSoundId = effects::none;
};
