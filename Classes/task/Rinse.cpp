#include "task/Rinse.h"
#include "base/Tell.h"

constexpr int faint = 80;   // no more than this is left of a spot when it goes

Rinse::Rinse(Settings given) : settings(std::move(given)) {
    for (auto& [frame, at] : settings.spots) spots.push_back(add(Sprite::frame(frame), at));
    sprayer = add(Skeleton::create(settings.sprayer), {}, 1);
    sprayer->visible = false;
}

bool Rinse::began(const Touch& touch) {
    if (spots.empty()) return false;
    sprayer->visible = true;
    sprayer->playAfresh("1", true);
    moved(touch);
    everyStep([this](float dt) { wash(dt); });
    tell(settings.switched, true);
    return true;
}

void Rinse::turnOff() {
    stopEveryStep();
    if (std::exchange(sprayer->visible, false)) tell(settings.switched, false);
}

void Rinse::wash(float dt) {
    float rate = settings.rate + settings.faster * (settings.spots.size() - spots.size());
    for (auto spot : spots) {
        if (spot->position.distance(sprayer->position) > settings.reach) continue;
        spot->opacity = int(spot->opacity - rate * dt);
        if (spot->opacity > faint) continue;
        std::erase(spots, spot);
        spot->remove();
        tell(settings.cleaned, spot.get());
        if (!spots.empty()) return;                   // one at a time
        turnOff();
        return tell(settings.done);
    }
}
