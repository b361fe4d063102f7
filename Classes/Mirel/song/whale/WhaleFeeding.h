#pragma once
#include "Mirel/song/SongStageGame.h"

// The big whale brings four little ones, one after the other. Each eats only what has its own colour, and grows twice.
class WhaleFeeding : public SongStage {
public:
    void build() override;
    int mChcount = 0;                          // who is being fed
    std::vector<int> mChSelectNumList;         // their colours
    int feedCount = 0, growCount = 0;
    bool playEnabled = false;

private:
    static constexpr int none = -1;
    void SetObject();
    void CreateCharacter();
    void gameSchedule();
    void wrap(int holder);
    Sprite* addFood(int kind, int picture, int luck, Point at);

    // The big whale
    void dive(Point at, float scale, std::function<void()> then);
    void fetchFriend();
    void CallWhale();
    void CallWaveChange();
    void EndLoop();
    void CallReset();

    bool pick(const Touch&);
    void carry(const Touch&);
    void drop(const Touch&);
    void eat();
    void refuse();

    int colour() const { return mChSelectNumList[mChcount]; }
    Skeleton* hungry() const { return friendSkeletons[mChcount]; }
    void act(int move) { loopMove(hungry(), move); }

    std::vector<Ref<Skeleton>> friendSkeletons, friendOverlays;
    std::vector<Ref<Sprite>> holderSprites, foodSprites;   // a food's tag is the colour of who eats it
    Ref<Sprite> background, holderStrip;
    int missCount = 0;
    int mCatchFoodNum = none;                  // in the hand
    int draggedFood = none;                    // in the hand, or on its way back
    bool dragCancelled = false;
    int whaleSoundId = effects::none;
};
