#include "task/Drill.h"
#include "base/Tell.h"
#include "task/Motions.h"

static Point headOf(const Sprite* bolt) { return bolt->position + Point(53, 55) - bolt->middle(); }

Drill::Drill(Settings given) : settings(std::move(given)) {
    hint = add(Sprite::frame(settings.hint), settings.hintAt);
    for (Point at : settings.places) {
        auto bolt = bolts.emplace_back(add(Sprite::frame(settings.bolt), at));
        bolt->run(pulseInTurn(int(bolts.size()), 1.12f));
    }
}

bool Drill::began(const Touch& touch) {
    auto away = [&](auto& bolt) { return headOf(bolt).distance(toLocal(touch.at)); };
    auto hit = std::ranges::min_element(bolts, {}, away);
    if (!hint->visible || hit == bolts.end() || away(*hit) > settings.reach) return false;
    auto bolt = *hit;
    bolts.erase(hit);
    hint->visible = false;
    add(Skeleton::create(settings.drill), bolt->position + Point(0, 2.5f), 1)->play(settings.animation, false, 1);
    bolt->run(sequence(wait(0.2f), removeSelf()));
    tell(settings.drilled, headOf(bolt));
    if (bolts.empty()) tell(settings.done);
    else hint->run(sequence(wait(settings.rest), show()));
    return true;
}
