#pragma once
#include "Mirel/song/shared/OneFingerStage.h"
#include "task/MoveBackGround.h"

// A dreamer is steered through the night and catches stars, which make its cloud shine. A big star draws all others to it
// for a while. The moon comes at its own time, however many were caught.
class BedtimeFlight : public OneFingerStage {
public:
    explicit BedtimeFlight(int friendIndex) : friendIndex(friendIndex) {}
    void build() override;
    void open() override { blockFor(3.5f); }
    Ref<Skeleton> character, moon;
    int starsEaten = 0, glowLevel = 0;
    bool isMagnet = false;

private:
    enum Move { Fly = 1, Catch, Magnet, Land };
    struct Star {
        enum State { Plain, Big, Marked, Pulled, Caught } state;
        Ref<Sprite> sprite;
    };

    void SetObject();
    void CreateCharacter();
    void startGame();
    void sendStar();
    void sendScenery(const char* kind, Point from, float toX, float seconds, int z = 0);
    void touchMoved(Point) override;
    void touchEnded(Point) override { lastTouch.reset(); }

    void gameSchedule();
    void attract(Star&);
    void pull(Sprite* star, int attempt);
    void touch(Star&);
    void startMagnet();
    void endMagnet();
    void updateGlow();

    void bringMoon();
    void stopFlight();
    void land();

    const int friendIndex;
    std::vector<Star> starList;
    std::vector<Weak<Node>> scenery;
    Ref<MoveBackGround> sky;
    Ref<Skeleton> glow;
    Ref<Sprite> progressIcon;
    std::optional<Point> lastTouch;
    int starsSpawned = 0;
    bool isCatching = false;
};
