#include "Mirel/habit/routine/WakeupLayer.h"
#include "task/Motions.h"

namespace {
// All places count from the top of the room.
Point inRoom(Point at) { return {at.x, H - at.y}; }

struct Layout {
    Point windowLeftAt, windowRightAt, curtainLeftAt, curtainRightAt, topAt, lightAt, bedAt, blanketAt, sleeperAt;
};
constexpr Layout usual{{313, 214}, {709, 215}, {288, 230}, {726, 230}, {508, 121}, {520, 448}, {522, 555}, {528, 662}, {522, 555}};
constexpr Layout layouts[HabitFormat::Friends] = {
    usual,
    {{340, 212}, {682.5, 212.5}, {287, 217}, {720, 217}, {514, 135}, {447, 424.5}, {523.5, 574}, {528.5, 662}, {523.5, 574}},
    usual,
    {{338, 220}, {684.5, 216}, {293, 180.5}, {737, 180.5}, {516.5, 56.5}, {481, 445.5}, {522.5, 560}, {528.5, 662.5}, {522.5, 560}},
    {{313.5, 219}, {714.5, 218}, {287.5, 225.5}, {728, 225.5}, {509.5, 119.5}, {525.5, 396}, {515.5, 566}, {528.5, 663}, {525.5, 526}},
    {{315.5, 214}, {709, 214}, {288.5, 229.5}, {726.5, 229.5}, {508.5, 100}, {486, 373.5}, {522.5, 555.5}, {528.5, 662.5}, {522.5, 555.5}},
    {{313, 217}, {709, 217}, {287, 224.5}, {728, 224.5}, {508, 121}, {479.5, 445}, {520, 568.5}, {528.5, 662.5}, {520, 568.5}},
    {{339, 216}, {682.5, 216}, {296.5, 212}, {732.5, 212}, {508.5, 83}, {477, 358}, {522, 548.5}, {528, 662}, {522, 548.5}},
};

struct {
    const char *clock = "habit_wake_c", *sleeper = "habit_wake_d", *voice = "", *icon = "j_4.png", *lastCard = "04.png";
} constexpr sleepers[HabitFormat::Friends] = {
    {.voice = "mirel_"}, {}, {"habit_wake_c", "habit_wake_i", "dabu_", "j_5.png", "05.png"}, {"habit_wake_d", "habit_wake_e"},
    {}, {"hobby_wake_c", "hobby_wake_d"}, {}, {"habit_wake_d", "habit_wake_e"},
};

struct {
    int who;
    const char* frame;
    Point at;
} constexpr belongings[] = {
    {1, "i_1.png", {273.5, 381}}, {3, "i_1.png", {273.5, 391.5}}, {4, "i_1.png", {116, 367.5}}, {4, "i_2.png", {921.5, 449}},
    {7, "c_1.png", {512, 285}},
};

constexpr float roomHeight = 780;
constexpr float curtainGives = 0.0024f;      // of its width, for each point that the finger goes
constexpr int lastPull = 4;
constexpr int alarmTag = 1;

// The arrow lies on the curtain, and goes with it when it is only drawn a little.
float curtainHintX(float outwards, float drawn) { return 507 + outwards * (29 + drawn); }
}

WakeupLayer::WakeupLayer(const std::string& folder, Form form, int who) : HabitFormat(folder, form), who(who) {
    initEnvironment();
    initGame();
}

void WakeupLayer::initEnvironment() {
    auto& layout = layouts[who];
    auto put = [this](auto node, Point at, int z = 0) { return roomLayer->add(node, inRoom(at), z); };
    roomLayer = add(Layer::create());
    for (auto& thing : belongings)
        if (thing.who == who) put(Sprite::frame(thing.frame), thing.at, 1);
    put(packSprite("back.jpg"), {})->anchor = {0, 1};
    put(Sprite::frame("d_1.png"), layout.bedAt);
    for (int i = 0; i <= lastPull; i++) {
        blanket[i] = put(Sprite::frame("e_{}.png", i + 1), {i == lastPull ? 277 : layout.blanketAt.x, layout.blanketAt.y}, 1);
        blanket[i]->visible = i == 0;
    }
    clock = put(packSkeleton(sleepers[who].clock), {744, 498});
    hang(windows[0], "a_1.png", "a_2.png", layout.windowLeftAt, 0);
    hang(windows[1], "a_3.png", "a_4.png", layout.windowRightAt, 0);
    if (isOwnGame() || who == Mirel) put(packSprite("back2.jpg"), {})->anchor = {0, 1};
    hang(curtains[0], "b_1.png", "b_2.png", layout.curtainLeftAt, 1);
    hang(curtains[1], "b_3.png", "b_4.png", layout.curtainRightAt, 1);
    lightPicture = put(Sprite::frame("f_1.png"), layout.lightAt);
    lightPicture->visible = false;
    put(Sprite::frame("g_1.png"), layout.topAt);

    for (auto& window : windows) {
        window.hint = put(Sprite::frame("k_2.png"), {507 + window.outwards * 79, 160});
        window.hint->visible = false;
        playAniamtion(window.hint, "Jump");
    }
    for (auto& curtain : curtains) {
        bool isLeft = curtain.outwards < 0;
        curtain.hint = put(Sprite::frame("k_1.png"), {curtainHintX(curtain.outwards, 0), 360}, isLeft && !isOwnGame() ? 2 : 0);
        curtain.hint->anchor = {isLeft ? 1 : 0, 0.5f};
        curtain.hint->flippedX = !isLeft;
        playAniamtion(curtain.hint, "Bounce");
    }
}

// Both pictures have their middle at the place; the closed one gives way towards its outer edge.
void WakeupLayer::hang(Half& half, const char* closed, const char* open, Point at, float hingeHeight) {
    half.closed = roomLayer->add(Sprite::frame(closed));
    auto [width, height] = half.closed->size;
    half.closed->anchor = {half.outwards < 0 ? 0 : 1, hingeHeight};
    half.closed->position = inRoom(at) + Point(half.outwards * width / 2, (hingeHeight - 0.5f) * height);
    half.open = roomLayer->add(Sprite::frame(open), inRoom(at));
    half.open->visible = false;
}

void WakeupLayer::initGame() {
    sleeper = roomLayer->add(packSkeleton(sleepers[who].sleeper), inRoom(layouts[who].sleeperAt));
    sleeper->play(std::to_string(Asleep), true);
    sleeper->onComplete([this](const TrackTime& move) {
        if (move.animation == std::to_string(Tickled) && isTickled) laugh();
    });
    initGageInterfaceLayer("j_1.png", "j_2.png", "j_3.png", sleepers[who].icon, inRoom({500, 336}));
    roomLayer->add(gaugeLayer, {}, isOwnGame() ? 0 : 2);
}

void WakeupLayer::open() {
    instruct(1);
    after(1, [this] { playEffectGetId(pack(voice("sleep")), true); });
    startPlay();
}

void WakeupLayer::update(float dt) {
    switch (playStep) {
        case Airing:
            if (!areOpen(windows)) return;
            winStep(Alarm);
            lightPicture->visible = true;
            lightPicture->opacity = 0;
            lightPicture->run(fadeIn(1));
            break;
        case Alarm: updateColckState(dt); break;
        case Uncovering:
            if (blanketPulls < lastPull) break;
            winStep(Rubbing);
            tickleHint = roomLayer->add(Sprite::frame("k_2.png"), blanket[0]->position + Point(-40, 75), 2);
            tickleHint->run(bob({80, 0}, 0.5f, 0.5f));
            showGageInterfaceLayer();
            break;
        case Rubbing:
            if (gaugeValue >= 1) wakeUp();
            break;
        case Finished: break;
    }
    touchOffset = roomLayer->position = Point(0, std::min(roomLayer->position.y + 2, roomHeight - H));
}

void WakeupLayer::updateColckState(float dt) {
    if (clockState == Silent) {
        clockState = Ringing;
        run(sequence(wait(2), [this] { playEffectGetId(pack("snd_alarm.mp3"), true); }), alarmTag);
        clock->play("2", true);
    }
    if (clockState == Tapped && (clockTapTime += dt) >= 4.5f) {
        winStep(Uncovering);
        sleeper->play(std::to_string(Asleep), true);
        playAniamtion(blanket[0], "Pulse");
    }
}

void WakeupLayer::winStep(Step next) {
    instruct(next, 2);
    giveCard(fmt::format("0{}.png", int(playStep)), playStep - 1);
    playStep = next;
}

void WakeupLayer::wakeUp() {
    stopSound(effectSoundId);
    endGameAfter(4);
    holdPlay();
    giveCard(sleepers[who].lastCard, 3);
    playPack(voice("happy"));
    playStep = Finished;
    sleeper->playAfresh(std::to_string(Awake), true);
    clearAwayGageInterfaceLayer();
}

void WakeupLayer::touchBegan(const Touch& touch) {
    touchBeganAt = touch.at;
    auto isTouched = [&](const Half& half) { return !half.isDone && isSpriteTouched(half.closed, touch); };
    if (playStep == Airing && !areOpen(curtains)) {
        for (auto& curtain : curtains)
            if (isTouched(curtain) && (!heldCurtain || touch.at.x > W / 2)) heldCurtain = &curtain;   // they overlap a little
        if (heldCurtain) curtainStartScale = heldCurtain->closed->scale.x;
    } else if (playStep == Airing) {
        if (auto window = std::ranges::find_if(windows, isTouched); window != windows.end()) openWindow(*window);
    }
    if (playStep == Alarm && clockState == Ringing && clock->box().has(touch.at - roomLayer->position)) stopClock();
    if (playStep == Uncovering && isSpriteTouched(blanket[0], touch)) pullBlanket();
    isRubbing = playStep == Rubbing && isSpriteTouched(blanket[0], touch);
}

void WakeupLayer::moved(const Touch& touch) {
    if (heldCurtain) drawCurtain(*heldCurtain, touch.at.x);
    if (isRubbing && playStep == Rubbing && isSpriteTouched(blanket[0], touch)) rub();
}

void WakeupLayer::ended(const Touch&) {
    heldCurtain = nullptr;
    if (playStep == Rubbing) tickleHint->visible = true;   // and more
}

void WakeupLayer::drawCurtain(Half& curtain, float fingerX) {
    float width = std::min(curtainStartScale - curtainGives * curtain.outwards * (fingerX - touchBeganAt.x), 1.0f);
    curtain.closed->scale = {width, 1};
    curtain.hint->position.x = curtainHintX(curtain.outwards, (1 - width) * curtain.closed->size.width);
    if (curtain.isDone || width > 0.5f) return;
    curtain.isDone = curtain.open->visible = true;
    curtain.closed->visible = curtain.hint->visible = false;
    playPack("snd_curtain.mp3");
    if (!areOpen(curtains)) return;
    say("narr_01_1.mp3");
    for (auto& window : windows) window.hint->visible = true;
}

void WakeupLayer::openWindow(Half& window) {
    playPack("snd_window.mp3");
    window.isDone = true;
    window.hint->visible = false;
    window.closed->run(together(scaleTo(0.2f, 0.8f), skewTo(0.2f, {window.outwards * -20, 0})));
    after(0.2f, [&window] {
        window.closed->visible = false;
        window.open->visible = true;
    });
}

void WakeupLayer::stopClock() {
    clockState = Tapped;
    clock->play("2");
    clock->queue("2");
    after(1.84f, [this] {
        stop(alarmTag);                      // a very quick child is here before the bell, which would then ring for ever
        playEffectGetId("sound/game_base_5.mp3");
    });
    stir(Startled);
}

void WakeupLayer::pullBlanket() {
    playPack("snd_bed.mp3");
    if (blanketPulls < lastPull) {
        blanket[blanketPulls]->visible = false;
        blanket[++blanketPulls]->visible = true;
        if (blanketPulls < lastPull) playAniamtion(blanket[blanketPulls], "Pulse");
        if (blanketPulls == lastPull && isOwnGame()) playPack("snd_mirel_bed.mp3");
    }
    stir(Stirred);
}

void WakeupLayer::rub() {
    tickleHint->visible = false;
    isTickled.note();
    gaugeValue = std::min(gaugeValue + (isOwnGame() ? 0.005f : 0.003f), 1.0f);
    if (sleeper->playing(0) == std::to_string(Asleep)) laugh();
    progressGageInterfaceLayer(gaugeValue);
}

void WakeupLayer::laugh() {
    stir(Tickled);
    hush();
    effectSoundId = playPack(voice("smile"));
}

// The sleeper stirs, and dozes off again.
void WakeupLayer::stir(Mood mood) {
    sleeper->playAfresh(std::to_string(mood));
    sleeper->queue(std::to_string(Asleep), true);
}

std::string WakeupLayer::voice(const char* cry) const { return fmt::format("snd_{}{}.mp3", sleepers[who].voice, cry); }
