#include "Mirel/song/friendship/FriendRedLight.h"
#include "task/Draws.h"
#include "task/Motions.h"

namespace {
constexpr Point watcherPlace{892, H - 221}, avatarPlace{81, H - 492};
constexpr Point friendPlaces[] = {{85, H - 161}, {79.5f, H - 267}, {75, H - 387.5f}};
constexpr const char* sighs[] = {"fail_1.mp3", "fail_3.mp3", "fail_0.mp3"};   // by letter
constexpr float finishLine = 800, playDelay = 4;
constexpr int tapsRunOut = 10;

enum WatcherMove { BackTurned = 1, Look, Find, Laugh };
enum FriendMove { Stand = 1, Walk, Caught, Wait, WalkBack };
enum AvatarMove { FirstWalk = 2, LastWalk = 4, Startle, RunBack = 7 };

void sendBack(Skeleton* figure, Point to, int z, int move) {
    figure->stopActions();
    figure->z = z;
    figure->opacity = 255;
    figure->scale.x = -1;
    figure->run(sequence(moveTo(4, to), [figure] { figure->scale.x = 1; }));
    loopMove(figure, move);
}
}

void FriendRedLight::build() {
    add(backdrop("source/2_1/friend_2_bg.jpg"));
    CreateCharacter();
    countDown();
    pickWalk();
    after(playDelay, [this] { startPlay(); });
    seedRandom();
}

void FriendRedLight::CreateCharacter() {
    auto enter = [this](char letter, Point at, int z) {
        auto figure = add(packSkeleton("json/friend_2_{}", letter), at, z);
        loopMove(figure, Stand);
        return figure;
    };
    watcher = enter('a', watcherPlace, 10);
    friendLetters = drawDifferent(3, 3);
    auto lanes = drawDifferent(3, 3);
    for (int k = 0; k < 3; k++) {
        friends[k] = enter(char('b' + friendLetters[k]), friendPlaces[lanes[k]], lanes[k]);
        whenDone(friends[k], Caught, [this, k] { leadToWatcher(k); });
    }

    avatar = enter('e', avatarPlace, 4);
    song->wearFaces(avatar);
    for (int walk = FirstWalk; walk <= LastWalk; walk++)
        whenDone(avatar, walk, [this] {
            if (tapMoving) return;
            loopMove(avatar, Stand);
            walkAnimOn = false;
        });
    whenDone(avatar, Startle, [this] {
        loopMove(avatar, Stand);
        stopAnimOn = false;
    });
    whenDone(avatar, RunBack, [this] { song->finishStage(); }, 5);
}

void FriendRedLight::startPlay() {
    playStarted = true;
    avatar->run(beckon());                     // until its first step: when to go, only the light tells
    walkOn(40, 40);
    everyStep([this](float) { if (avatar->position.x >= finishLine) runHome(); });
    every(playDelay, [this](float) { gameSchedule_check(); }, "check");
}

// The watcher

void FriendRedLight::gameSchedule_check() {
    if (isWatched()) every(4.5f, [this](float) { gameSchedule_check(); }, "check");
    else warn();
    after(1, [this] {
        isWatched() ? turnBack() : look();
        lookCount++;
    });
}

void FriendRedLight::warn() {
    stopSound(turnBackSoundId);
    playThemeEffect("aggro.mp3");
    auto sign = add(packSprite("source/2_1/friend_2_aggro.png"), {finishLine, watcherPlace.y}, 1000);
    sign->run(sequence(scaleTo(0.25f, 1.1f), scaleTo(0.25f, 1), removeSelf()));
}

void FriendRedLight::look() {
    stopSound(walkSoundId);
    if (finished) return;
    playPack("sound/s9_g1_hulm_head.mp3");
    loopMove(watcher, Look);
    for (int k = 0; k < 3; k++) {
        friends[k]->stopActions();
        k == catchIndex ? catchFriend(k) : loopMove(friends[k], Stand);
    }
    if (catchIndex < 3) catchIndex++;
}

// Whoever is caught can't stop in time. The catch runs on the friend, so that a finish in this very second calls it off.
void FriendRedLight::catchFriend(int k) {
    friends[k]->run(moveBy(1, {40, 0}));
    friends[k]->run(sequence(wait(0.5f), [this] { playPack("sound/s9_g1_hulm_find.mp3"); }, wait(0.5f), [this, k] {
        loopMove(watcher, Find);
        playThemeEffect("snd_jump.mp3");
        startMove(friends[k], Caught);
    }));
}

void FriendRedLight::leadToWatcher(int k) {
    auto caught = friends[k];
    caught->run(sequence(fadeOut(0.5f), [this, caught, k] {
        caught->z = 1;
        caught->position = {watcherPlace.x - 120 - 110 * k, H / 3 + caught->box().height / 2};
        loopMove(caught, Wait);
        playThemeEffect(sighs[friendLetters[k]]);
    }, fadeIn(0.5f)));
}

void FriendRedLight::turnBack() {
    tapMoving = walkAnimOn = stopAnimOn = false;
    pickWalk();
    loopMove(watcher, BackTurned);
    walkOn(20, 35);
}

void FriendRedLight::walkOn(int leastPace, int spread) {
    turnBackSoundId = playPack("sound/s9_g1_hulm_back.mp3");
    if (catchIndex < 3) walkSoundId = playThemeEffect("se_walking.mp3", true);
    for (int k = catchIndex; k < 3; k++) {
        Point at = friends[k]->position;
        loopMove(friends[k], Walk);
        friends[k]->run(moveTo((890 - at.x) / (leastPace + dice(spread)), {finishLine, at.y}));
    }
}

// The child

// The child's figure has three ways to creep, and uses each before any comes again.
void FriendRedLight::pickWalk() {
    if (walksToCome.empty()) walksToCome = drawDifferent(3, 3);
    walkAnimNumber = FirstWalk + walksToCome.back();
    walksToCome.pop_back();
}

void FriendRedLight::touchEnded(Point finger) {
    showEffect(finger);
    if (!playStarted || finished) return;
    if (!isWatched()) return step();
    if (std::exchange(stopAnimOn, true)) return;
    playPack("sound/s9_g1_avatar_stop.mp3");
    startMove(avatar, Startle);
}

void FriendRedLight::step() {
    tapMoving = true;
    stop(tapsRunOut);
    run(sequence(wait(0.25f), [this] { tapMoving = false; }), tapsRunOut);
    avatar->stopActions();
    avatar->position.y = avatarPlace.y;
    avatar->run(moveBy(0.2f, {10, 0}));
    if (!std::exchange(walkAnimOn, true)) loopMove(avatar, walkAnimNumber);
}

void FriendRedLight::runHome() {
    finished = true;
    touchOn = false;
    stopSound(turnBackSoundId);
    stopTimers();
    for (auto cry : {"fail_5.mp3", "smile_0.mp3", "smile_1.mp3", "smile_3.mp3"}) playThemeEffect(cry);
    loopMove(watcher, Laugh);
    sendBack(avatar, {95, avatarPlace.y}, 1000, RunBack);
    for (int k = 0; k < 3; k++) sendBack(friends[k], {80, friendPlaces[k].y}, int(1000 - friendPlaces[k].y), WalkBack);
}
