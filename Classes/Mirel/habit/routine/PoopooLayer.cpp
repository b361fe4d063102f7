#include "Mirel/habit/routine/PoopooLayer.h"
#include "task/Motions.h"

namespace {
struct {
    Point start, hint, toilet, flush;
} constexpr places[HabitFormat::Friends] = {
    {{135, H - 374}, {338, H - 211}, {492, H - 275}, {422, H - 299}},
    {{127.5, H - 358.5}, {338, H - 211}, {493.5, H - 270}, {415.5, H - 285.5}},
    {{147, H - 380}, {339.5, H - 186.5}, {495.5, H - 279.5}, {397, H - 308.5}},
    {{135, H - 373.5}, {338, H - 211}, {488, H - 274}, {418, H - 301}},
    {{154.5, H - 333}, {338, H - 169}, {490.5, H - 227}, {403.5, H - 250}},
    {{157, H - 348.5}, {351, H - 144}, {488.5, H - 262}, {418, H - 263.5}},
    {{166, H - 350}, {386, H - 145}, {485, H - 261}, {386, H - 307}},
    {{149, H - 347}, {338, H - 181}, {491, H - 268}, {390.5, H - 306}},
};

constexpr float leverUp = 30, leverDown = -15;
constexpr Rect toilet{380, H - 496, 224, 330};   // from its lid to its foot; whoever sits there
constexpr int narrationTag = 0;
}

PoopooLayer::PoopooLayer(const std::string& folder, Form form, int who) : HabitFormat(folder, form), who(who) {
    initEnvironment();
    initGageInterfaceLayer("1_d_1.png", "1_d_2.png", "1_d_3.png", "1_d_4.png", {767, H - 526});
    firstView->add(gaugeLayer);
}

void PoopooLayer::initEnvironment() {
    firstView = addView("1_bg.jpg", {0, 0});
    paperRoll = firstView->add(fitting("1_e_1.png"), {257, H - 275});
    dragHint = firstView->add(Sprite::frame("1_a_9.png"), places[who].hint);
    playAniamtion(dragHint, "Jump");
    paperHint = firstView->add(Sprite::frame("2_c_2.png"), {320, H - 400}, 5);
    paperHint->rotation = -90;
    paperHint->run(bob({0, -10}, 0.5f, 0.5f));
    init3ChainCharacterModel();
    paperPiece = firstView->add(Sprite::frame("1_c_5.png"), {260, H - 367});
    paperHint->visible = paperPiece->visible = false;

    rightView = addView("2_bg.jpg", {W, 0});
    flushAnimation = rightView->add(character("2_a"), places[who].flush);
    flushAnimation->play("1", true);
    rightView->add(Sprite::frame("2_b.png"), {455, H - 491})->visible = who == Mirel || who == Dabu;
    flushLever = rightView->add(fitting("2_c_1.png"), {684, H - 384});
    flushLever->anchor = {0.73f, 0.52f};
    flushLever->rotation = leverUp;
    leverHint = rightView->add(Sprite::frame("2_c_2.png"), {579, H - 391});
    playAniamtion(leverHint, "Bounce");

    lowerView = addView("3_bg.jpg", {0, -H});
    lowerViewAnimation = lowerView->add(packSkeleton("habit_poo_3_a"), isOwnGame() ? Point(518, H - 334) : Point(487.5, H - 311.5));
    lowerViewAnimation->play("1", true);
    lowerViewAnimation->onComplete([this](const TrackTime& t) { if (playStep == Plopping && t.loops == 2) fetchPaper(); });
}

// One friend in three skeletons, which take over from each other.
void PoopooLayer::init3ChainCharacterModel() {
    walkingCharacter = firstView->add(character("1_a"), places[who].start);
    seatedCharacter = firstView->add(character("1_b"), places[who].toilet);
    finishingCharacter = firstView->add(character("1_c"), places[who].toilet);
    walkingCharacter->play("1", true);
    seatedCharacter->visible = finishingCharacter->visible = false;

    // Out of sight by then, it still keeps the time: pushing if the finger has stayed, else at rest.
    seatedCharacter->onComplete([this](const TrackTime& t) {
        if (playStep != Pushing || !pushDone || t.loops != 2) return;
        playStep = Plopping;
        slideViews(lowerView, {0, H});
    });
    finishingCharacter->onComplete([this](const TrackTime& t) {
        if (t.track != 1 || playStep != Wiping || !paperDropped) return;
        playStep = Flushing;
        giveCard("03.png", 2);
        instruct(4, 2);
        playAniamtion(paperRoll, "Stop");
        slideViews(rightView, {-W, 0});
    });
}

Layer* PoopooLayer::addView(const char* background, Point at) {
    auto view = add(Layer::create(), at);
    view->add(backdrop(background));
    return view;
}

// Mirel's files have names and places of their own.
Ref<Sprite> PoopooLayer::fitting(const char* name) const { return who == Mirel ? Sprite::frame(name) : packSprite(name); }
Ref<Skeleton> PoopooLayer::character(const char* name) const { return packSkeleton(std::string(who == Mirel ? "habit_poo_" : "") + name); }

void PoopooLayer::open() {
    playPack("snd_voice.mp3");
    run(sequence(wait(isOwnGame() ? 2 : 0), [this] { say("narr_01.mp3"); }), narrationTag);
    startPlay();
}

void PoopooLayer::sitDown() {
    playStep = Pushing;
    instruct(2, 1);
    giveCard("01.png", 0);
    dragHint->visible = walkingCharacter->visible = false;
    seatedCharacter->visible = true;
    seatedCharacter->playAfresh("1", true);
    showGageInterfaceLayer();
}

void PoopooLayer::update(float dt) {
    if (playStep == Pushing && pushHeld && !pushDone) push(dt);
}

void PoopooLayer::push(float dt) {
    pushProgress = std::min(pushProgress + dt * 0.2f, 1.0f);
    progressGageInterfaceLayer(pushProgress);
    if (pushProgress < 1) return;
    pushDone = true;
    setPlayEnable(false);
    playPackAfter(1, "snd_good.mp3");
    giveCard("02.png", 1);
    say("narr_03.mp3");
    clearAwayGageInterfaceLayer();
    seatedCharacter->visible = false;
    finishingCharacter->visible = true;
    finishingCharacter->playAfresh("1", true);
}

void PoopooLayer::fetchPaper() {
    playStep = Wiping;
    playAniamtion(paperRoll, "Pulse");
    paperHint->visible = true;
    slideViews(lowerView, {0, -H});
}

void PoopooLayer::flush() {
    playStep = Finished;
    leverHint->visible = false;
    flushAnimation->playAfresh("2", true);
    flushLever->run(rotateTo(0.5f, leverUp));
    playPack("snd_water.mp3");
    giveCard("04.png", 3);
    endGameAfter(5);
}

void PoopooLayer::slideViews(Layer* other, Point by) {
    firstView->run(moveBy(2, by));
    other->run(moveBy(2, by));
    after(2, [this] { setPlayEnable(true); });
}

void PoopooLayer::touchBegan(const Touch& touch) {
    if (playStep == Hurrying && (walkingCharacter->box().has(touch.at) || isSpriteTouched(dragHint, touch))) {
        hush();                                       // who has caught her needn't be told to
        stop(narrationTag);
        playPack("snd_catch.mp3");
        draggedNode = walkingCharacter;
    }
    if (playStep == Pushing && !pushDone && seatedCharacter->box().has(touch.at)) {
        pushHeld = true;
        playEffectGetId(pack("snd_power.mp3"), true);
        seatedCharacter->playAfresh("2", true);
    }
    if (playStep == Plopping && !lowerViewTapped) {
        lowerViewTapped = true;
        setPlayEnable(false);
        playPack("snd_touch.mp3");
        lowerViewAnimation->playAfresh("2", true);
    }
    if (playStep == Wiping && !paperDropped && (isSpriteTouched(paperRoll, touch) || isSpriteTouched(paperHint, touch))) {
        draggedNode = paperPiece;
        paperPiece->position = touch.at;
        paperPiece->visible = true;
        playAniamtion(paperRoll, "Stop");
    }
    if (playStep == Flushing && (isSpriteTouched(flushLever, touch) || isSpriteTouched(leverHint, touch))) {
        draggedNode = flushLever;
        leverStartRotation = flushLever->rotation;
        touchStartAngle = getAngleOffset(flushLever->position, touch.at);
    }
}

void PoopooLayer::moved(const Touch& touch) {
    if (draggedNode == walkingCharacter && playStep == Hurrying) {
        walkingCharacter->position = touch.at;
        if (toilet.has(touch.at) && !touch.isTap()) sitDown();
    }
    if (draggedNode == paperPiece && !paperDropped) {
        paperPiece->position = touch.at;
        if (!toilet.has(touch.at) && !finishingCharacter->box().has(touch.at)) return;
        paperDropped = true;
        paperHint->visible = paperPiece->visible = false;
        setPlayEnable(false);
        playPack("snd_paper.mp3");
        playPackAfter(2, "snd_smile.mp3");
        finishingCharacter->playAfresh("2", false, 1);
    }
    if (draggedNode == flushLever && playStep == Flushing) {
        flushLever->rotation = getAngleOffset(flushLever->position, touch.at) - touchStartAngle + leverStartRotation;
        if (flushLever->rotation <= leverDown) flush();
    }
}

void PoopooLayer::ended(const Touch&) {
    if (playStep == Hurrying) walkingCharacter->position = places[who].start;
    if (std::exchange(pushHeld, false)) {
        stopSound(effectSoundId);                     // also when the finger has stayed into the next view
        if (playStep == Pushing) {
            progressGageInterfaceLayer(pushProgress = 0);
            seatedCharacter->playAfresh("1", true);
        }
    }
    if (draggedNode == paperPiece && !paperDropped) {
        paperPiece->visible = false;
        playAniamtion(paperRoll, "Pulse");
    }
    if (flushLever->rotation > leverUp) flushLever->rotation = leverUp;   // turned the wrong way, it falls back
    draggedNode = nullptr;
}
