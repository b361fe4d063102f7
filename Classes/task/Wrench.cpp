#include "task/Wrench.h"
#include "base/Tell.h"

constexpr float loose = 1.1f, sunk = 0.9f, comingOff = 1.2f;   // how large a nut looks

Wrench::Wrench(Settings given) : settings(std::move(given)) {
    for (Point at : settings.places) nuts.emplace_back(add(Sprite::frame(settings.nut), at))->scale = settings.loosens ? 1 : loose;
    wrench = add(Sprite::frame(settings.wrench), {}, 1);
    wrench->anchor = settings.jaws;
    Point jaws{settings.jaws.x * wrench->size.width, settings.jaws.y * wrench->size.height};
    hint = wrench->add(Sprite::frame(settings.hint), jaws + settings.besideNut, -1);   // so it lies before the handle, wherever that is
    wrench->opacity = hint->opacity = 0;
    setOnNut();
}

Action Wrench::rocking() const { return rock(settings.loosens ? -12 : 12); }

void Wrench::setOnNut() {
    wrench->position = nuts[tight]->position;
    wrench->run(rocking());
    auto follow = [this](float share) {
        nuts[tight]->rotation = wrench->rotation;
        nuts[tight]->scale = settings.loosens ? std::lerp(1.0f, comingOff, share) : std::lerp(loose, sunk, share);
    };
    turn = Turn(wrench, {.way = settings.loosens ? Turn::Anticlockwise : Turn::Clockwise, .tip = settings.tip, .around = 130, .deadZone = 45,
                         .widestStep = 100,         // to the arrow's head
                         .turned = follow, .done = [this] { leaveNut(); }});
}

void Wrench::offer() {
    for (auto& one : {wrench, hint}) {
        one->opacity = 0;
        one->run(fadeIn(0.5f));
    }
}

bool Wrench::began(const Touch& touch) {
    size_t before = tight;
    if (!turn.began(touch)) return false;
    if (tight != before) return true;                 // the grip itself was the rest of the turn
    isHeld = true;
    for (auto& one : {wrench, hint}) one->stopActions();
    wrench->opacity = 255;
    hint->opacity = 0;
    tell(settings.gripped);
    return true;
}

void Wrench::ended(const Touch& touch) {
    turn.ended(touch);
    if (!std::exchange(isHeld, false)) return;
    wrench->run(rocking());                           // there is more to do
    hint->run(fadeIn(0.5f));
}

void Wrench::leaveNut() {
    isHeld = false;
    for (auto& one : {wrench, hint}) one->stopActions();
    hint->opacity = 0;
    if (settings.loosens) nuts[tight]->run(fadeOut(1));
    tell(settings.tightened, nuts[tight++]->position);
    wrench->run(sequence(fadeOut(0.5f), [this] {
        if (tight == nuts.size()) return tell(settings.done);
        setOnNut();
        offer();
    }));
}
