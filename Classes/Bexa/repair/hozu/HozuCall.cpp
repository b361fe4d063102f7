#include "Bexa/repair/hozu/HozuCall.h"

namespace {
constexpr const char* names[] = {"quon", "jorb", "valo", "bexa"};
constexpr int neverCalled = 1, countdownTag = 777;
constexpr Point dial{5, -10};
constexpr Rect television{-141, -128, 282, 242};      // around the friend who is on it
}

void HozuCall::build() {
    add(backdrop("1_back.jpg"));
    callerSpine = add(packSkeleton("1_f"), {173, H - 320});
    callerSpine->play("1", true);
    Point places[] = {{547, H - 170}, {841, H - 170}, {547, H - 451}, {841, H - 451}};
    shuffle(places);
    for (int i = 0; i < 4; i++) friendSpines.emplace_back(add(packSkeleton("1_{}", char('b' + i)), places[i]))->play("1", true);
}

void HozuCall::open() {
    touchOn = true;
    if (!Util::isBackSound) effects::setVolumeOfAll(effectsVolume);   // the call is the riddle; all else asks the switch
    after(3, [this] { call(); });
}

void HozuCall::leave() {
    effects::stop(callVoiceId);
    Util::applySound();
    RepairStage::leave();
}

void HozuCall::call() {
    do calledFriend = dice(4);
    while (calledFriend == neverCalled || calledFriend == lastCalledFriend);
    lastCalledFriend = calledFriend;

    // The call is the riddle, so it is heard even while sound is off.
    callVoiceId = effects::play(pack("snd_{}_{}.mp3", names[calledFriend], dice(2) + 1));
    callVoiceDone = callVoiceId == effects::none;
    effects::onEnd(callVoiceId, this, [this] { callVoiceDone = true; });
    callerSpine->playAfresh("2", true, 2);
    callerSpine->onComplete([this](const TrackTime& time) { if (time.track == 2 && callVoiceDone) countDown(); });
}

void HozuCall::countDown() {
    callerSpine->playAfresh("1", true);
    run(sequence(wait(3), [this] { calledFriend = nobody; }, wait(3), [this] { call(); }), countdownTag);
    playWork("snd_321.mp3", false);
    auto showAfter = [this](float seconds, Ref<Sprite> sign, Action then) {
        callerSpine->add(sign, dial)->visible = false;
        sign->run(sequence(wait(seconds), show(), then, removeSelf()));
    };
    for (int k = 0; k < 3; k++) showAfter(k * 0.95f, packSprite("cnt_{}.png", 3 - k), scaleTo(0.95f, 0.5f));
    auto cross = packSprite("x.png");
    cross->scale = 0.3f;
    showAfter(2.85f, cross, sequence(scaleTo(0.1f, 0.33f), scaleTo(0.2f, 0.3f), fadeOut(0.2f)));
}

bool HozuCall::began(const Touch& touch) {
    showEffect(touch.at);
    auto hit = nearest(friendSpines, [&](auto& one) { return within(television, touch.at - one->position); });
    if (calledFriend != nobody && hit != friendSpines.end()) answer(int(hit - friendSpines.begin()));
    return false;
}

void HozuCall::hangUp() {
    callerSpine->removeChildren();
    callerSpine->playAfresh("1", true);
    stop(countdownTag);
    stopSound(callVoiceId);
    stopWork();
}

void HozuCall::answer(int tapped) {
    hangUp();
    auto one = friendSpines[tapped];
    if (tapped == std::exchange(calledFriend, nobody)) {
        sparkle(this, one->position, {100, 100}, BlingBling::Stars, 2, 999);
        one->playAfresh("2", true);
        playPack("snd_{}_yaho.mp3", names[tapped]);
        return finish();
    }
    add(packSprite("x.png"), one->position)->run(sequence(scaleTo(0.1f, 1.1f), scaleTo(0.2f, 1), fadeOut(0.2f), removeSelf()));
    playPack("snd_fail.mp3");
    one->playAfresh("3");
    one->queue("1", true);
    playPack("snd_{}_cry.mp3", names[tapped]);
    after(5, [this] { call(); });
}
