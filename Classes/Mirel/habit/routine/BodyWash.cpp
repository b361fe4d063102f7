#include "Mirel/habit/routine/BodyWash.h"

namespace {
constexpr float dropWets = 1.5f;
}

void BodyWash::update(float) {
    int landing = playStep == Wetting ? rules.dropsLandAt + dice(rules.dropsSpread) : playStep == Rinsing ? rules.dropsLandAt : 0;
    shower.createWaterDrops(rules.dropFrame, landing, rules.dropPower);
    updateWaterDrops();
    if (isStepDone()) endStep();
}

bool BodyWash::isStepDone() const {
    switch (playStep) {
    case Wetting: return wetness == soaked;
    case Lathering: return isLathered;
    case Rinsing: return body->count() == 0;
    case Drying: return wetness == 0;
    default: return false;
    }
}

void BodyWash::endStep() {
    auto& moods = rules.moods;
    int number = playStep - rules.first + 1;
    if (isWaterStep() && turnWaterOff()) show(playStep == Wetting ? moods.wet : moods.dripping);
    if (playStep == Wetting) playAniamtion(soap.atRest, "Pulse");
    if (playStep == Lathering) {
        if (soap.isHeld()) show(moods.soapy);
        soap.putAway();
    }
    if (playStep == Rinsing) playAniamtion(towel.atRest, "Pulse");
    if (playStep == Drying) {
        playPackAfter(1, voice("happy"));
        winLastStep(number);
        show(moods.fresh);
    } else {
        winStep(number);
    }
    playStep = Step(playStep + 1);
    callForWater(washed, isWaterStep());
}

void BodyWash::updateWaterDrops() {
    for (auto& drop : shower.drops()) {
        shower.updateWaterDropBasicFunction(drop);
        if (drop->position.x >= rules.wetFrom && drop->position.x <= rules.wetTo && drop->position.y <= drop->landsAt) {
            if (playStep == Wetting) wet();
            drop->run(removeSelf());
        }
        body->removeBubbleByWaterDrop(drop);
    }
}

void BodyWash::wet() {
    if (wetness == 0) {
        stopSound(effectSoundId);                        // of a snore
        hush();
        playPack(voice("surp"));
    }
    wetness = std::min(wetness + dropWets, soaked);
    wetOverlay->opacity = int(wetness);
}

void BodyWash::dry() {
    bool isOnDrops = wetOverlay->worldBox().has(towel.inHand->position);   // some lie far from the middle
    if (wetness == 0 || (!isOnDrops && !isTowelOn(body))) return;
    wetness = std::max(wetness - towelTakes, 0.0f);
    wetOverlay->opacity = inSight(wetness);
    feelTowel(startRubbing("snd_towel.mp3"));
}

void BodyWash::touchBegan(const Touch& touch) {
    if (playStep == Lathering) soap.take(touch.at);
    if (playStep == Drying) towel.take(touch.at);
    if (!isWaterStep() || shower.showerOn) return;
    turnWaterOn(touch);
    show(playStep == Wetting ? rules.moods.splashed : rules.moods.rinsed);
}

void BodyWash::moved(const Touch& touch) {
    followFinger(touch);
    if (soap.isHeld() && !isLathered) lather(touch.at);
    if (towel.isHeld()) dry();
}

void BodyWash::ended(const Touch&) {
    if (turnWaterOff()) show(playStep == Wetting ? rules.moods.wet : rules.moods.dripping);
    if (!soap.isHeld() && !towel.isHeld()) return;
    stopRubbing();
    if (soap.isHeld()) show(rules.moods.soapy);
    soap.putBack();
    if (towel.isHeld()) putTowelBack();
}
