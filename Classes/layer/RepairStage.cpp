#include "layer/RepairStage.h"

void RepairStage::close() {
    Stage::close();
    stopWork();
}

void RepairStage::leave() {
    stopWork();
    PlayLayer::leave();
}

Ref<Sprite> RepairStage::picture(const std::string& name) const { return sheets::has(name) ? Sprite::frame(name) : packSprite(name); }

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
