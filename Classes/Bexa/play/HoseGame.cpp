#include "Bexa/play/HoseGame.h"
#include "task/WhileHeld.h"

void HoseGame::addHose(const Hose& hose) {
    spraySound = effects::none;
    spray = stage->add(Spray::create({
        .pivot = hose.nozzle, .drops = hose.drops, .speed = 700,
        .switched = [this](bool on) {
            if (on) spraySound = playEffect(pack("snd_fire1.mp3"), true);
            else stopSound(spraySound);
            hoseSwitched(on);
        },
        .aimed = [=, this](float degrees) {
            auto bone = hero->bone(hose.bone);
            bone.rotation = -degrees - hose.boneRest;
            hero->setBone(hose.bone, bone);
        },
        .makeDrop = [=, this](float degrees) {
            auto drop = packSprite("water.png");
            drop->position = hose.nozzle;
            drop->rotation = degrees;
            drop->opacity = 0;
            drop->run(hose.dropShows);
            return drop;
        },
        .hits = [this](Point at) { return waterCheck(at); },
    }));
    whileHeld(stage, [this](const Touch& touch) { return touchEnabled && spray->began(touch); }, [this] { spray->turnOff(); });
}

void HoseGame::closeHose() {
    touchEnabled = false;
    spray->turnOff();
}
