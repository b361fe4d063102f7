#pragma once
#include "Mirel/song/shared/DishBelt.h"
#include "Mirel/song/shared/OneFingerStage.h"

// Four hungry friends come to the counter in turn, and each wishes for two of the dishes that pass on the belt.
class EatingCounter : public OneFingerStage {
public:
    void build() override;
    void open() override {}                    // nobody is there yet
    bool friendReady() const { return touchOn; }
    int wishDish = 0, dishesEaten = 0, fedFriends = 0;
    int starvingSoundId = effects::none;

private:
    void SetObject();
    void CreateCharacter();
    void RandMakeFood();
    Ref<Sprite> makeDish(bool isFirstFill);
    void CreateCollect();
    void wishFor(int column);
    void walkIn();
    void arrive();
    void showWish();
    void hideWish();
    void touchBegan(Point at) override { belt->pick(at); }
    void touchMoved(Point at) override { belt->carry(at); }
    void touchEnded(Point) override;
    void gameSchedule();
    void serve(Sprite* dish);
    void answer(const char* voice, int move);
    void eatFirst();
    void eatSecond();
    void CompleteAction();
    void starve();
    Skeleton* guest() const { return friends[currentFriend]; }

    DishBelt* belt = nullptr;
    std::array<Skeleton*, 4> friends{};
    std::array<bool, 4> friendUsed{};
    int currentFriend = 0, wishChoice = 0, dishesSinceWanted = 0;
    Sprite *wishBubble = nullptr, *wishPicture = nullptr;
    int voiceSoundId = effects::none;
};
