#include "layer/RepairStage.h"

void RepairStage::close() {
    Stage::close();
    stopWork();
}

void RepairStage::leave() {
    stopWork();
    PlayLayer::leave();
}

void RepairStage::playWork(const std::string& file, bool loop) {
    stopWork();
    loopSoundId = playEffect(pack(file), loop);
}

void RepairStage::rejoice(Skeleton* vehicle, const std::string& animation, int hops) {
    vehicle->playAfresh(animation, true);
    playPack("snd_wemi.mp3");                         // unchecked: not every game's test ends so
    hearHops(vehicle, hops);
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
