#pragma once
#include "Mirel/song/shared/OneFingerStage.h"
#include "task/MoveBackGround.h"

// Birds, walkers and the road bring fruit, and what is tapped jumps onto the child's truck.
// A strawberry quickens the drive and any other fruit slows it; after ten strawberries the bakery's lorry comes.
class CookTruck : public OneFingerStage {
public:
    void build() override;
    int gauge = 0;                             // ten for each strawberry
    float pace = 1, spawnDelay = 0;

private:
    enum Move { Idle = 1, Drive, Glad, Oops, Leap, Ride };
    struct Spawner {
        int least, spread;                     // until the next one comes, in 1/50 s
        void (CookTruck::*spawn)(int& cycle);
        std::optional<float> due;
        float timer = 0;
        int cycle = 0;
    };

    void SetObject();
    void CreateCharacter();
    void gameSchedule();
    void sendBird(int& cycle);
    void sendRoadFruit(int& cycle);
    void sendWalker(int& cycle);
    Sprite* addFruit(int& cycle, Point at, bool isTilted, int z = 0);
    void roll(Node*);

    void touchBegan(Point) override;
    void touchEnded(Point) override;
    void landStrawberry();
    void landOtherFruit();
    void shiftGear(float factor, float livelier);
    void setPace(float);

    void callLorry();
    void arrive(Skeleton* destination);
    void park(Skeleton* destination);

    Spawner spawners[3] = {{300, 150, &CookTruck::sendBird}, {120, 120, &CookTruck::sendRoadFruit}, {150, 150, &CookTruck::sendWalker}};
    std::vector<Ref<Sprite>> itemList;         // not yet tapped; the tag is the kind
    std::array<Weak<Skeleton>, 5> walkerList;
    Ref<MoveBackGround> road;
    Ref<Skeleton> truck;
    Ref<Sprite> wrongMark;
    Ref<Running> engineSteps;
    float animTimeScale = 1;
};
