#include "Mirel/habit/routine/WashHandsLayer.h"
#include "task/Motions.h"

namespace {
constexpr float handsReach = 240;            // for drops, to either side of the middle
constexpr float dropWets = 3;
constexpr int enoughLather = 14;
constexpr Point rubbedAbout{512, 180};       // the left hand is the right one's mirror image about this point
constexpr float leastApart = 20, halfHand = 80, rubReach = 200, rubPerMove = 0.0025f;
}

WashHandsLayer::WashHandsLayer(const std::string& folder) : HabitGameScene_WashType(folder, OwnGame) {
    add(packSprite("bg.jpg"), middle());
    duck = add(packSkeleton("duck"), {872, H - 392});
    duck->play("stand", true);
    left = makeHand({404, H - 473}, "04-1.png", "04-3.png", {-14, 39}, "germs_left");
    right = makeHand({612, H - 473}, "05-1.png", "05-3.png", {33, 30}, "germs_right");
    washed = {left.layer, right.layer};
    hangShowerHead(this, "01-1.png", {0.5f, 0.5f}, {509, H - 66}, 0);
    soap = WashTool::lay(this, "02-1.png", "07.png", {954, H - 214});
    towel = WashTool::lay(this, "03.png", "08.png", {102, H - 217});
    shower.dropLayer = add(Layer::create());
    shower.showerAngleOffset = 180;
    shower.nozzleDistance = {-40, -65, -65};
    shower.nozzleAngle = {0, -50, 50};
    initGageInterfaceLayer("j_1.png", "j_2.png", "j_3.png", "j_4.png", {500, H - 150});
    add(gaugeLayer);
}

WashHandsLayer::Hand WashHandsLayer::makeHand(Point home, const char* picture, const char* wetPicture, Point wetAt, const char* germs) {
    Hand hand{home, add(Lather::create({{"06-1.png", "06-2.png", "06-3.png"}, 255, 0.7f}), home)};
    hand.picture = hand.layer->add(Sprite::frame(picture));
    hand.picture->anchor = {0.5f, 0.7f};
    hand.germs = hand.layer->add(packSkeleton(germs));
    hand.germs->play("cheeky", true);
    hand.wetOverlay = hand.layer->add(Sprite::frame(wetPicture), wetAt, 1);
    hand.setWet(0);
    return hand;
}

void WashHandsLayer::Hand::setWet(float now) {
    float before = std::exchange(wet, std::clamp(now, 0.0f, soaked));
    wetOverlay->opacity = wet < before ? inSight(wet) : int(wet);
}

void WashHandsLayer::open() {
    instruct(1);
    callForWater(washed);
    startPlay();
}

void WashHandsLayer::update(float) {
    shower.createWaterDrops("01-2.png", 120 + dice(150), 14);
    updateWaterDrops();

    switch (playStep) {
    case Wetting:
        if (!both([](auto& hand) { return hand.wet == soaked; })) return;
        turnWaterOff();
        playAniamtion(soap.atRest, "Pulse");
        return nextStep();
    case Soaping:
        if (!both([](auto& hand) { return hand.isLathered; })) return;
        soap.putAway();
        right.picture->showFrame("05-2.png");
        for (auto hand : {&left, &right}) hand->germs->play("alarmed", true);
        showGageInterfaceLayer();
        return nextStep();
    case Rubbing:
        if (!both([](auto& hand) { return hand.rub == 1; })) return;
        letHandsGo();
        right.picture->showFrame("05-1.png");
        clearAwayGageInterfaceLayer();
        return nextStep();
    case Rinsing:
        if (!both([](auto& hand) { return hand.layer->count() == 0; })) return;
        turnWaterOff();
        playAniamtion(towel.atRest, "Pulse");
        return nextStep();
    case Drying:
        if (!both([](auto& hand) { return hand.wet == 0; })) return;
        winLastStep(Drying);
        duck->playAfresh("cheer", true);
        playStep = Finished;
        return;
    case Finished: return;
    }
}

void WashHandsLayer::nextStep() {
    winStep(playStep);
    playStep = Step(playStep + 1);
    callForWater(washed, playStep == Rinsing);
    if (playStep == Rubbing) showRubbing();
    duck->playAfresh("cheer");
    duck->queue("stand", true);
}

void WashHandsLayer::updateWaterDrops() {
    for (auto& drop : shower.drops()) {
        shower.updateWaterDropBasicFunction(drop);
        auto& hand = drop->position.x < middle().x ? left : right;
        if (std::abs(drop->position.x - middle().x) <= handsReach && drop->position.y <= drop->landsAt) {
            if (playStep == Wetting) hand.setWet(hand.wet + dropWets);
            drop->run(removeSelf());
        }
        if (hand.layer->removeBubbleByWaterDrop(drop) == 0) hand.rub = 0;
    }
}

void WashHandsLayer::soapHands(Point finger) {
    for (auto hand : {&left, &right}) {
        if (hand->isLathered || !isCollidedAsPositionWithOffset(finger, hand->layer->position + Point(0, 60), 100)) continue;
        hand->isLathered = hand->layer->latherLayer(finger) >= enoughLather;
        startRubbing("snd_bubble.mp3");
    }
}

// The right hand goes with the finger. Its outer half doesn't pull it from the other one.
void WashHandsLayer::placeHands(Point finger) {
    float outward = std::clamp(finger.x - right.home.x, 0.0f, halfHand);
    Point away{std::max(finger.x - outward - rubbedAbout.x, leastApart), finger.y - rubbedAbout.y};
    right.layer->position = rubbedAbout + away;
    left.layer->position = rubbedAbout - away;
}

void WashHandsLayer::rubHands() {
    if (both([](auto& hand) { return hand.rub == 1; })) return;
    if (isCollidedAsPositionWithOffset(right.layer->position, left.layer->position, rubReach))
        for (auto hand : {&left, &right}) {
            hand->rub = std::min(hand->rub + rubPerMove, 1.0f);
            hand->germs->opacity = int(255 * (1 - hand->rub));
        }
    progressGageInterfaceLayer((left.rub + right.rub) / 2);
    startRubbing("snd_hand.mp3");
}

// The hands show how, whenever no finger rubs them.
void WashHandsLayer::showRubbing() {
    left.layer->run(bob({30, 15}, 0.4f, 0.4f));
    right.layer->run(bob({-30, -15}, 0.4f, 0.4f));
}

void WashHandsLayer::letHandsGo() {
    rubbing = false;
    for (auto hand : {&left, &right}) hand->layer->position = hand->home;
}

void WashHandsLayer::dryHands() {
    if (both([](auto& hand) { return hand.wet == 0; })) return;
    for (auto hand : {&left, &right})
        if (isTowelOn(hand->layer)) hand->setWet(hand->wet - towelTakes);
    startRubbing("snd_towel.mp3");
}

void WashHandsLayer::touchBegan(const Touch& touch) {
    if (playStep == Wetting || playStep == Rinsing) turnWaterOn(touch);
    if (playStep == Soaping) soap.take(touch.at);
    if (playStep == Drying) towel.take(touch.at);
    rubbing = playStep == Rubbing;
    if (!rubbing) return;
    for (auto hand : {&left, &right}) hand->layer->stopActions();
    placeHands(touch.at);
}

void WashHandsLayer::moved(const Touch& touch) {
    followFinger(touch);
    if (soap.isHeld()) soapHands(touch.at);
    if (towel.isHeld()) dryHands();
    if (rubbing) {
        placeHands(touch.at);
        rubHands();
    }
}

void WashHandsLayer::ended(const Touch&) {
    turnWaterOff();
    stopRubbing();
    soap.putBack();
    towel.putBack();
    if (!rubbing) return;
    letHandsGo();
    showRubbing();
}
