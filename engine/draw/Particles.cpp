/*
 * Makes, moves and draws motes that live in one vector and not as nodes. A preset only fills in
 * the public settings; `spawn` rolls a mote's values from them once, so later changes touch new
 * motes only, apart from those that `move` and `draw` read directly, such as `gravity`, `mode` and
 * `blend`. On each step `advance` moves the old motes, drops the dead and then fills the free
 * room, and `draw` places what is left.
 */
#include "draw/Particles.h"
#include "scene/Engine.h"
#include <random>

// A random generator of their own, so that games get the same numbers whatever flies.
static float between(float low, float high) {
    // Never seeded, so the sequence is the same in each run. All particle nodes draw from it in
    // turn.
    static std::minstd_rand chance;
    return low + (high - low) * (chance() - chance.min()) / float(chance.max() - chance.min());
}
static float any(Particles::Spread s) { return between(s.mean - s.vary, s.mean + s.vary); }

static Ref<Frame> softDot() {
    static auto& dot = *new Ref<Frame>;    // never dropped: OpenGL is gone when the process ends
    if (dot) return dot;
    constexpr int wide = 32;
    Image image(wide, wide, white);
    for (int i = 0; i < wide * wide; i++) {
        // Measured from the pixel's centre, as a part of the radius: 0 in the middle, 1 at the
        // rim.
        float far = Point(i % wide + 0.5f - wide / 2, i / wide + 0.5f - wide / 2).length() / (wide / 2);
        float near = std::clamp(1 - far, 0.0f, 1.0f);
        // A smooth step from rim to middle: halfway, 255 * 0.25 * 2 gives an alpha of 127.
        image.pixels[i * 4 + 3] = uint8_t(255 * near * near * (3 - 2 * near));
    }
    return dot = Frame::whole(Texture::from(image));
}

Ref<Particles> Particles::create(int count, Ref<Frame> picture) {
    auto p = make<Particles>();
    p->count = count;
    p->picture = picture;
    return p;
}

Ref<Particles> Particles::snow(int count) {
    auto p = create(count);
    Size view = engine().view;
    // With a mean life of 45 seconds, about 10 * 45 = 450 flakes are in the air once it has
    // settled, below the default count of 700.
    p->rate = 10;
    p->life = {45, 15};
    p->position = {view.width / 2, view.height + 10};
    p->emitterVary = {view.width / 2, 0};
    p->angle = {-90, 5};
    p->speed = {5, 1};
    p->gravity = {0, -1};
    p->radialPull = p->sidePull = {0, 1};
    p->startSize = {10, 5};
    return p;
}

// Grey puffs that rise and grow.
Ref<Particles> Particles::smoke(int count) {
    auto p = create(count);
    p->life = {2, 0.5f};
    // As many are born as die on average: 200 puffs that live 2 seconds need 100 a second.
    p->rate = count / p->life.mean;
    p->emitterVary = {12, 6};
    p->angle = {90, 18};
    p->speed = {65, 30};
    p->startSize = {34, 14};
    p->endSize = {110, 30};
    p->startLook = {{215, 215, 220, 70}, 25, 25, 25, 30};
    p->endLook = {{240, 240, 245, 0}};
    return p;
}

// A ball of light.
Ref<Particles> Particles::sun(int count) {
    auto p = create(count);
    p->life = {1, 0.4f};
    p->rate = count / p->life.mean;
    p->angle = {90, 360};
    p->emitterVary = {9, 9};
    p->speed = {45, 35};
    p->startSize = {44, 16};
    p->startLook = {{255, 120, 30, 80}, 0, 25, 10};
    p->endLook = {{0, 0, 0, 0}};
    p->blend = Blend::Add;
    return p;
}

// Petals of all colours that swing out and come back.
Ref<Particles> Particles::flower(int count) {
    auto p = create(count);
    p->life = {3, 0.8f};
    p->rate = count / p->life.mean;
    p->angle = {90, 360};
    p->speed = {110, 15};
    // The pull is inwards: at 110 points a second against 60, a petal turns back after about 1.8
    // of its 3 seconds.
    p->radialPull = {-60, 5};
    p->sidePull = {15, 10};
    p->startSize = {30, 10};
    p->endSize = {12, 4};
    p->startLook = {{200, 150, 190, 255}, 55, 90, 60};
    p->endLook = {{255, 255, 255, 0}};
    p->endSpin = {0, 180};
    return p;
}

// Sparks that shoot up, spread and fall.
Ref<Particles> Particles::fireworks(int count) {
    auto p = create(count);
    p->life = {3, 0.8f};
    // At a mean life of 3 seconds about 1350 sparks fly, which fits into the default 1500.
    p->rate = 450;
    p->angle = {90, 22};
    p->speed = {230, 60};
    p->gravity = {0, -110};
    p->startSize = {10, 4};
    p->endSize = {5, 2};
    p->startLook = {{190, 160, 150, 255}, 65, 95, 105};
    p->endLook = {{255, 230, 160, 0}};
    return p;
}

void Particles::restart() {
    flying.clear();
    elapsed = owed = 0;
    emitting = true;
}

void Particles::stopEmitting() { emitting = false; }

Particles::Mote Particles::spawn() const {
    Mote m;
    m.left = any(life);
    // A life can come out as zero or less when `vary` reaches `mean`. The rates are then 0 instead
    // of infinite, and the next `move` ends the mote.
    float perSecond = m.left > 0 ? 1 / m.left : 0;
    m.size = std::max(0.0f, any(startSize));
    // From 34 to 110 in 2 seconds is a growth of 38 a second. The mark `asAtStart` is tested on
    // the mean, before anything is rolled.
    m.growth = endSize.mean == asAtStart ? 0 : (std::max(0.0f, any(endSize)) - m.size) * perSecond;
    m.spin = any(startSpin);
    m.spinRate = (any(endSpin) - m.spin) * perSecond;
    m.at = {between(-emitterVary.x, emitterVary.x), between(-emitterVary.y, emitterVary.y)};
    m.angle = radians(any(angle));
    m.velocity = Point(std::cos(m.angle), std::sin(m.angle)) * any(speed);
    m.radial = any(radialPull);
    m.side = any(sidePull);
    m.radius = any(startRadius);
    m.radiusRate = (any(endRadius) - m.radius) * perSecond;
    m.turnRate = radians(any(turnPerSecond));
    auto shade = [](const Look& l, float* to) {
        const Color& c = l.mean;
        const int mean[]{c.r, c.g, c.b, c.a}, vary[]{l.varyR, l.varyG, l.varyB, l.varyA};
        for (int i = 0; i < 4; i++) to[i] = std::clamp(any({float(mean[i]), float(vary[i])}), 0.0f, 255.0f);
    };
    shade(startLook, m.look);
    shade(endLook, m.change);
    // Up to here `change` held the colour at the end; now it becomes the step per second towards
    // it.
    for (int i = 0; i < 4; i++) m.change[i] = (m.change[i] - m.look[i]) * perSecond;
    return m;
}

bool Particles::move(Mote& m, float dt) const {
    m.left -= dt;
    if (m.left <= 0) return false;
    if (mode == Mode::Gravity) {
        float far = m.at.length();
        // A mote right on the emitter has no outward direction, so neither pull acts on it.
        Point out = far > 0 ? m.at / far : Point();
        m.velocity += (gravity + out * m.radial + Point(-out.y, out.x) * m.side) * dt;
        m.at += m.velocity * dt;
    } else {
        m.radius += m.radiusRate * dt;
        m.angle += m.turnRate * dt;
    }
    m.size += m.growth * dt;
    m.spin += m.spinRate * dt;
    for (int i = 0; i < 4; i++) m.look[i] += m.change[i] * dt;
    return true;
}

void Particles::advance(float dt) {
    if (dt <= 0) return;
    // Moving and dropping come before the births, so places freed now can be filled in the same
    // step and new motes start unmoved.
    std::erase_if(flying, [&](Mote& m) { return !move(m, dt); });

    if (emitting) {
        int room = std::max(0, count - alive());
        flying.reserve(flying.size() + room);
        int fresh = room;
        if (rate != allAtOnce) {
            // The fraction is carried over: at 10 a second and steps of 0.016 each adds 0.16, so
            // the seventh reaches 1.12, makes one mote and keeps 0.12.
            owed += rate * dt;
            fresh = std::min(room, int(owed));
            // While there is no room the debt stops at 1, or a burst would follow as soon as
            // places came free.
            owed = std::min(owed - fresh, 1.0f);
        }
        // Free motes remember where the emitter was in the world at their birth; `draw` leads that
        // back into the node's space, wherever the node is by then.
        Point home = free && fresh ? toWorld(emitter) : Point();
        while (fresh-- > 0) {
            flying.push_back(spawn());
            flying.back().home = home;
        }
        elapsed += dt;
        // With `allAtOnce` the first step fills all the room and ends the emission.
        emitting = rate != allAtOnce && (duration < 0 || elapsed < duration);
    }
    if (removeWhenDone && !emitting && flying.empty()) remove();
}

void Particles::draw(Painter& painter, const Affine& world, Color look) {
    if (flying.empty()) return;
    const Frame& frame = picture ? *picture : *softDot();
    Point half = frame.size.middle();
    // Also keeps the division by the frame's width below from a zero.
    if (half.x <= 0) return;
    Affine back = free ? toWorld().inverse() : Affine();
    for (const Mote& m : flying) {
        Point at = free ? back * m.home : emitter;
        at += mode == Mode::Radius ? m.at + Point(std::cos(m.angle), std::sin(m.angle)) * m.radius : m.at;
        float scale = std::max(0.0f, m.size) / frame.size.width, turn = radians(m.spin);
        float c = std::cos(turn) * scale, s = std::sin(turn) * scale;
        // Turns and scales around the picture's middle: the last two values are chosen so that
        // `half` lands on `at`. A positive spin turns clockwise.
        Affine place{c, -s, s, c, at.x - c * half.x - s * half.y, at.y + s * half.x - c * half.y};
        Color own(int(m.look[0]), int(m.look[1]), int(m.look[2]), int(m.look[3]));
        painter.quad(frame, world * place, own * look, blend);
    }
}
