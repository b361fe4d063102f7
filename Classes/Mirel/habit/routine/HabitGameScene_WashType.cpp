#include "Mirel/habit/routine/HabitGameScene_WashType.h"

void HabitGameScene_WashType::hangShowerHead(Node* on, const std::string& frame, Point anchor, Point at, float restRotation) {
    shower.showerHead = on->add(Node::create(), at);
    shower.showerHead->rotation = shower.showerRestRotation = restRotation;
    auto showerSprite = shower.showerHead->add(Sprite::frame(frame));
    showerSprite->anchor = anchor;
    showerSprite->rotation = -restRotation;
}

void HabitGameScene_WashType::turnWaterOn(const Touch& touch) {
    effects::stop(waterSoundId);
    waterSoundId = playEffect(pack("snd_water.mp3"), true);
    callForWater(washed, false);
    shower.startUsingShower(touch);
}

void HabitGameScene_WashType::followFinger(const Touch& touch) {
    if (shower.showerOn) shower.useShower(touch);
    for (auto tool : {&soap, &towel})
        if (tool->isHeld()) tool->inHand->position = touch.at;
}

bool HabitGameScene_WashType::turnWaterOff() {
    if (!shower.showerOn) return false;
    effects::stop(waterSoundId);
    shower.stopUsingShower();
    callForWater(washed);
    return true;
}

bool HabitGameScene_WashType::startRubbing(const std::string& sound) {
    if (!std::exchange(rubSoundArmed, false)) return false;
    playEffectGetId(pack(sound), true);
    return true;
}

void HabitGameScene_WashType::stopRubbing() {
    stopSound(effectSoundId);
    rubSoundArmed = true;
}

void HabitGameScene_WashType::winStep(int number) {
    stopRubbing();
    instruct(number + 1, 2);
    giveCard(fmt::format("{}.png", number), number - 1);
}

void HabitGameScene_WashType::winLastStep(int number) {
    stopRubbing();
    towel.putAway();
    giveCard(fmt::format("{}.png", number), number - 1);
    stopEveryStep();
    if (isOwnGame()) holdPlay();
    endGameAfter(4);
}
