#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Red light, green light. While the watcher's back is turned every tap is a step; each time he looks, he catches a friend.
class FriendRedLight : public OneFingerStage {
public:
    void build() override;

    Skeleton *watcher = nullptr, *avatar = nullptr;
    bool playStarted = false, finished = false;

private:
    void CreateCharacter();
    void startPlay();
    void gameSchedule_check();
    void warn();
    void look();
    void catchFriend(int k);
    void leadToWatcher(int k);
    void turnBack();
    void walkOn(int leastPace, int spread);
    void pickWalk();
    void touchEnded(Point) override;
    void step();
    void runHome();
    bool isWatched() const { return lookCount % 2 == 1; }

    std::array<Skeleton*, 3> friends{};
    std::vector<int> friendLetters, walksToCome;
    int lookCount = 0, catchIndex = 0;         // the friend that the next look catches
    int walkAnimNumber = 0;
    int turnBackSoundId = effects::none, walkSoundId = effects::none;
    bool tapMoving = false, walkAnimOn = false, stopAnimOn = false;
};
