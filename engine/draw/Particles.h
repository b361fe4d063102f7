#pragma once
#include "draw/Sprite.h"

// Many small pictures that fly: snow, smoke, fireworks. Take a preset and change what differs:
//
//     auto splash = sea->add(Particles::sun(), drop->position);
//     splash->startLook = {{0, 130, 255, 25}};
//     splash->run(sequence(wait(0.2f), removeSelf()));
class Particles : public Node {
public:
    static constexpr float allAtOnce = -1, forever = -1, asAtStart = -1;
    struct Spread { float mean = 0, vary = 0; };                             // mean - vary to mean + vary
    struct Look { Color mean; int varyR = 0, varyG = 0, varyB = 0, varyA = 0; };

    static Ref<Particles> create(int count, Ref<Frame> picture = nullptr);  // a soft dot when not given
    static Ref<Particles> snow(int count = 700);
    static Ref<Particles> smoke(int count = 200);
    static Ref<Particles> sun(int count = 350);
    static Ref<Particles> flower(int count = 250);
    static Ref<Particles> fireworks(int count = 1500);

    int count = 100;                       // no more than these at a time
    float rate = 10;                       // new ones a second, or allAtOnce
    float duration = forever;              // how long new ones come
    Spread life{1}, startSize{20}, endSize{asAtStart}, startSpin, endSpin;
    Look startLook, endLook{{255, 255, 255, 0}};
    Point emitter, emitterVary;            // where they begin, around this node
    bool free = true;                      // once flying, they don't follow the node
    bool removeWhenDone = false;
    Blend blend = Blend::Over;
    Ref<Frame> picture;

    enum class Mode { Gravity, Radius } mode = Mode::Gravity;
    Spread angle{90};                      // where they set out to: 0 is right, 90 up
    Spread speed;                          // Gravity: they fly
    Point gravity;
    Spread radialPull, sidePull;           // radial acceleration, outwards, and tangential
    Spread startRadius, endRadius, turnPerSecond;  // Radius: they circle

    void restart();                        // from none
    void stopEmitting();
    int alive() const { return int(flying.size()); }
    void advance(float dt) override;
    void draw(Painter&, const Affine&, Color) override;

private:
    struct Mote {
        float left, size, growth, spin, spinRate;
        Point at, velocity, home;          // from the emitter; home: where that was in the world
        float radial, side, radius, radiusRate, angle, turnRate;
        float look[4], change[4];
    };
    Mote spawn() const;
    bool move(Mote&, float dt) const;      // false once its life is over
    std::vector<Mote> flying;
    float elapsed = 0, owed = 0;
    bool emitting = true;
};
