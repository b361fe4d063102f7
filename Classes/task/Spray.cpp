#include "task/Spray.h"
#include "base/Random.h"
#include "base/Tell.h"
#include "draw/Particles.h"

constexpr float volleyEvery = 0.1f;

float Spray::angle() const { return -degrees(std::atan2(aim.y - settings.pivot.y, aim.x - settings.pivot.x)); }

bool Spray::reaches(Point at) const { return at.x > std::max(settings.leftEdge, settings.pivot.x); }

bool Spray::began(const Touch& touch) {
    if (!parent() || !reaches(parent()->toLocal(touch.at))) return false;
    moved(touch);
    return true;
}

void Spray::moved(const Touch& touch) {
    if (!parent()) return;
    aim = parent()->toLocal(touch.at);
    turn(reaches(aim));
    if (isOn) tell(settings.aimed, angle());
}

void Spray::turn(bool on) {
    if (std::exchange(isOn, on) == on) return;
    if (!on) stopEveryStep();
    else everyStep([this](float dt) {
        if ((sinceVolley += dt) < volleyEvery - Running::ahead) return;   // it runs on between touches, so quick taps add up
        sinceVolley = 0;
        for (int i = 0; i < settings.drops; i++) shoot();
    });
    tell(settings.switched, on);
}

void Spray::shoot() {
    auto drop = parent()->add(settings.makeDrop(angle()));
    drop->z = settings.dropZ;
    float way = drop->position.distance(aim);
    auto astray = [&] {
        float by = way * settings.scatter * dice(10) / 10;
        return coin() ? -by : by;
    };
    Point target = aim + Point{astray(), astray()};
    drop->run(sequence(moveTo(way / settings.speed, target), whileHere([this, drop] { land(drop); }), removeSelf()));
}

void Spray::land(Node* drop) {
    bool isHit = settings.hits && settings.hits(drop->position);
    if (!drop->parent()) return;
    auto splash = drop->parent()->add(isHit ? Particles::smoke() : Particles::sun(), drop->position, settings.splashZ);
    if (!isHit) splash->startLook.mean = {0, 130, 255, 26};
    splash->scale = 0.6f;
    splash->run(sequence(wait(0.2f), removeSelf()));
}

void flyLeft(Node* drop, float points) {
    Point step{-points, points * std::tan(radians(drop->rotation - 90)) - 0.2f};
    drop->rotation = 90 - degrees(std::atan2(-step.y, -step.x));
    drop->position += step;
}
