#include "Mirel/habit/routine/ShowerLayer.h"

namespace {
constexpr Point standsAt{571, H - 326}, hanger{206, H - 245};
constexpr WashArea dress{standsAt - Point(0, 180), 80, 80}, onTheHanger{hanger, 50, 50};
constexpr WashArea headAndTummy[] = {{standsAt + Point(15, 0), 100, 90}, {standsAt + Point(15, -170), 50, 60}};
constexpr WashArea mouthAndEyes[] = {{{622, H - 366}, 30, 30}, {{555, H - 315}, 45, 45}, {{676, H - 314}, 45, 45}};
constexpr float wetFrom = W / 2 - 550, wetTo = W / 2 + 800;
constexpr float dropWets = 1.5f;
constexpr int enoughLather = 23;
}

ShowerLayer::ShowerLayer(const std::string& folder) : HabitGameScene_WashType(folder, OwnGame) {
    add(packSprite("bg.jpg"), middle());
    hint = add(Sprite::frame("1_a_9.png"), {330, 190});
    playAniamtion(hint, "Pulse");
    hint->rotation = 200;
    puddle = add(Sprite::frame("6_1.png"), {575, H - 550});
    character = add(packSkeleton("habit_shower"), standsAt);
    bodyLayer = add(Lather::create({{"7_1.png", "7_2.png", "7_3.png"}, 215, 0.5f}), standsAt);
    dirt = bodyLayer->add(Sprite::frame("5_13.png"));
    wetOverlay = bodyLayer->add(Sprite::frame("6_2.png"));
    puddle->opacity = dirt->opacity = wetOverlay->opacity = 0;

    hangShowerHead(this, "1_1.png", {0.7f, 0.88f}, {862.2f, H - 37 + 55.1f}, -155);
    towel = WashTool::lay(this, "2_1.png", "2_2.png", {104, H - 467});
    soap = WashTool::lay(this, "3_1.png", "3_2.png", {248, H - 545});
    auto clothesPlace = add(Sprite::frame("9.png"), hanger);
    clothesPlace->color = {166, 166, 166};
    clothesPlace->opacity = 128;
    clothes = add(Sprite::frame("9.png"), hanger);
    clothes->visible = false;
    shower.dropLayer = add(Layer::create());
    shower.nozzleDistance = {85, 105, 105};
    shower.nozzleAngle = {0, -28, 28};
}

void ShowerLayer::open() {
    playPack("narr_01.mp3");
    show(Dressed);
    startPlay();
}

void ShowerLayer::update(float) {
    int landing = playStep == Wetting ? 100 + dice(350) : playStep == Rinsing ? 100 : 0;
    shower.createWaterDrops("1_2.png", landing, 15);
    updateWaterDrops();

    switch (playStep) {
    case Undressing:
        if (clothesOff) nextStep();
        return;
    case Wetting:
        if (wetLevel < soaked) return;
        if (turnWaterOff()) show(Wet);
        playAniamtion(soap.atRest, "Pulse");
        return nextStep();
    case Lathering:
        if (!isLathered) return;
        if (soap.isHeld()) show(Soapy);
        soap.putAway();
        return nextStep();
    case Rinsing:
        if (bodyLayer->count() > 0) return;
        if (turnWaterOff()) show(Wet);
        playAniamtion(towel.atRest, "Pulse");
        return nextStep();
    case Drying:
        if (wetLevel > 0) return;
        playPackAfter(1, "snd_mirel_happy.mp3");
        winLastStep(Drying);
        playStep = Finished;
        return show(Fresh);
    case Finished: return;
    }
}

void ShowerLayer::nextStep() {
    winStep(playStep);
    playStep = Step(playStep + 1);
}

void ShowerLayer::updateWaterDrops() {
    for (auto& drop : shower.drops()) {
        shower.updateWaterDropBasicFunction(drop);
        if (drop->position.x >= wetFrom && drop->position.x <= wetTo && drop->position.y <= drop->tag) {
            wetBody();
            drop->run(removeSelf());
        }
        bodyLayer->removeBubbleByWaterDrop(drop);
    }
}

void ShowerLayer::takeClothes(Point finger) {
    if (clothesOff || !dress.has(finger)) return;
    playPack("snd_clothes.mp3");
    clothesHeld = clothes->visible = true;
    dirt->opacity = 255;
    show(Undressed);
    pullClothes(finger);
}

// They straighten as they near the hanger.
void ShowerLayer::pullClothes(Point finger) {
    float way = finger.distance(hanger);
    clothes->position = finger;
    clothes->scale = 1 + 0.0015f * way;
    clothes->rotation = -0.05f * way;
    if (!onTheHanger.has(finger)) return;
    clothesHeld = hint->visible = false;
    clothesOff = true;
    clothes->position = hanger;
}

void ShowerLayer::wetBody() {
    if (playStep != Wetting) return;
    if (wetLevel == 0) playPack("snd_mirel_surp.mp3");
    wetLevel = std::min(wetLevel + dropWets, soaked);
    wetOverlay->opacity = puddle->opacity = int(wetLevel);
    dirt->opacity = int(soaked - wetLevel);
}

void ShowerLayer::latherBody(Point finger) {
    if (isLathered || !isInAny(headAndTummy, finger)) return;
    if (startRubbing("snd_bubble.mp3")) show(Sponged);
    bool isCrowded = bodyLayer->latherNear(finger, [] { return float(15 + dice(25)); });
    if (!isCrowded && !isInAny(mouthAndEyes, finger)) bodyLayer->addLather(finger);
    isLathered = bodyLayer->count() >= enoughLather;
}

void ShowerLayer::dryBody() {
    if (wetLevel == 0 || !isTowelOn(bodyLayer)) return;
    wetLevel = std::max(wetLevel - towelTakes, 0.0f);
    wetOverlay->opacity = int(wetLevel);
    startRubbing("snd_towel.mp3");
    if (character->playing(0) == std::to_string(Tickled)) return;
    character->playAfresh(std::to_string(Tickled));
    character->queue(std::to_string(Wet), true);
}

void ShowerLayer::touchBegan(const Touch& touch) {
    if (playStep == Undressing) takeClothes(touch.at);
    if (playStep == Lathering) soap.take(touch.at);
    if (playStep == Drying) towel.take(touch.at);
    if ((playStep == Wetting || playStep == Rinsing) && !shower.showerOn) {
        turnWaterOn(touch);
        show(Tickled);
    }
}

void ShowerLayer::touchMoved(const Touch& touch) {
    followFinger(touch);
    if (clothesHeld) pullClothes(touch.at);
    if (soap.isHeld()) latherBody(touch.at);
    if (towel.isHeld()) dryBody();
}

void ShowerLayer::touchEnded() {
    if (clothesHeld) {
        clothesHeld = clothes->visible = false;
        dirt->opacity = 0;
        show(Dressed);
    }
    if (turnWaterOff()) show(Wet);
    if (soap.isHeld()) show(Soapy);
    stopRubbing();
    soap.putBack();
    towel.putBack();
}
