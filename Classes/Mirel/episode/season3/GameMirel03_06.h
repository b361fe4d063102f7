#pragma once
#include "Mirel/episode/Episode.h"

// The wind has blown the harvest into the sky, and the child drags Dabu's plane after it. Apples fill the gauge, a golden one
// makes the plane large and fast, and a rotten one makes it dizzy.
class GameMirel03_06 : public Episode {
public:
    void gameBegin() override;
    int apples = 0;
    bool isBoosted = false, isStunned = false, isImmune = false;

private:
    enum Item { Used = -1, Apple = 10, Booster, Poison };
    void makeBg();
    void makeItem(int count);
    void makeBackCloud(float from);
    void steer(const Touch&);
    void endBeckoning();
    void fly(float dt);
    void meetItems();
    void take(Sprite* item);
    void takeApple(Sprite*);
    void takeBooster(Sprite*);
    void takePoison(Sprite*);
    void endStuck();
    void beImmune();
    void land();

    std::array<Ref<Layer>, 2> halves;          // of the land, sky and ground: they take turns
    Ref<Sprite> plane, decoration;
    Ref<Layer> clouds, items;
    Ref<ProgressBar> gauge;
    Point lastFinger;
    float distance = 0, nextDecoration = 0, nextItem = 0;
    bool isPlayEnabled = false;
    bool isSteered = false;                    // until then the plane beckons, whatever else is tapped
};
