#include "Mirel/song/cub/BearTummy.h"

namespace {
constexpr float tapWorth = 3, refillWorth = 0.5f, gaugeY = H - 62;

enum NapperMove { Nap = 1, Stir, Stretch, Listen, Startle, Grumble, Laugh };
enum BearMove { Ache = 1, FirstToot, LastToot = 6, CaughtOut, Relieved };
}

void BearTummy::build() {
    SetObject();
    CreateCharacter();
    every(0.02f, [this](float dt) { gameSchedule(dt); });
}

void BearTummy::SetObject() {
    sheets::load(pack("source/1/songGame_11_1_1_source.plist"));
    add(backdrop("source/1/bear_1_back.jpg"));
    auto frame = add(Sprite::frame("bear_1_c_1.png"));
    frame->position = {frame->size.width * 0.125f + 459, gaugeY};
    gaugeBar = add(ProgressBar::create(sheets::find("bear_1_c_2.png")));
    gaugeBar->position = {gaugeBar->size.width * 0.125f + 461, gaugeY};
    gaugeBar->percent = gaugeValue;
    for (int n : {3, 4}) add(Sprite::frame("bear_1_c_{}.png", n), {frame->size.width * -0.25f + 379, gaugeY});
}

void BearTummy::CreateCharacter() {
    napper = add(packSkeleton("json/bear_1_b"), {209, H - 387});
    bear = add(packSkeleton("json/bear_1_a"), {696, H - 293});
    loopMove(napper, Nap);
    loopMove(bear, Ache);
    eventThreshold = 4 + dice(3);
    startEnemyRand();

    for (int move : {Stir, Stretch}) whenDone(napper, move, [this] { wakeOrDoze(); });
    whenDone(napper, Nap, [this] { if (std::exchange(eventBusy, false)) eventTicks = 0; });
    whenDone(napper, Listen, [this] { if (!reacting) napAgain(); });
    whenDone(napper, Startle, [this] { startMove(napper, Grumble); });
    whenDone(napper, Grumble, [this] {
        napAgain();
        loopMove(bear, Ache);
        reacting = false;
        startEnemyRand();
    });

    bear->onComplete([this](const TrackTime& done) {
        if (done.track == Ache && done.loops % 2 == 1 && !song->ending) moanId = playPack("sound/s11_g1_mirel_idle.mp3");
    });
    for (int toot = FirstToot; toot <= LastToot; toot++)
        whenDone(bear, toot, [this] {
            reacting = false;
            if (idleTime > 0.4f) loopMove(bear, Ache);
        });
    whenDone(bear, Relieved, [this] { song->finishStage(); }, 3);
}

// The napper

void BearTummy::startEnemyRand() { every(0.2f, [this](float) { EnemyRand(); }, "EnemyRand"); }

void BearTummy::EnemyRand() {
    if (++eventTicks < eventThreshold || eventBusy) return;
    eventBusy = true;
    tapForbidden = false;
    startMove(napper, Stir + dice(2));
}

void BearTummy::wakeOrDoze() {
    tapForbidden = coin();
    loopMove(napper, tapForbidden ? Listen : Nap);
    if (tapForbidden) playThemeEffect("ui_base_5.mp3");
}

void BearTummy::napAgain() {
    loopMove(napper, Nap);
    eventBusy = tapForbidden = false;
    eventTicks = 0;
}

// The bear

void BearTummy::touchEnded(Point finger) {
    if (stageFinished) return;
    showEffect(finger);
    if (!tapForbidden) drain();
    idleTime = 0;
    if (!std::exchange(reacting, true)) react();
}

void BearTummy::drain() {
    float before = std::exchange(gaugeValue, gaugeValue - tapWorth);
    if (gaugeValue <= tapWorth) {
        isEmptied = true;
        playThemeEffect("fail_2.mp3");
        playThemeEffect("yaho_4.mp3");
        gaugeBar->run(progressFromTo(0.1f, gaugeValue, 0));
        stopTimers();
    }
    gaugeBar->run(sequence(progressFromTo(0.2f, before, gaugeValue), [this] { tapResult(); }));
}

void BearTummy::tapResult() {
    if (!isEmptied || stageFinished) return void(playThemeEffect("se_fart.mp3"));
    tapForbidden = stageFinished = true;
    loopMove(napper, Laugh);
    loopMove(bear, Relieved);
}

void BearTummy::react() {
    if (tapForbidden) {
        stopTimer("EnemyRand");
        effects::stop(moanId);
        playPack("sound/s11_g1_gavi_angry.mp3");
        playPack("sound/snd_angry.mp3");
        loopMove(bear, CaughtOut);
        return startMove(napper, Startle);
    }
    int toot;
    do toot = FirstToot + dice(LastToot - FirstToot + 1);
    while (toot == lastReaction);
    loopMove(bear, lastReaction = toot);
}

void BearTummy::gameSchedule(float dt) {
    idleTime += dt;
    if (gaugeValue == 100 || reacting || std::exchange(gaugeRefilling, true)) return;
    gaugeBar->run(sequence(progressTo(0.2f, gaugeValue + refillWorth), [this] {
        gaugeRefilling = false;
        gaugeValue += refillWorth;
    }));
}
