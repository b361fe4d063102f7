#pragma once
#include "Mirel/episode/Episode.h"

// Fennic skates along the promenade, and a tap makes him jump. He slips on banana peels and crashes into what stands in his way,
// unless a star has put him in a fever. The longer all goes well, the fancier are his jumps.
class GameMirel04_06 : public Episode {
public:
    void gameBegin() override;
    int combo = 0;                             // jumps since the last mishap, but for those of a fever
    bool isPlayEnabled = false, isFever = false;
    enum Move { Skating, Jumping, Sliding, Crashed } move = Skating;

private:
    enum Kind { Banana, Block, Star };
    struct Obstacle {
        Kind kind;
        Ref<Sprite> thing, shadow;
    };
    struct Stretch {
        Ref<Sprite> picture;
        Ref<Layer> layer;
        std::vector<Obstacle> obstacles;
        void standAt(float x) { picture->position.x = layer->position.x = x; }
    };
    void makeBg();
    void makeItems(Stretch&);
    void roll(float dt);
    void wrap(Stretch& passed, Stretch& onScreen);
    void meetObstacles(Stretch&);
    float hit(const Obstacle&, Point at);
    Sprite* addCopy(const Obstacle&, Point at, int z);
    void startFever(const Obstacle&, Point at);
    void kick(const Obstacle&, Point at);
    void finishGame(Stretch& onScreen);

    // Fennic's moves
    void standUp();
    void stumble(Move);
    Action backToSkating();
    void skate();
    void jump();
    void slide();
    void crash();
    void hop();

    std::array<Stretch, 2> stretches;
    Ref<Sprite> skater, shadow, gaugeIcon;
    Ref<Particles> stars;
    int wraps = 0;
};
