#pragma once
#include "Mirel/song/SongStageGame.h"

// The big whale brings four little ones, one after the other. Each eats only what has its own colour, and grows twice.
class WhaleFeeding : public SongStage {
public:
    void build() override;
    void open() override {}                    // no little one is there yet
    int mChcount = 0;                          // who is being fed
    std::vector<int> mChSelectNumList;         // their colours
    int feedCount = 0, growCount = 0;

private:
    struct Holder {
        Ref<Sprite> ring, food;                // a food's tag is the colour of who eats it
        bool isAway = false;                   // the food is in the hand, or on its way back
    };
    void SetObject();
    void CreateCharacter();
    void gameSchedule();
    void wrap(Holder&);
    Sprite* addFood(int kind, int picture, int luck, Point at);

    // The big whale
    void dive(Point at, float scale, std::function<void()> then);
    void fetchFriend();
    void CallWhale();
    void CallWaveChange();
    void EndLoop();
    void CallReset();

    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    void eat();
    void refuse();

    int colour() const { return mChSelectNumList[mChcount]; }
    Skeleton* hungry() const { return friendSkeletons[mChcount]; }
    void act(int move) { loopMove(hungry(), move); }

    std::vector<Ref<Skeleton>> friendSkeletons, friendOverlays;
    std::array<Holder, 10> holders;
    Holder* held = nullptr;                    // whose food the child has in its hand
    Ref<Sprite> background, holderStrip;
    int missCount = 0;
    int whaleSoundId = effects::none;
};
