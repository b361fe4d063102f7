#include "Mirel/habit/routine/WashFaceLayer.h"

namespace {
struct {
    Point character, face;
} constexpr places[HabitFormat::Friends] = {
    {{516, H - 300}, {520.5f, H - 249.5f}}, {{516, H - 307}, {529, H - 272}},    {{509, H - 311.5f}, {514, H - 218}},
    {{516, H - 299}, {490, H - 245}},       {{512, H - 205}, {512, H - 205}},    {{515, H - 307}, {520, H - 203.5f}},
    {{502, H - 307}, {500.5f, H - 216.5f}}, {{516, H - 299}, {516, H - 170}},
};

constexpr float faceReach = 260;             // for drops, to either side of the middle
constexpr float dropWets = 1.5f;
constexpr int enoughLather = 30;
}

WashFaceLayer::WashFaceLayer(const std::string& folder, Form form) : HabitGameScene_WashType(folder, form) {
    int who = isOwnGame() ? Fennic : morningFriend();
    add(packSprite("1_bg.jpg"), middle());
    character = add(packSkeleton(who == Fennic ? "habit_wash" : "2"), places[who].character);
    faceLayer = add(Lather::create({{"2_15.png", "2_16.png", "2_17.png"}, 200}), places[who].face);
    wetOverlay = faceLayer->add(Sprite::frame("2_18.png"));
    wetOverlay->opacity = 0;

    auto toolLayer = add(Layer::create(), {}, 1);
    hangShowerHead(toolLayer, "3_2.png", {0.79f, 0.72f}, {969, H - 65}, -120);
    toolLayer->add(Sprite::frame("4_1.png"), middle());
    towel = WashTool::lay(toolLayer, "4_2.png", "6.png", {178, H - 536});
    soap = WashTool::lay(toolLayer, "4_3.png", "5.png", {779, H - 545});
    shower.dropLayer = add(Layer::create());
    shower.nozzleDistance = {40, 65, 65};
    shower.nozzleAngle = {0, -50, 50};
}

void WashFaceLayer::open() {
    playPack("narr_01.mp3");
    show(Asleep);
    if (isOwnGame()) after(2, [this] { if (wetness == 0) playEffectGetId(pack(voice("sleep")), true); });   // unless a quick child has woken him
    startPlay();
}

void WashFaceLayer::update(float) {
    int landing = playStep == Wetting ? 200 + dice(450) : playStep == Rinsing ? 200 : 0;
    shower.createWaterDrops("3_1.png", landing, 24);
    updateWaterDrops();

    if (playStep == Wetting && wetness == soaked) {
        if (turnWaterOff()) show(Wet);
        winStep(Wetting);
        playStep = Lathering;
        playAniamtion(soap.atRest, "Pulse");
    }
    if (playStep == Lathering && isLathered) {
        if (soap.isHeld()) show(Soapy);
        soap.putAway();
        winStep(Lathering);
        playStep = Rinsing;
    }
    if (playStep == Rinsing && faceLayer->count() == 0) {
        if (turnWaterOff()) show(Dripping);
        winStep(Rinsing);
        playStep = Drying;
        playAniamtion(towel.atRest, "Pulse");
    }
    if (playStep == Drying && wetness == 0) {
        playPackAfter(1, voice("happy"));
        winLastStep(Drying);
        playStep = Finished;
        show(Fresh);
    }
}

void WashFaceLayer::updateWaterDrops() {
    for (auto& drop : shower.drops()) {
        shower.updateWaterDropBasicFunction(drop);
        if (std::abs(drop->position.x - middle().x) <= faceReach && drop->position.y <= drop->tag) {
            wetFace();
            drop->run(removeSelf());
        }
        faceLayer->removeBubbleByWaterDrop(drop);
    }
}

void WashFaceLayer::wetFace() {
    if (playStep != Wetting) return;
    if (wetness == 0) {
        stopSound(effectSoundId);
        playPack(voice("surp"));
    }
    wetness = std::min(wetness + dropWets, soaked);
    wetOverlay->opacity = int(wetness);
}

void WashFaceLayer::latherFace(Point finger) {
    if (isLathered || !isCollidedAsPositionWithOffset(finger, faceLayer->position - Point(0, 30), 210, 150)) return;
    if (startRubbing("snd_bubble.mp3")) show(Soaped);
    isLathered = faceLayer->latherFace(finger) >= enoughLather;
}

void WashFaceLayer::dryFace() {
    if (wetness == 0 || !isTowelOn(faceLayer)) return;
    wetness = std::max(wetness - towelTakes, 0.0f);
    wetOverlay->opacity = int(wetness);
    if (startRubbing("snd_towel.mp3")) show(Towelled);
}

void WashFaceLayer::touchBegan(const Touch& touch) {
    if (playStep == Lathering) soap.take(touch.at);
    if (playStep == Drying) towel.take(touch.at);
    if ((playStep == Wetting || playStep == Rinsing) && !shower.showerOn) {
        turnWaterOn(touch);
        show(playStep == Wetting ? Splashed : Rinsed);
    }
}

void WashFaceLayer::touchMoved(const Touch& touch) {
    followFinger(touch);
    if (soap.isHeld()) latherFace(touch.at);
    if (towel.isHeld()) dryFace();
}

void WashFaceLayer::touchEnded() {
    if (turnWaterOff()) show(playStep == Wetting ? Wet : Dripping);
    if (soap.isHeld()) {
        stopRubbing();
        soap.putBack();
        show(Soapy);
    }
    if (towel.isHeld()) {
        stopRubbing();
        towel.putBack();
        if (wetness < soaked) show(Damp);
    }
}

void WashFaceLayer::show(Mood mood) { character->playAfresh(std::to_string(mood), true); }

std::string WashFaceLayer::voice(const char* cry) const { return fmt::format("snd_{}{}.mp3", isOwnGame() ? "fennic_" : "", cry); }
