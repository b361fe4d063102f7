#include "task/Drag.h"
#include "base/Tell.h"
#include "common/Paint.h"
#include "task/Motions.h"
#include "task/Nearest.h"

void Drag::add(Node* thing, Node* standIn) {
    auto carried = standIn ? standIn : thing;
    things.push_back({thing, carried, thing->position, carried->scale, carried->z});
    if (inHand < 0) beckon();
}

void Drag::beckon(bool on) {
    if (settings.beckons <= 0) return;
    for (auto& thing : things) {
        if (thing.taken) continue;
        auto scale = thing.lying == thing.carried ? thing.scale : Axes(1);
        thing.lying->stop(inviting);
        if (on) thing.lying->run(pulseInTurn(thing.home.x / apart, settings.beckons, 0.1f, scale), inviting);
        else thing.lying->scale = scale;
    }
}

float Drag::away(const Thing& thing, const Touch& touch) const {
    if (thing.taken || !thing.lying->parent() || !thing.lying->isShown()) return INFINITY;
    Point at = thing.lying->parent()->toLocal(touch.at);
    bool isReached = settings.reach > 0 ? thing.lying->position.distance(at) <= settings.reach : thing.lying->box().has(at);
    if (!isReached) return INFINITY;
    float behindOthers = isPaintedAt(thing.lying, touch.at) ? 0 : engine().view.width;
    return thing.lying->worldBox().middle().distance(touch.at) + behindOthers;
}

bool Drag::began(const Touch& touch) {
    if (int lost = std::exchange(inHand, -1); lost >= 0) {   // its finger lifted unheard
        flyHome(lost, things[lost], settings);
        beckon();
    }
    auto meant = nearest(things, [&](auto& thing) { return away(thing, touch); });
    if (meant == things.end()) return false;
    beckon(false);
    pick(int(meant - things.begin()));
    if (settings.jumpsToFinger) moved(touch);
    return true;
}

void Drag::pick(int index) {
    auto& thing = things[inHand = index];
    pulsing = false;
    thing.lying->stopActions();
    thing.lying->visible = false;
    thing.carried->visible = true;
    thing.carried->position = thing.lying->position;
    thing.carried->z = thing.z + 1;
    holdStill(thing);
    tell(settings.picked, index);
}

void Drag::holdStill(const Thing& thing) const {
    thing.carried->stopActions();
    thing.carried->scale = settings.heldScale > 0 ? Axes(settings.heldScale) : thing.scale;
}

void Drag::moved(const Touch& touch) {
    if (inHand < 0 || !things[inHand].carried->parent()) return;
    auto thing = things[inHand];
    Point at = thing.carried->position = thing.carried->parent()->toLocal(touch.at);
    auto hover = settings.hover;
    bool isOver = hover && hover(inHand, at);
    if (inHand < 0 || std::exchange(pulsing, isOver) == isOver) return;
    if (isOver) thing.carried->run(pulse(settings.pulse, 0.2f, thing.carried->scale));
    else holdStill(thing);
}

// `drop` may begin the next round with a new Drag in this one's place, so all that is needed after it is copied first.
void Drag::ended(const Touch& touch) {
    int index = std::exchange(inHand, -1);
    if (index < 0 || !things[index].carried->parent()) return;
    things[index].taken = true;
    hasOnlyTapped = touch.isTap();
    auto thing = things[index];
    auto rules = settings;
    thing.carried->stopActions();
    thing.carried->scale = thing.scale;
    thing.carried->z = thing.z;
    if (!rules.drop || !rules.drop(index, thing.carried->parent()->toLocal(touch.at))) {
        if (index < int(things.size()) && things[index].lying == thing.lying) things[index].taken = false;
        flyHome(index, thing, rules);
    }
    if (rules.beckons > 0) beckon();
}

void Drag::flyHome(int index, const Thing& thing, const Settings& rules) {
    auto arrive = [index, lying = Weak(thing.lying), carried = thing.carried.get(), at = thing.home, z = thing.z, home = rules.home] {
        carried->position = at;
        carried->z = z;
        carried->visible = false;
        if (lying) lying->visible = true;
        tell(home, index);
    };
    thing.carried->stopActions();
    thing.carried->scale = thing.scale;
    thing.carried->z = thing.z + 1;
    float seconds = rules.backSpeed > 0 ? thing.carried->position.distance(thing.home) / rules.backSpeed : rules.backSeconds;
    if (seconds > 0) thing.carried->run(sequence(moveTo(seconds, thing.home), arrive));
    else arrive();
}
