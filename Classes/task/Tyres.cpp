#include "task/Tyres.h"
#include "base/Tell.h"
#include "task/Motions.h"
#include "task/Rattle.h"

constexpr float pulsesWithin = 180, fitsWithin = 100;

Tyres::Tyres(Settings given) : settings(std::move(given)) {
    tyreTray = add(Sprite::frame(settings.tray));
    tyreTray->anchor = {};
    tyreTray->position.y = -tyreTray->size.height;
    for (auto& wheel : settings.wheels) {
        oldTyres.push_back(add(Sprite::frame(wheel.worn), wheel.wornAt));
        hubMarks.emplace_back(add(Sprite::frame(settings.hubMark), wheel.hub))->visible = false;
        trayTyres.emplace_back(add(Sprite::frame(settings.spare), wheel.onTray + tyreTray->position, 1))->visible = false;
        newTyres.emplace_back(add(Sprite::frame(settings.tyre), {}, 1))->visible = false;
    }
}

bool Tyres::wasLast() {
    if (++progressCount % 2) return false;
    phase.reset();
    return true;
}

bool Tyres::began(const Touch& touch) {
    if (phase == Removing) knockOff(touch);
    if (phase == Mounting) return drag.began(touch);
    return phase == Tightening && std::ranges::any_of(turns, [&](Turn& turn) { return turn.began(touch); });
}

void Tyres::moved(const Touch& touch) {
    drag.moved(touch);
    for (auto& turn : turns) turn.moved(touch);
}

void Tyres::ended(const Touch& touch) {
    drag.ended(touch);
    for (auto& turn : turns) turn.ended(touch);
}

void Tyres::knockOff(const Touch& touch) {
    auto hit = std::ranges::find_if(oldTyres, [&](auto& tyre) { return tyre->box().has(toLocal(touch.at)); });
    if (hit == oldTyres.end()) return;
    (*hit)->run(sequence(shake({10, 0}, 0.03f, 3), moveBy(0.7f, {0, -500}), removeSelf()));
    tell(settings.removed, (*hit)->position);
    oldTyres.erase(hit);
    if (wasLast()) after(2, [this] { raiseTray(); });
}

void Tyres::raiseTray() {
    tell(settings.comes, Mounting);
    auto rise = moveBy(0.5f, {0, tyreTray->size.height});
    tyreTray->run(rise);
    for (int i : {0, 1}) {
        trayTyres[i]->run(sequence(show(), rise));
        hubMarks[i]->opacity = 0;
        hubMarks[i]->run(sequence(show(), fadeIn(0.5f)));
        auto arrow = add(ProgressBar::create(sheets::find(settings.arrow)), settings.wheels[i].arrow, 1);
        arrow->flippedX = i == 1;
        arrow->midpoint = {1 - i, 0};
        arrow->rate = {1, 1};                  // upwards, too
        arrow->run(sequence(wait(0.5f), progressFromTo(0.5f, 0, 100), wait(4)).forever());
        tyreArrows.push_back(arrow);
    }
    auto picked = [this](int) {
        for (auto& arrow : std::exchange(tyreArrows, {})) arrow->remove();
        tell(settings.picked);
    };
    drag = Drag({.pulse = 1.2f, .picked = picked,
                 .hover = [this](int i, Point at) { return at.distance(settings.wheels[i].hub) <= pulsesWithin; },
                 .drop = [this](int i, Point at) { return mount(i, at); }});
    after(0.5f, [this] {
        for (int i : {0, 1}) {
            trayTyres[i]->stopActions();
            trayTyres[i]->position = settings.wheels[i].onTray;
            drag.add(trayTyres[i], newTyres[i]);
        }
        phase = Mounting;
    });
}

bool Tyres::mount(int i, Point at) {
    Point hub = settings.wheels[i].hub;
    if (at.distance(hub) >= fitsWithin) return false;
    hubMarks[i]->visible = false;
    newTyres[i]->position = hub;
    newTyres[i]->z--;
    newTyres[i]->run(rattle(hub));
    tell(settings.mounted, hub);
    if (!wasLast()) return true;
    tyreTray->run(sequence(fadeOut(0.5f), removeSelf()));
    after(1, [this] { tell(settings.comes, Tightening); });
    after(1.5f, [this] { offerTurns(); });
    return true;
}

void Tyres::offerTurns() {
    for (int i : {0, 1}) {
        auto hint = add(Sprite::frame(settings.turnHint), settings.wheels[i].turnHint, 1);
        turns[i] = Turn(newTyres[i], {.way = Turn::Anticlockwise, .done = [=, this] {
            hint->visible = false;
            tell(settings.tightened, settings.wheels[i].gleam);
            if (wasLast()) tell(settings.done);
        }});
    }
    after(0.5f, [this] { phase = Tightening; });
}
