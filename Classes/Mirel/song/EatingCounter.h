#pragma once
#include "Mirel/song/DishBelt.h"
#include "Mirel/song/SongStageGame.h"

// Four hungry friends come to the counter in turn, and each wishes for two of the dishes that pass on the belt.
class EatingCounter : public SongStage {
public:
    void begin() override;
    bool friendReady = false;
    int wishDish = 0, dishesEaten = 0, fedFriends = 0;

private:
    Ref<Sprite> makeDish(bool isFirstFill);
    void CreateCollect();
    void wishFor(int column);
    void walkIn();
    void arrive();
    void showWish();
    void hideWish();
    void gameSchedule();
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
    int starvingSoundId = effects::none, voiceSoundId = effects::none;
};
