#include "Bexa/repair/TyreStage.h"
#include "task/Motions.h"
#include "task/Rattle.h"

constexpr float pulsesWithin = 180, fitsWithin = 100;

void TyreStage::build() {
    addPatient(add(backdrop(plan.back)));
    tyreTray = add(backdrop(plan.tray));
    tyreTray->position.y = -tyreTray->size.height;
    for (auto& wheel : plan.wheels) {
        oldTyres.emplace_back(add(Sprite::frame(wheel.worn), wheel.wornAt))->run(pulseInTurn(int(oldTyres.size()), 1.1f));
        hubMarks.emplace_back(add(Sprite::frame(plan.hubMark), wheel.hub))->visible = false;
        trayTyres.emplace_back(add(Sprite::frame(plan.spare), wheel.onTray + tyreTray->position, 1))->visible = false;
        newTyres.emplace_back(add(Sprite::frame(plan.tyre), {}, 1))->visible = false;
    }
}

bool TyreStage::wasLast() {
    if (++progressCount % 2) return false;
    touchOn = false;
    return true;
}

bool TyreStage::began(const Touch& touch) {
    if (phase == Mounting) return drag.began(touch);
    if (phase == Tightening) return std::ranges::any_of(turns, [&](Turn& turn) { return turn.began(touch); });
    knockOff(touch);
    return false;
}

void TyreStage::moved(const Touch& touch) {
    drag.moved(touch);
    for (auto& turn : turns) turn.moved(touch);
}

void TyreStage::ended(const Touch& touch) {
    drag.ended(touch);
    for (auto& turn : turns) turn.ended(touch);
}

void TyreStage::knockOff(const Touch& touch) {
    auto hit = met(oldTyres, touch.at);
    if (hit == oldTyres.end()) return;
    (*hit)->run(sequence(shake({10, 0}, 0.03f, 3), moveBy(0.7f, {0, -500}), removeSelf()));
    burst((*hit)->position, 100, 10);
    playPack("snd_tire1.mp3");
    react("wince");
    oldTyres.erase(hit);
    if (wasLast()) after(2, [this] { raiseTray(); });
}

void TyreStage::raiseTray() {
    phase = Mounting;
    narrate(1);
    auto rise = moveBy(0.5f, {0, tyreTray->size.height});
    tyreTray->run(rise);
    for (int i : {0, 1}) {
        trayTyres[i]->run(sequence(show(), rise));
        hubMarks[i]->opacity = 0;
        hubMarks[i]->run(sequence(show(), fadeIn(0.5f)));
        auto arrow = add(ProgressBar::create(sheets::find("arrow.png")), plan.wheels[i].arrow, 1);
        arrow->flippedX = i == 1;
        arrow->midpoint = {1 - i, 0};
        arrow->rate = {1, 1};                         // upwards, too
        arrow->run(sequence(wait(0.5f), progressFromTo(0.5f, 0, 100), wait(4)).forever());
        tyreArrows.push_back(arrow);
    }
    auto showWay = [this](int) { for (auto& arrow : tyreArrows) arrow->visible = drag.held() < 0; };
    drag = Drag({.pulse = 1.2f, .picked = [=, this](int i) { showWay(i); playPack("snd_tire2.mp3"); },
                 .hover = [this](int, Point at) { return bareWheel(at, pulsesWithin) >= 0; },
                 .drop = [this](int i, Point at) { return mount(i, at); }, .home = showWay});
    after(0.5f, [this] {
        for (int i : {0, 1}) {
            trayTyres[i]->stopActions();
            trayTyres[i]->position = plan.wheels[i].onTray;
            drag.add(trayTyres[i], newTyres[i]);
        }
        touchOn = true;
    });
}

// Where a tyre can still go, near there. -1: nowhere.
int TyreStage::bareWheel(Point at, float reach) const {
    for (int i : {0, 1})
        if (hubMarks[i]->visible && at.distance(plan.wheels[i].hub) <= reach) return i;
    return -1;
}

bool TyreStage::mount(int i, Point at) {
    int wheel = bareWheel(at, fitsWithin);
    if (wheel < 0) return false;
    std::swap(plan.wheels[i], plan.wheels[wheel]);    // the tyres are alike
    std::swap(hubMarks[i], hubMarks[wheel]);
    for (auto& arrow : std::exchange(tyreArrows, {})) arrow->remove();
    Point hub = plan.wheels[i].hub;
    hubMarks[i]->visible = false;
    newTyres[i]->position = hub;
    newTyres[i]->z--;
    newTyres[i]->run(rattle(hub));
    burst(hub, 100, 10);
    playPack("snd_tire3.mp3");
    react("glad");
    if (!wasLast()) return true;
    tyreTray->run(sequence(fadeOut(0.5f), removeSelf()));
    after(1, [this] { narrate(2); });
    after(1.5f, [this] { offerTurns(); });
    return true;
}

void TyreStage::offerTurns() {
    phase = Tightening;
    for (int i : {0, 1}) {
        auto hint = add(Sprite::frame(plan.turnHint), plan.wheels[i].turnHint, 1);
        hint->run(rock(-8));
        turns[i] = Turn(newTyres[i], {.way = Turn::Anticlockwise, .around = 60, .done = [=, this] {
            hint->visible = false;
            tightened(i);
        }});
    }
    after(0.5f, [this] { touchOn = true; });
}

void TyreStage::tightened(int i) {
    Point gleam = plan.wheels[i].gleam;
    auto bling = FrameAnimation::named({"3_c_5.png", "3_c_6.png"}, 0.25f, 3);
    add(Sprite::create(), gleam, 10)->run(sequence(animate(bling), removeSelf()));
    burst(gleam, 100, 10);
    if (!plan.tightSound.empty()) playThemeEffect(plan.tightSound);
    if (!wasLast()) return react("glad");
    patient->playAfresh("glad", true);
    finish(1.5f);
}
