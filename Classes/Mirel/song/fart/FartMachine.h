#pragma once
#include "Mirel/song/shared/DishBelt.h"
#include "Mirel/song/shared/OneFingerStage.h"

// Four friends fill their tummies from the food machine's belt, one after the other. A fizzing boom undoes a bite.
class FartMachine : public OneFingerStage {
public:
    void build() override;
    int fedCount = 0, turnIndex = 0;

private:
    void SetObject();
    void RandMakeFood();
    Ref<Sprite> makeItem(int number);
    Ref<Sprite> drawItem(int mostBooms);
    Ref<Sprite> comeRound(Sprite* item);
    void CreateCharacter();
    void makeGauge();
    void touchBegan(Point) override;
    void touchMoved(Point at) override { belt->carry(at); }
    void touchEnded(Point) override;
    void gameSchedule();
    void feed(Sprite* item);
    void eat();
    void swallowBoom();
    void fill(int by);
    void becomeFull();
    void allAreFull();
    void StageUp();
    Skeleton* eater() const { return characters[turnIndex]; }

    DishBelt* belt = nullptr;
    std::vector<Skeleton*> characters;         // in their turns' order; tags tell who they are
    Ref<Node> gauge;
    float beltStep = 0.25f;
    int boomsOnBelt = 0, plateCycle = 0, wrapBoomCount = 0;
    int feedVoiceId = effects::none;
};
