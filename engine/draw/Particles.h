#pragma once
#include "draw/Sprite.h"

// Many small pictures that fly: snow, smoke, fireworks. Take a preset and change what differs.
class Particles : public Node {
public:
    static constexpr float allAtOnce = -1;
    struct Spread { float mean = 0, vary = 0; };
    struct Look { Color mean; int varyR = 0, varyG = 0, varyB = 0, varyA = 0; };

    static Ref<Particles> create(int count, Ref<Frame> picture = nullptr);  // a soft dot when not given
    static Ref<Particles> snow(int count = 700), smoke(int count = 200), sun(int count = 350), flower(int count = 250),
        fireworks(int count = 1500), fire(int count = 250), explosion(int count = 700), rain(int count = 1000);

    int count = 100;
    float rate = 10;                       // a second, or allAtOnce
    float duration = -1;                   // how long new ones come; -1 for ever
    Spread life{1}, angle{90}, speed, startSize{20}, endSize{-1}, startSpin, endSpin;  // endSize -1: as at the start
    Look startLook, endLook;
    Point emitter, emitterVary;            // where they begin, around this node
    bool free = true;                      // once flying, they don't follow the node
    bool removeWhenDone = false;
    Blend blend = Blend::Over;
    Ref<Frame> picture;

    enum class Mode { Gravity, Radius } mode = Mode::Gravity;
    Point gravity;
    Spread radialPull, sidePull;           // Gravity: away from the emitter, and across
    Spread startRadius, endRadius, turnPerSecond;  // Radius: they circle around the emitter

    void restart();
    void stopEmitting();
    int alive() const { return int(flying.size()); }
    void advance(float dt) override;
    void draw(Painter&, const Affine&, Color) override;

private:
    struct Mote { Point at, from, velocity; float left, size, growth, spin, spinRate, radial, side, radius, radiusRate, angle, angleRate; float color[4], change[4]; };
    std::vector<Mote> flying;
    float elapsed = 0, owed = 0;
    bool emitting = true;
    void spawn();
};
