#include "Bexa/repair/gusto/GustoTest.h"
#include "task/WhileHeld.h"

namespace {
constexpr Point nozzleAt{320, H - 122};
constexpr Point firePlaces[] = {{654, H - 114}, {812, H - 142}, {576, H - 338}, {728, H - 366}, {895, H - 338}};
constexpr int dousing = 3, embers = 42;               // of a fire's opacity: what a drop takes, and when the next one puts it out
}

void GustoTest::build() {
    add(backdrop("5_bg.jpg"));
    firefighter = add(packSkeleton("5_a"), {110, H - 485});
    firefighter->play("2", true);
    for (Point at : firePlaces) fires.emplace_back(add(packSkeleton(coin() ? "5_c" : "5_b"), at))->play("1", true);
    nozzle = add(Sprite::frame("5_d_1.png"), nozzleAt, 2);
    nozzle->anchor = {9 / nozzle->size.width, 16 / nozzle->size.height};
    hose = add(Spray::create({.pivot = nozzleAt, .leftEdge = nozzleAt.x + 10, .speed = 800, .dropZ = 1,
                              .switched = [this](bool on) { turnWater(on); },
                              .aimed = [this](float degrees) { nozzle->rotation = degrees; },
                              .makeDrop = [this](float degrees) { return makeDrop(degrees); },
                              .hits = [this](Point at) { return waterCheck(at); }}));
    whileHeld(this, [this](const Touch& touch) { return touchOn && hose->began(touch); }, [this] { hose->turnOff(); });
}

void GustoTest::open() {
    touchOn = true;
    fireSoundId = playEffect(pack("snd_fire2.mp3"), true);
}

void GustoTest::turnWater(bool on) {
    on ? playWork("snd_fire1.mp3") : stopWork();
    firefighter->playAfresh(on ? "1" : "2", true);
}

// It is seen only once it has left the nozzle.
Ref<Sprite> GustoTest::makeDrop(float degrees) const {
    auto drop = packSprite("water.png");
    drop->position = nozzleAt;
    drop->rotation = degrees;
    drop->visible = false;
    drop->run(scaleTo(0.5f, {1, 2}));
    drop->run(sequence(wait(0.1f), show()));
    return drop;
}

bool GustoTest::waterCheck(Point drop) {
    auto hit = std::ranges::find_if(fires, [&](auto& fire) { return fire->position.distance(drop) <= 100; });
    if (hit == fires.end()) return false;
    auto fire = *hit;
    if (std::exchange(fire->opacity, fire->opacity - dousing) > embers) return true;
    burst(fire->position);
    fire->remove();
    fires.erase(hit);
    if (fires.empty()) {
        hose->turnOff();
        stopSound(fireSoundId);
        rejoice(firefighter, "3", 2);
        finish();
    }
    return true;
}
