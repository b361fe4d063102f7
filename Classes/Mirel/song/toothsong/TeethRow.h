#pragma once
#include "Mirel/song/shared/OneFingerStage.h"
#include <bitset>

// Three great teeth pass by in a row. Each has its germs tapped away, is brushed until it is white, and is rinsed.
class TeethRow : public OneFingerStage {
public:
    void build() override;

    enum Step { Spots, Brushing, Rinsing };
    Step _subStep = Spots;
    int toothIndex = 0;
    bool toothDone() const { return !touchOn; }   // it gleams, or the next one is on its way
    int bubbleSoundId = effects::none, waterSoundId = effects::none, brushSoundId = effects::none;

private:
    struct Spot { Sprite* picture; Point at; float radius; bool isTapped = false; };
    struct Bubble { Skeleton* picture; bool isHit = false; };   // by the water
    struct Tooth { Sprite* dirt = nullptr; Skeleton* face = nullptr; std::vector<Spot> spots; };
    void SetObject();
    void CreateCharacter();
    void addTooth(int index);
    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;
    void gameSchedule(float dt);
    void act(int toothMove, int friendsMove);
    void loopWhile(bool isOn, int& soundId, const char* file);

    void tapSpot(Point);
    void spotCleared();
    void hint();
    void inviteBrush(bool on);
    void brush(Point finger);
    void makeBubble(Point head, Point finger);
    void checkBrushed();
    void rinse(Point finger);
    void pop(Skeleton* bubble);
    void celebrate();
    void nextTooth();
    Tooth& tooth() { return teeth[toothIndex]; }

    Node* teethRow = nullptr;                  // all that moves on with the teeth
    std::array<Tooth, 3> teeth;
    std::array<Skeleton*, 2> friendAnimList{};
    Sprite* brushSprite = nullptr;
    Skeleton* waterJetAnim = nullptr;
    std::vector<Bubble> bubbleList;            // water is for where one was, too
    std::bitset<120> bubbleMadeFlags;
    size_t spotsCleared = 0;
    int moveCount = 0;
    float tickTimer = 0;
    bool brushOverTeeth = false, waterOverTeeth = false;
};
