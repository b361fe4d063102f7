#include "Bexa/play/GameCircus.h"
#include "task/Draws.h"
#include "task/Motions.h"

const InMenu<GameCircus> inMenu{Theme::Bexa, 2, 6};

namespace {
constexpr int cards = 10, performing = 2, patience = 4;   // a trick has its own track, and is done so many times
constexpr Point places[2][5] = {
    {{750, H - 156}, {302, H - 149}, {516, H - 314}, {214, H - 430}, {817, H - 452}},
    {{297, H - 169}, {715, H - 117}, {510, H - 334}, {243, H - 434}, {787, H - 412}},
};
}

void GameCircus::initGame() {
    isCallPending = false;
    pauseClock = 0;
    cardsWon = 0;
    callSoundId = effects::none;
    called = nullptr;
    after(1, [this] {
        touchEnabled = isCallPending = true;
        startPauseClock();
    });
}

void GameCircus::makeBg() {
    background = stage->add(backdrop("back.jpg"));
    auto order = shuffledRounds(2, 0, 5);
    callOrder.assign(order.begin(), order.end());
    for (int n = 0; n < 5; n++) {
        auto performer = background->add(packSkeleton("{}_{:c}", variant + 1, 'a' + n), places[variant][n]);
        performer->tag = n;
        if (variant == 1 && n == 2) {
            performer->name = "face";
            wearFace(performer, "face0_0", 0);
        }
        performer->play("1", true);
        performer->onComplete([=, this](const TrackTime& t) { loopEnded(performer, t); });
    }
    narrateAfter(1, 1);
}

void GameCircus::startPauseClock() {
    stage->everyStep([this](float dt) {
        if ((pauseClock += dt) <= 4) return;
        stage->stopEveryStep();
        isCallPending = true;
        pauseClock = 0;
    });
}

void GameCircus::loopEnded(Skeleton* performer, const TrackTime& t) {
    if (isCallPending && performer->tag == callOrder.front()) {
        stage->stopEveryStep();
        callOrder.pop_front();
        isCallPending = false;
        called = performer;
        playCall();
        performer->playAfresh("2", true, performing);
    } else if (t.track == performing && t.loops < patience) {
        playCall();
    } else if (t.track == performing) {
        stopSound(callSoundId);
        callOrder.push_back(performer->tag);
        rest();
        startPauseClock();
    }
}

void GameCircus::playCall() { callSoundId = playPack("snd_{}_{:c}.mp3", variant + 1, 'a' + called->tag); }

void GameCircus::rest() {
    called->playAfresh("1", true);
    called = nullptr;
}

bool GameCircus::touchBegan(const Touch& touch) {
    if (!called || !called->box().has(touch.at)) {
        showEffect(touch.at);
        return false;
    }
    touchEnabled = false;
    called->clear();
    stopSound(callSoundId);
    called->run(sequence(hops({{80, 0.5f}, {50, 0.4f}, {20, 0.3f}}), [this] { endWonTurn(); }));
    sparkle(background, called->position);
    showGetItemPopup(sheets::find("{}.png", cardsWon + 1), cardsWon + 1);
    return false;
}

void GameCircus::endWonTurn() {
    rest();
    touchEnabled = true;
    if (++cardsWon == cards) after(2, [this] { endGame(); });
    else startPauseClock();
}
