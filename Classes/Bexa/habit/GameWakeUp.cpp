#include "Bexa/habit/GameWakeUp.h"
#include "common/Paint.h"
#include "task/Motions.h"

const InMenu<GameWakeUp> inMenu{Theme::Bexa, 1, 0};

namespace {
// The little ones' morning, and the big ones'. The picture is taller than the screen: places count down from its top.
struct {
    const char *prefix, *soundSuffix;
    int alarmSound, firstCard;
    Point clock, beds[4];
    const char* joys[4];
} constexpr mornings[] = {
    {"2_", "_1", 2, 5, {512, -246}, {{195, -675}, {408, -680}, {622, -663}, {827, -672}},
     {"snd_mini_yaho_1.mp3", "snd_mini_yaho_2.mp3", "snd_mini_yaho_3.mp3", "snd_mini_yaho_4.mp3"}},
    {"", "", 1, 1, {511, -249}, {{828, -666}, {616, -666}, {395, -664}, {193, -665}},
     {"snd_quon_yaho.mp3", "snd_bexa_yaho.mp3", "snd_valo_yaho.mp3", "snd_jorb_yaho.mp3"}},
};
constexpr Rect alarmArea{370, 440, 265, 390};      // with the arrow over it
constexpr float rubbingRange = 300, percentAtFirst = 10, percentPerPoint = 0.02f;
constexpr int reaction = 2;        // the track of ringing and stirring
}

void GameWakeUp::initGame() {
    alarm = Silent;
    wokenCount = 0;
    current = openGauge = nobody;
    rubbingSoundId = effects::none;
    sleepers.clear();
}

void GameWakeUp::makeBg() {
    auto& morning = mornings[variant];
    background = stage->add(packSprite("wakeup_{}back.png", morning.prefix), {0, H});
    background->anchor = {0, 1};
    alarmClock = background->add(packSkeleton("wakeup_{}a", morning.prefix), morning.clock + Point(0, background->size.height));
    alarmClock->play("1", true);
    for (int i = 0; i < itemSlotCount; i++) sleepers.push_back(makeSleeper(i));
    arrow = background->add(Sprite::frame("arrow_pink.png"), alarmClock->position + Point(0, 200), 1);
    arrow->visible = false;

    narrateAfter(1, 1);
    after(2, [this] {
        touchEnabled = arrow->visible = true;
        arrow->run(beckon());
    });
}

GameWakeUp::Sleeper GameWakeUp::makeSleeper(int index) {
    auto& morning = mornings[variant];
    Point top{0, background->size.height}, at = top + Point(512, -375);
    auto figure = background->add(packSkeleton("wakeup_{}{}", morning.prefix, "bcde"[index]), top + morning.beds[index]);
    figure->play("1", true);

    auto piece = [&](int number) { return fmt::format("wakeup_{}{}_{}.png", morning.prefix, "fghi"[index], number); };
    auto gauge = background->add(Node::create(), {}, 1);
    gauge->visible = false;
    auto tube = gauge->add(Sprite::frame(piece(1)), at);
    auto timer = gauge->add(makeBar(piece(2), percentAtFirst), at);
    auto badge = gauge->add(Sprite::frame("wakeup_f_3.png"), at - Point(tube->size.width / 2, 0), 10);
    badge->add(Sprite::frame(piece(4)), badge->middle());
    return {figure, gauge, timer};
}

// Between the clock's end and the sleepers' turn no touch is heard.
bool GameWakeUp::touchBegan(const Touch& touch) {
    alarm == Stopped ? chooseSleeper(touch) : pressAlarm(background->toLocal(touch.at));
    return true;
}

void GameWakeUp::touchMoved(const Touch& touch) {
    if (!touchEnabled) return;
    if (alarm != Stopped) slideOverAlarm(background->toLocal(touch.at));
    else if (current != nobody) rub(touch);
}

void GameWakeUp::touchEnded(const Touch&) {
    if (!touchEnabled) return;
    if (alarm == Ringing) stopAlarm();
    if (current == nobody) return;
    leaveSleeper();
    current = nobody;
}

// ---- the alarm clock

void GameWakeUp::pressAlarm(Point at) {
    if (alarm != Silent || !alarmArea.has(at)) return;
    ring(1.03f);
    playPack("snd_alarm_{}.mp3", mornings[variant].alarmSound);
    arrow->remove();
}

void GameWakeUp::slideOverAlarm(Point at) {
    if (alarmArea.has(at) == (alarm == Ringing)) return;
    if (alarm == Silent) return ring(1.1f);
    alarm = Silent;
    alarmClock->stopActions();
    alarmClock->scale = 1;
}

void GameWakeUp::ring(float swell) {
    alarm = Ringing;
    alarmClock->scale = 1;
    alarmClock->run(pulse(swell));
}

void GameWakeUp::stopAlarm() {
    alarm = Stopped;
    touchEnabled = false;
    alarmClock->stopActions();
    alarmClock->scale = 1;
    alarmClock->playAfresh("2", false, reaction);
    sparkle(background, alarmClock->position, {80, 80});
    background->run(moveBy(4, {0, background->size.height - H}));
    afterLoops(alarmClock, reaction, 1, [this] {
        alarmClock->playAfresh("1", true);
        touchEnabled = true;
        narrateAfter(1, 2);
    });
}

// ---- the sleepers

void GameWakeUp::chooseSleeper(const Touch& touch) {
    auto chosen = frontAt(sleepers, touch.at, [](auto& one) { return one.isAwake ? nullptr : one.figure.get(); });
    if (!chosen) return;
    current = int(chosen - sleepers.data());
    if (openGauge != nobody && openGauge != current) {      // who was left half awake dozes off again
        sleepers[openGauge].gauge->visible = false;
        sleepers[openGauge].timer->percent = percentAtFirst;
    }
    openGauge = current;
    chosen->gauge->visible = true;
    reachSleeper();
    rub(touch);
}

void GameWakeUp::rub(const Touch& touch) {
    auto& sleeper = sleepers[current];
    if (sleeper.figure->position.distance(background->toLocal(touch.at)) > rubbingRange) return leaveSleeper();
    if (isInReach) sleeper.timer->percent += percentPerPoint * touch.at.distance(touch.before);
    else reachSleeper();
    sleeper.timer->percent < 100 ? stirSleeper() : wakeSleeper();
}

void GameWakeUp::reachSleeper() {
    isInReach = true;
    rubbingSoundId = playEffect(pack("snd_{}{}.mp3", current + 1, mornings[variant].soundSuffix), true);
}

void GameWakeUp::stirSleeper() {
    auto figure = sleepers[current].figure;
    if (!figure->isPlaying(reaction)) figure->playAfresh("2", true, reaction);
}

void GameWakeUp::leaveSleeper() {
    isInReach = false;
    sleepers[current].figure->playAfresh("1", true);
    stopSound(rubbingSoundId);
}

void GameWakeUp::wakeSleeper() {
    auto& sleeper = sleepers[current];
    sleeper.isAwake = true;
    sleeper.figure->playAfresh("3", true);
    sleeper.timer->percent = 100;
    sleeper.gauge->run(sequence(wait(1), hide()));
    touchEnabled = false;
    stopSound(rubbingSoundId);
    playPack(mornings[variant].joys[current]);
    auto twinkles = BlingBling::createWithRemoveDelay({180, 180}, BlingBling::Twinkles, 1.5f, 0, 1.5f, true);
    background->add(twinkles, sleeper.figure->position, 10)->anchor = {0.5f, 0.5f};
    after(1, [this] { showCard(); });
}

void GameWakeUp::showCard() {
    showGetItemPopup(sheets::find(fmt::format("{}.png", mornings[variant].firstCard + current)), current);
    current = nobody;
    if (++wokenCount == itemSlotCount) after(3.5f, [this] { endGame(); });
    else touchEnabled = true;
}
