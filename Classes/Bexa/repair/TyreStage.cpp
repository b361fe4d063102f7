#include "Bexa/repair/TyreStage.h"

void TyreStage::build() {
    addPatient(add(backdrop(back)));
    plan.removed = [this](Point at) { burst(at, 100, 10); playPack("snd_tire1.mp3"); react("wince"); };
    plan.picked = [this] { playPack("snd_tire2.mp3"); };
    plan.mounted = [this](Point at) { burst(at, 100, 10); playPack("snd_tire3.mp3"); react("glad"); };
    plan.tightened = [this](Point at) {
        auto bling = FrameAnimation::named({"3_c_5.png", "3_c_6.png"}, 0.25f, 3);
        add(Sprite::create(), at, 10)->run(sequence(animate(bling), removeSelf()));
        burst(at, 100, 10);
        if (!tightSound.empty()) playThemeEffect(tightSound);
        react("glad");
    };
    plan.comes = [this](Tyres::Phase phase) { narrate(phase); };
    plan.done = [this] { patient->playAfresh("glad", true); finish(1.5f); };
    tyres = add(Tyres::create(plan));
}
