#include "Mirel/habit/routine/BrushTeethLayer.h"
#include "common/Paint.h"

namespace {
struct {
    Point character, brush;
} constexpr places[HabitFormat::Friends] = {
    {{500, H - 285}, {553, H - 312}},       {{508.5, H - 283.5}, {553.5, H - 312.5}}, {{510, H - 307}, {553, H - 312}},
    {{500, H - 283}, {553.5, H - 312.5}},   {{500, H - 320}, {549, H - 348.5}},     {{500, H - 285.5}, {571.5, H - 312}},
    {{522, H - 290}, {560, H - 297}},       {{500, H - 283.5}, {575, H - 285.5}},
};

constexpr Point cupFoot{908, H - 389}, cupMiddle{908, H - 322};
constexpr float toothpasteReach = 200, brushReach = 100, cupReach = 150;
constexpr Size teeth{88, 50}, brushAndHand{135, 150};   // are drawn so far around the laughing mouth
constexpr float full = 255;
constexpr int dabs = 3;
}

BrushTeethLayer::BrushTeethLayer(const std::string& folder, Form form, int who) : HabitFormat(folder, form), who(who) {
    initEnvironment();
    initGame();
}

void BrushTeethLayer::initEnvironment() {
    firstStage = add(Layer::create());
    firstStage->add(backdrop("01_back.jpg"));
    secondStage = add(Layer::create(), {W, 0});
    secondStage->add(backdrop("02_back.jpg"));

    auto rest = places[who].brush;
    foamA = secondStage->add(ownPicture("02_b_1"), rest + Point(-40, 0), 2);
    toothbrush = secondStage->add(Sprite::frame("02_b_2.png"), rest, 2);
    foamB = secondStage->add(ownPicture("02_b_4"), rest + Point(-20, 10), 2);
    standingCup = secondStage->add(Sprite::frame("02_c_1.png"), cupFoot, 3);
    standingCup->anchor = {0.5f, 0};
    heldCup = secondStage->add(Sprite::frame("02_d_5.png"), cupMiddle, 3);
    pouringCup = secondStage->add(packSkeleton("habit_tooth_2_d"), cupMiddle, 3);
    pouringCup->play("2", true);
}

void BrushTeethLayer::initGame() {
    char twin = who == Dabu ? 'b' : 'a';
    toothpaste = firstStage->add(packSkeleton("habit_tooth_1_{}", twin), {530, H - 303}, 1);
    toothpaste->play("0", true);
    toothpaste->onComplete([this](const TrackTime&) {
        if (!std::exchange(isToothpasteBusy, false)) return;
        toothpaste->play(fmt::format("after {}", ++toothpasteCount), true);
    });
    character = secondStage->add(packSkeleton("habit_tooth_2_{}", twin), places[who].character, 1);
    show(Ready);
    foamA->scale = foamB->scale = 0;
    showCup(Standing);

    sheets::add("02_e_4.png", ownPicture("02_e_4")->picture());   // unchecked
    initGageInterfaceLayer("02_e_1.png", "02_e_2.png", "02_e_3.png", "02_e_4.png", {767, H - 523});   // unchecked
    secondStage->add(gaugeLayer, {}, 3);     // above the friend's arm
}

// Mirel's and Dabu's lie in the sheet, side by side; the others' are files.
Ref<Sprite> BrushTeethLayer::ownPicture(const char* name) const {
    return who == Mirel || who == Dabu ? Sprite::frame("{}_{}.png", name, who == Dabu ? 1 : 0) : packSprite("{}.png", name);
}

void BrushTeethLayer::open() {
    instruct(1);
    startPlay();
}

void BrushTeethLayer::update(float) {
    if (playStep == Toothpaste && toothpasteCount == dabs) {
        winStep(Brushing);
        for (auto& stage : {firstStage, secondStage}) stage->run(moveBy(2, {-W, 0}));
        showGageInterfaceLayer();
    }
    if (playStep == Brushing && level == full) {
        if (isBrushHeld) putBrushBack();
        toothbrush->visible = false;
        winStep(Rinsing);
        playAniamtion(standingCup, "Pulse");
        clearAwayGageInterfaceLayer();
    }
    if (playStep == Rinsing && cup == AtMouth) {
        level = std::max(level - 2, 0.0f);
        foamA->opacity = foamB->opacity = int(level);
        if (level > 0) return;
        putCupBack();
        playAniamtion(standingCup, "Stop");
        giveCard("03.png", 2);
        playStep = Finished;
        playPackAfter(1, who == Mirel ? "snd_mirel_happy.mp3" : who == Dabu ? "snd_dabu_happy.mp3" : "snd_happy.mp3");   // unchecked
        show(Gleaming);
        endGameAfter(4);
        holdPlay();
    }
}

void BrushTeethLayer::winStep(Step next) {
    int card = playStep + (who == Dabu ? 3 : 0);
    giveCard(fmt::format("0{}.png", card), card - 1);
    instruct(next, 2);
    playStep = next;
}

void BrushTeethLayer::touchBegan(const Touch& touch) {
    bool wantsPaste = playStep == Toothpaste && !isToothpasteBusy && toothpasteCount < dabs;
    bool isNear = isCollidedAsPositionWithOffset(touch.at, toothpaste->position, toothpasteReach);
    if (wantsPaste && (isNear || isPaintedAt(toothpaste, touch.at))) {   // the hand that taps it is drawn with it
        playPack("snd_paste.mp3");
        isToothpasteBusy = true;
        toothpaste->play(std::to_string(toothpasteCount + 1));
    }
    if (playStep == Brushing && !isBrushHeld && isAtMouth(touch.at, brushAndHand)) {
        isBrushHeld = true;
        toothbrush->position = touch.at;
        playEffectGetId(pack("snd_chika.mp3"), true);
        show(Busy);
    }
    if (playStep == Rinsing && cup == Standing) {
        showCup(Held);
        carryCup(touch.at);
    }
}

void BrushTeethLayer::moved(const Touch& touch) {
    if (isBrushHeld) {
        toothbrush->position = touch.at;
        if (level < full && isAtMouth(touch.at, teeth)) brush();
    }
    if (cup != Standing) carryCup(touch.at);
}

void BrushTeethLayer::ended(const Touch&) {
    if (isBrushHeld) putBrushBack();
    if (cup == AtMouth) show(Resting);
    if (cup != Standing) putCupBack();
}

// Some have it beside their middle.
bool BrushTeethLayer::isAtMouth(Point finger, Size drawn) const {
    auto mouth = character->position + character->bonePosition("grin");
    return isCollidedAsPositionWithOffset(finger, character->position, brushReach) ||
        isCollidedAsPositionWithOffset(finger, mouth, drawn.width, drawn.height);
}

// In five beats the foam swells twice, sinks twice, and then catches up with the level.
void BrushTeethLayer::brush() {
    level = std::min(level + 0.8f, full);
    float size = foamA->scale.x;
    if (foamBeat < 2) size *= 1.05f;
    else if (foamBeat < 4) size *= 0.96f;
    else size = size < 1.5f ? level * 0.02f : 1.5f;
    foamA->scale = foamB->scale = size;
    foamBeat = (foamBeat + 1) % 5;
    progressGageInterfaceLayer(level / full);
    character->setSlotAlpha("stains", 1 - level / full);
}

void BrushTeethLayer::putBrushBack() {
    isBrushHeld = false;
    stopSound(effectSoundId);
    toothbrush->position = places[who].brush;
    show(Resting);
}

void BrushTeethLayer::carryCup(Point to) {
    heldCup->position = pouringCup->position = to;
    manageCupSpillingWater();
}

void BrushTeethLayer::manageCupSpillingWater() {
    bool isNear = isCollidedAsPositionWithOffset(pouringCup->position, character->position, cupReach);
    if (isNear == (cup == AtMouth)) return;
    showCup(isNear ? AtMouth : Held);
    show(isNear ? Busy : Resting);
    if (isNear) playEffectGetId(pack("snd_gaggle.mp3"), true);
    else stopSound(effectSoundId);
}

void BrushTeethLayer::putCupBack() {
    stopSound(effectSoundId);
    showCup(Standing);
}

void BrushTeethLayer::showCup(Cup now) {
    cup = now;
    standingCup->visible = cup == Standing;
    heldCup->visible = cup == Held;
    pouringCup->visible = cup == AtMouth;
}

void BrushTeethLayer::show(Mood mood) {
    character->playAfresh(std::to_string(mood), true);
    character->setSlotAlpha("stains", playStep <= Brushing ? 1 - level / full : 0);
}
