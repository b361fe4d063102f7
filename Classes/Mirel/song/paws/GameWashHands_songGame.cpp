#include "Mirel/song/paws/GameWashHands_songGame.h"
#include "Mirel/song/paws/SongGame_20.h"
#include "Mirel/song/paws/WashHandsPlaces.h"
#include "common/Paint.h"
#include "task/Motions.h"

namespace {
using enum WashHandsPlace::Side;
constexpr auto& places = washHandsPlaces;
constexpr int rounds = 2, enoughLather = 10;
constexpr float soaked = 255;                  // wetness is also the opacity of the picture that shows it
constexpr float soapReach = 80, rubReach = 250, towelReach = 200;
constexpr float fingertip = 30;                // so far a paw goes beyond its drops

Sprite* fit(Node* on, const WashHandsPlace::Fitting& it) {
    if (!it.frame) return nullptr;
    auto sprite = on->add(Sprite::frame(it.frame), it.at, it.z);
    sprite->anchor = it.anchor;
    return sprite;
}
}

bool GameWashHands_songGame::init() {
    if (washRoundCounter == rounds) washRoundCounter = lastWashVariant = 0;
    if (!SongGameScene::init()) return false;
    initEnvironment();
    washRoundCounter++;
    return true;
}

void GameWashHands_songGame::initEnvironment() {
    do washVariant = dice(5);
    while (washVariant == lastWashVariant);
    setStageNum(washVariant);
    for (auto sheet : {"source/1/songGame_20_1_source.plist", "source/1/songGame_20_1_1_source.plist", "source/1/songGame_20_1_card.plist",
                       "source/1/data_item.plist"})
        sheets::load(pack(sheet));
    makeCardLayer(rounds, 1, 0);
    if (washRoundCounter > 0) add(Sprite::frame("{}.png", lastWashVariant + 1), {39, H - 35}, 101)->scale = 0.105f;
    lastWashVariant = washVariant;

    auto& place = places[washVariant];
    add(backdrop("source/1/1-{}_back.jpg", washVariant + 1));
    addHand(place.armsFrom == Below ? A : B);
    fit(this, place.body);
    addHand(place.armsFrom == Below ? B : A);
    addShower();
    soap = WashTool::lay(this, place.soap.atRest, place.soap.inHand, place.soap.at);
    towel = WashTool::lay(this, place.towel.atRest, place.towel.inHand, place.towel.at);
    soap.atRest->z = soap.inHand->z = towel.inHand->z = 15;
}

void GameWashHands_songGame::addHand(int which) {
    auto& place = places[washVariant];
    auto& look = place.hands[which];
    auto& hand = hands[which];
    auto lather = [&](int n) { return fmt::format("{}_{}.png", place.lather, n); };   // unchecked
    hand.layer = add(Lather::create({{lather(1), lather(2), lather(3)}, 255, 0.7f}), look.at);
    hand.picture1 = hand.layer->add(Sprite::frame(look.picture1));
    hand.picture2 = hand.layer->add(Sprite::frame(look.picture2));
    if (place.armsFrom == Below) hand.picture1->anchor = hand.picture2->anchor = {0.5f, 0.7f};
    hand.picture2->visible = false;
    hand.wetOverlay = hand.layer->add(Sprite::frame(look.wetOverlay), look.wetAt, 1);
    hand.wetOverlay->opacity = 0;
    hand.cover = add(Sprite::frame(look.cover), look.coverAt, which == B && !place.isSideways());
    hand.cover->run(pulse(1.05f, 0.5f));       // the dirt wants to come off
}

void GameWashHands_songGame::addShower() {
    auto& place = places[washVariant];
    fit(this, place.mount);
    shower.showerHead = fit(this, place.shower);
    shower.showerAngleOffset = 180;
    shower.nozzleDistance = place.nozzles;
    shower.nozzleAngle = {0, -50, 50};
    shower.dropLayer = place.armsFrom == Left ? add(Layer::create(), {30, 30}, 100) : add(Layer::create(), {}, 10);
}

void GameWashHands_songGame::initGame() {
    initGageInterfaceLayer("j_1.png", "j_2.png", "j_3.png", "j_4.png", {500, H - 150});
    add(gaugeLayer, {}, 12);
    onTouch([this](const Touch& touch) { return touchBegan(touch); }, [this](const Touch& touch) { touchMoved(touch); },
            [this](const Touch&) { putToolsDown(), showHow(); }, false);
    everyStep([this](float) { update(); });
    after(1, [this] { say("sound/s20_g1_narr1.mp3"); });
}

// From step to step

void GameWashHands_songGame::update() {
    createWaterDrops("1-1_a_2.png", dice(150) + 120, 14);
    updateWaterDrops();
    while (isStepDone()) nextStep();
}

bool GameWashHands_songGame::isStepDone() const {
    auto &a = hands[A], &b = hands[B];
    switch (washStep) {
        case Wetting: return a.isWetDone && b.isWetDone;
        case Soaping: return a.isLathered && b.isLathered;
        case Rubbing: return a.rub >= 1 && b.rub >= 1;
        case Rinsing: return a.rub == 0 && (b.rub == 0 || places[washVariant].isSideways());
        case Drying: return a.wet == 0 && b.wet == 0;
        default: return false;
    }
}

void GameWashHands_songGame::nextStep() {
    auto& place = places[washVariant];
    putToolsDown();
    washStep = Step(washStep + 1);
    if (washStep != Finished) say("sound/s20_g1_narr{}.mp3", int(washStep));
    switch (washStep) {
        case Soaping:
            return playAniamtion(soap.atRest, "Pulse");
        case Rubbing:
            soap.putAway();
            closeHand(true);
            showHow();
            return showGageInterfaceLayer();
        case Rinsing:
            twinkle(place.hands[A].at + place.rubSparkle, 450);
            closeHand(false);
            showHow();
            return clearAwayGageInterfaceLayer();
        case Drying:
            for (auto& lather : addedLather) lather->visible = false;   // what the upper hand kept the water from
            return playAniamtion(towel.atRest, "Pulse");
        default:
            towel.putAway();
            return celebrate();
    }
}

// While no finger does it, the paws rub each other a little, or call for water.
void GameWashHands_songGame::showHow(bool on) {
    auto& rules = places[washVariant].hands;
    callForWater({hands[A].layer, hands[B].layer}, on && washStep == Rinsing);
    for (int i : {A, B}) hands[i].layer->position = rules[i].at;
    if (!on || washStep != Rubbing) return;
    Point way = rules[B].at - rules[A].at, nearer = way / way.length() * 25;
    hands[A].layer->run(bob(nearer, 0.4f, 0.4f));
    hands[B].layer->run(bob(-nearer, 0.4f, 0.4f));
}

void GameWashHands_songGame::closeHand(bool isClosed) {
    auto armsFrom = places[washVariant].armsFrom;
    auto& hand = hands[armsFrom == Above ? A : B];
    hand.picture1->visible = !isClosed;
    hand.picture2->visible = isClosed;
    if (armsFrom == Below) hands[A].layer->z = hands[B].layer->z = isClosed ? 2 : 0;
}

void GameWashHands_songGame::celebrate() {
    auto& place = places[washVariant];
    showGetItemPopup(sheets::find(fmt::format("{}.png", washVariant + 1)), washRoundCounter - 1);
    playPack("sound/game_base_3.mp3");
    playThemeEffect(place.laugh);
    for (int i : {A, B}) {
        auto& joy = place.joys[i];
        if (!place.isSideways()) hands[i].layer->z = 50;
        hands[i].picture1->run(sequence(together(rotateBy(0.35f, joy.turn), moveBy(0.35f, joy.by), scaleTo(0.35f, joy.large)),
                                        together(rotateBy(0.5f, -joy.turn), moveBy(0.5f, joy.by * -1), scaleTo(0.5f, joy.small))).forever());
    }
    ending = true;
    after(4, [] { engine().replace(washRoundCounter == rounds ? SongGame_20::createScene(SongGame_20::HandsWashed) : createScene(), 2); });
}

void GameWashHands_songGame::twinkle(Point corner, float side) {
    playPack("sound/game_base_2.mp3");
    sparkle(this, corner + Point(side, side) * 0.5f, {side, side}, BlingBling::Twinkles, 2, 110)->run(sequence(wait(2), removeSelf()));
}

// The finger

bool GameWashHands_songGame::touchBegan(const Touch& touch) {
    if (touch.id != 0 || isWaiting()) return false;
    showEffect(touch.at);
    showHow(false);
    if (washStep == Soaping) soap.take(touch.at);
    if (washStep == Rubbing) dragStart = touch.at;
    if (washStep == Drying) towel.take(touch.at);
    if (washStep == Rinsing || (washStep == Wetting && wantsWater(touch.at))) {
        loopSound("sound/snd_water.mp3");
        shower.startUsingShower(aimed(touch));
    }
    return true;
}

void GameWashHands_songGame::touchMoved(const Touch& touch) {
    if (shower.showerOn && (washStep == Rinsing || wantsWater(touch.at))) shower.useShower(aimed(touch));
    if (soap.isHeld()) soapHands(touch);
    if (dragStart) rubHands(touch.at);
    if (towel.isHeld()) dryHands(touch.at);
}

void GameWashHands_songGame::putToolsDown() {
    effects::stop(effectSoundId);
    soundArmed = true;
    shower.stopUsingShower();
    soap.putBack();
    towel.putBack();
    dragStart.reset();
    for (int i : {A, B}) hands[i].layer->position = places[washVariant].hands[i].at;
}

void GameWashHands_songGame::loopSound(const char* name) {
    if (std::exchange(soundArmed, false)) playEffectGetId(pack(name), true);
}

// Water, soap and towel

// Each tap has its own reaches. Besides, all of a drawn paw takes water, soap and towel, but not its sleeve.
bool GameWashHands_songGame::isOnPaw(int hand, Point at) const {
    return hands[hand].wetOverlay->worldBox().grown(fingertip).has(at) && isPaintedAt(hands[hand].picture1, at);
}

bool GameWashHands_songGame::wantsWater(Point at) const {
    return places[washVariant].showerArea.has(at) || shower.showerHead->worldBox().has(at) || isOnPaw(A, at) || isOnPaw(B, at);
}

// The pump's water falls on its long way, and would land below the finger.
Touch GameWashHands_songGame::aimed(Touch touch) const {
    if (places[washVariant].armsFrom == Right) touch.at.y += 0.24f * std::max(0.0f, touch.at.x - shower.showerHead->position.x);
    return touch;
}

void GameWashHands_songGame::updateWaterDrops() {
    auto armsFrom = places[washVariant].armsFrom;
    for (auto& drop : shower.drops()) {
        updateWaterDropBasicFunction(drop);
        auto [x, y] = drop->position;
        bool isAtHeight = armsFrom == Above || armsFrom == Right ? y >= drop->landsAt + 175 : y <= drop->landsAt;
        if (isAtHeight && x >= W / 2 - (armsFrom == Right ? 50 : 240) && x <= W / 2 + 240) {
            wetHands(drop);
            if (armsFrom != Right || x >= 600) drop->run(removeSelf());
        }
        for (int i : {A, B})
            if ((places[washVariant].isSideways() || isOnSideOf(i, drop)) && removeBubbleByWaterDrop(drop, hands[i].layer) == 0) hands[i].rub = 0;
    }
}

bool GameWashHands_songGame::isOnSideOf(int hand, Node* drop) const {
    float x = drop->position.x;
    return hand == A ? x < W / 2 : places[washVariant].isSideways() ? x <= W / 2 : x >= W / 2;
}

// The dirt fades as the wet look comes.
void GameWashHands_songGame::wetHands(Node* drop) {
    for (int i : {A, B}) {
        auto& hand = hands[i];
        auto& rules = places[washVariant].hands[i];
        if (hand.isWetDone || !isOnSideOf(i, drop)) continue;
        if ((hand.wet += rules.dropWets) >= rules.wetEnough) {
            hand.wet = soaked;
            hand.isWetDone = true;
            twinkle(rules.at + rules.sparkle);
        }
        hand.wetOverlay->opacity = int(hand.wet);
        hand.cover->opacity = inSight(soaked - hand.wet);
    }
}

void GameWashHands_songGame::soapHands(const Touch& touch) {
    auto& place = places[washVariant];
    auto finger = soap.inHand->position = touch.at;
    for (int i : {A, B}) {
        auto& rules = place.hands[i];
        Point palm = rules.at + rules.lather;
        if (hands[i].isLathered || !(isCollidedAsPositionWithOffset(finger, palm, soapReach) || isOnPaw(i, finger))) continue;
        Touch rub = touch;
        if (place.armsFrom == Above) rub.at = foamAt(finger, palm, {soapReach, soapReach});
        hands[i].isLathered = latherLayer(rub, hands[i].layer, washVariant) >= enoughLather;
        if (hands[i].isLathered) twinkle(rules.at + rules.latherSparkle);
        loopSound("sound/snd_bubble.mp3");
    }
}

// The hand that is held follows the finger, and the other one mirrors it.
void GameWashHands_songGame::rubHands(Point finger) {
    auto& place = places[washVariant];
    auto away = [&](int hand) { return dragStart->distance(place.hands[hand].at + place.hands[hand].wetAt); };
    auto offset = (finger - *dragStart) * (away(A) < away(B) ? -1 : 1);   // hand B's
    if (!place.rubBounds.has(place.hands[B].at + offset)) return;
    hands[A].layer->position = place.hands[A].at - offset;
    hands[B].layer->position = place.hands[B].at + offset;
    if (isCollidedAsPositionWithOffset(hands[A].layer->position, hands[B].layer->position, rubReach))
        for (auto& hand : hands) hand.rub = std::min(1.0f, float(hand.rub + 0.005));
    progressGageInterfaceLayer((hands[A].rub + hands[B].rub) / 2);
    latherWobble = -latherWobble;
    for (auto& lather : addedLather) {
        lather->position.x += latherWobble;
        lather->scale = lather->scale + 0.002f;
    }
    loopSound("sound/snd_hand.mp3");
}

void GameWashHands_songGame::dryHands(Point finger) {
    auto& place = places[washVariant];
    towel.inHand->position = finger;
    for (int i : {A, B}) {
        auto& hand = hands[i];
        auto& rules = place.hands[i];
        float aside = std::abs(finger.x - rules.at.x);
        bool isLongArm = i == A && place.armsFrom == Left;   // its paw begins where the others' reach ends
        bool isInReach = std::abs(finger.y - rules.at.y) <= towelReach && (isLongArm ? aside >= towelReach : aside <= towelReach);
        if (hand.wet == 0 || !(isInReach || isOnPaw(i, finger))) continue;
        hand.wet = std::max(0.0f, hand.wet - rules.towelTakes);
        hand.wetOverlay->opacity = inSight(hand.wet);
        if (hand.wet == 0) twinkle(rules.at + rules.sparkle);
    }
    loopSound("sound/snd_towel.mp3");
}
