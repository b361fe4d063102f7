#pragma once
#include "play/GameScene.h"
#include "task/Spray.h"

// Fires flare up at four windows, and an animal calls for help behind each. The child holds the hose on them until all ten are safe.
class GameFire : public GameScene {
public:
    GameFire() { customs.music.play = ""; }
    bool init() override;
    void gameBegin() override;

private:
    enum class Flame { Kindling, Burning, Blazing };   // only a blazing one has an animal behind it
    struct Spot {
        Point fireAt, windowAt;
        Ref<Skeleton> fire;
        Flame flame = Flame::Kindling;
        Ref<ScrollView> window;
        Ref<Running> sinking;
        int animal = 0, hits = 0;
        float timer = 0, delay = 0;                    // towards the next flare-up
    };

    void initGame();
    void makeBg();
    void makeHose();
    void makeFire(Spot&);
    void fireAnimation(float dt);
    void makeAnimal(Spot&);
    void removeFire(Spot&);
    bool checkFire(Point drop);
    void rescue(Spot&);
    void changeHero(bool spraying);
    void animateCrew(bool spraying);
    void makeFireSound();
    void endGame();

    std::array<Spot, 4> spots;
    std::array<int, 4> spotOrder{0, 1, 2, 3};
    std::vector<int> freeAnimals;                      // neither at a window nor rescued
    int fireCount = 0, rescuedCount = 0, voiceOffset = 0;
    Ref<Sprite> background, hero, mirelSprite, dabuSprite, nozzle;
    Ref<Spray> spray;
};
