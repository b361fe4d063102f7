#include "layer/RepairStage.h"

RepairStage::RepairStage() {
    onTouch([this](const Touch& touch) { return touch.id == 0 && touchOn && !isWaiting() && began(touch); },
            [this](const Touch& touch) { if (touchOn) moved(touch); },
            [this](const Touch& touch) { if (touchOn) ended(touch); });
}

void RepairStage::open() {
    narrate(0);
    start();
}

void RepairStage::close() {
    touchOn = false;
    stopWork();
}

void RepairStage::leave() {
    stopWork();
    PlayLayer::leave();
}

void RepairStage::finish(float seconds) {
    touchOn = false;
    after(seconds, over);
}

Ref<Sprite> RepairStage::backdrop(const std::string& file) const {
    auto back = packSprite(file);
    back->anchor = {};
    return back;
}

Ref<Sprite> RepairStage::picture(const std::string& name) const { return sheets::has(name) ? Sprite::frame(name) : packSprite(name); }

void RepairStage::narrate(int part) { playNarration(pack("narr_{}_{}.mp3", number, part)); }

void RepairStage::playWork(const std::string& file, bool loop) {
    stopWork();
    loopSoundId = playEffect(pack(file), loop);
}

void RepairStage::rejoice(Skeleton* vehicle, const std::string& animation, int hops) {
    vehicle->playAfresh(animation, true);
    playPack("snd_wemi.mp3");                         // unchecked: not every game's test ends so
    vehicle->onComplete([hops](const TrackTime& time) { if (time.loops <= hops) playThemeEffect("snd_jump.mp3"); });
}

Skeleton* RepairStage::addPatient(Node* on) {
    patient = on->add(packSkeleton("patient_{}", number), middle());   // unchecked: not every stage has one
    patient->play("wait", true);
    return patient;
}

void RepairStage::react(const std::string& animation) {
    patient->playAfresh(animation);
    patient->queue("wait", true);
}
