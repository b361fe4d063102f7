#include "task/Drill.h"
#include "base/Tell.h"
#include "task/Motions.h"
#include "task/Nearest.h"

static Point headOf(const Sprite* bolt) { return bolt->position + Point(53, 55) - bolt->middle(); }

Drill::Drill(Settings given) : settings(std::move(given)) {
    hint = add(Sprite::frame(settings.hint), settings.hintAt, 1);
    for (Point at : settings.places) {
        auto bolt = bolts.emplace_back(add(Sprite::frame(settings.bolt), at));
        bolt->run(pulseInTurn(int(bolts.size()), 1.12f));
    }
}

bool Drill::began(const Touch& touch) {
    Point at = toLocal(touch.at);
    if (!hint->visible) {                             // the drill is still at another one
        if (auto bolt = boltAt(at)) bolt->run(sequence(rotateBy(0.06f, 14), rotateBy(0.12f, -28), rotateBy(0.06f, 14)));
        return false;
    }
    if (work(at)) return true;
    isCarried = hint->box().has(at);
    if (isCarried) hint->stopActions();
    return isCarried;
}

void Drill::moved(const Touch& touch) {
    if (!isCarried) return;
    hint->position = toLocal(touch.at);
    isCarried = !work(hint->position);
}

void Drill::ended(const Touch&) {
    if (std::exchange(isCarried, false)) hint->run(moveTo(0.2f, settings.hintAt));
}

Ref<Sprite> Drill::boltAt(Point at) const {
    auto hit = nearest(bolts, [&](auto& bolt) { return within(settings.reach, headOf(bolt), at); });
    return hit == bolts.end() ? nullptr : *hit;
}

bool Drill::work(Point at) {
    auto bolt = boltAt(at);
    if (!bolt) return false;
    std::erase(bolts, bolt);
    hint->visible = false;
    hint->position = settings.hintAt;
    add(Skeleton::create(settings.drill), bolt->position + Point(0, 2.5f), 1)->play(settings.animation, false, 1);
    bolt->run(sequence(wait(0.2f), removeSelf()));
    tell(settings.drilled, headOf(bolt));
    if (bolts.empty()) tell(settings.done);
    else hint->run(sequence(wait(settings.rest), show()));
    return true;
}
