#include "Mirel/song/friendship/FriendKick.h"
#include "task/Draws.h"
#include "task/Motions.h"

namespace {
constexpr Point kickerPlace{898.5f, H - 300}, ballPlace{832, H - 362}, arrowPlace{711, H - 366.5f};
constexpr float kickPlaces[] = {-40, 0, 60};   // how much higher all three are
constexpr Point defenderPlaces[] = {{530.5f, H - 253}, {290.5f, H - 452}};
constexpr float figureScale = 0.85f, catchReach = 60;
constexpr int lastGoal = 2;

enum KickerMove { Stand = 1, Kick, Sulk, Cheer };
enum DefenderMove { Ready = 1, Patrol, Beaten, Block };
}

void FriendKick::build() {
    SetObject();
    CreateCharacter();
    every(0.01f, [this](float) { gameSchedule(); });
}

void FriendKick::SetObject() {
    add(backdrop("source/3_1/friend_3_back4.png"));
    auto strip = [this](int n) { return add(packSprite("source/3_1/friend_3_back{}.png", n), {W / 2, H - 40.5f}); };
    strip(1);
    backStrip3 = strip(3);
    backStrip2 = strip(2);
    sheets::load(pack("source/3_1/songGame_9_2_source.plist"));
    add(Sprite::frame("friend_3_f_1.png"), {97.5f, H - 348.5f}, 101);
    chasers = {add(packSkeleton("json/2_r")), add(packSkeleton("json/2_p"))};
    for (auto chaser : chasers) chaser->visible = false;
    arrow = add(Sprite::frame("friend_3_g.png"));
    arrow->scale = figureScale;
    arrow->run(bob({-20, 0}, 0.5f, 0.5f));
    add(Sprite::frame("friend_3_h_1.png"), {156, H - 61});
}

void FriendKick::CreateCharacter() {
    ball = add(Sprite::frame("friend_3_b_1.png"), {}, 100);
    kicker = add(packSkeleton("json/friend_3_a"), {}, 10);
    kicker->scale = figureScale;
    song->wearFaces(kicker);
    whenDone(kicker, Kick, [this] { loopMove(kicker, Stand); });
    whenDone(kicker, Sulk, [this] { StageReset(false); }, 2);
    whenDone(kicker, Cheer, [this] {
        if (goalCount == lastGoal) return song->finishStage();
        goalCount++;
        StageReset(true);
    }, 2);
    firstPlaces = drawDifferent(3, 3);
    StageReset(true);
}

void FriendKick::StageReset(bool freshPlace) {
    Point higher{0, kickPlaces[freshPlace ? firstPlaces[goalCount] : dice(3)]};
    loopMove(kicker, Stand);
    kicker->position = kickerPlace + higher;
    ball->stopActions();
    ball->opacity = 255;
    ball->position = ballPlace + higher;
    arrow->position = arrowPlace + higher;
    arrow->visible = true;
    kicking = blocked = goalScored = false;
    for (auto effect : std::exchange(goalEffects, {})) effect->remove();
    for (auto [figure, marker] : std::exchange(defenders, {})) {
        figure->remove();
        marker->remove();
    }
    addDefenders();
}

void FriendKick::addDefenders() {
    for (int drawn : drawDifferent(goalCount == 0 ? 1 : 2, 3)) {
        char letter = char('c' + drawn);
        Point at = defenderPlaces[defenders.size()];
        auto figure = add(packSkeleton("json/friend_3_{}", letter), at, 10);
        auto marker = add(Sprite::frame("friend_3_{}_8.png", letter), at - Point(15, 20), 10);
        figure->scale = figureScale;
        marker->scale = 0.5f;
        marker->opacity = 0;
        loopMove(figure, Patrol);
        whenDone(figure, Block, [figure] { loopMove(figure, Ready); });
        defenders.push_back({figure, marker});
    }
    if (goalCount == lastGoal) defenders[1].figure->timeScale = 1.5f;
}

void FriendKick::touchEnded(Point finger) {
    showEffect(finger);
    if (std::exchange(kicking, true)) return;
    startMove(kicker, Kick);
    kicker->run(sequence(moveBy(0.75f, {-20, 0}), wait(0.75f), moveBy(0.75f, {20, 0})));
    kicker->after(0.85f, [this] { Shooting(); });
    after(0.2f, [this] { playPack("sound/s9_g2_kick.mp3"); });
    arrow->visible = false;
    for (auto& defender : defenders) {
        defender.figure->timeScale = 1;
        loopMove(defender.figure, Ready);
    }
}

void FriendKick::Shooting() {
    float y = ball->position.y;
    if (goalCount > 0) {
        auto chaser = chasers[goalCount - 1];
        chaser->position = {ball->position.x + 80, y};
        chaser->scale = {-0.8f, 0.8f};
        chaser->visible = true;
        loopMove(chaser, 1);
        chaser->run(moveTo(1, {-17.5f, y}));
    }
    after(0.02f, [this] { shootSoundId = playPack("sound/shooting_snd_1.mp3"); });
    ball->run(moveTo(1, {goalLine(), y}));
    ball->run(sequence(scaleTo(0.5f, 1.7f), scaleTo(0.5f, 1)));
    ball->run(rotateBy(0.5f, 360).forever());
}

void FriendKick::gameSchedule() {
    if (ball->position.x <= 70 && goalEffects.empty()) burstNet();
    for (auto& defender : defenders)
        if (!blocked && defender.marker->position.distance(ball->position) < catchReach) block(defender);
    if (kicking) {
        if (!goalScored && ball->position.x <= goalLine() + 0.01f) score();   // a move may end a hair short of its goal
    } else if (goalCount == lastGoal) {
        patrol(0, H - 200, 150, 2);
        patrol(1, H - 100, 100, 3);
    } else {
        for (int i = 0; i < int(defenders.size()); i++) patrol(i, H - 100, 100, 2);
    }
}

void FriendKick::patrol(int i, float top, float bottom, float step) {
    auto [figure, marker] = defenders[i];
    float& y = figure->position.y;
    bool& isDown = defenderDown[i];
    if (!isDown && y <= top) y += step;
    if (y > top) isDown = true;
    if (isDown && y >= bottom) y -= step;
    if (y < bottom) isDown = false;
    marker->position.y = y - 20;
}

void FriendKick::burstNet() {
    ball->z = 102;
    for (int n : {1, 2, 3}) goalEffects.push_back(add(packSprite("source/3_1/friend_3_i_{}.png", n), ball->position, n == 3 ? 102 : 101));
}

void FriendKick::stopChase() {
    for (auto chaser : chasers) chaser->visible = false;
    kicker->stopActions();
    ball->stopActions();
    effects::stop(shootSoundId);
}

void FriendKick::block(const Defender& defender) {
    blocked = true;
    stopChase();
    shootSoundId = playPack("sound/shooting_snd_0.mp3");
    playPack("sound/crash_snd_0.mp3");
    song->say("sound/s9_g2_kick_fail.mp3");

    // Each point that the ball is higher than the catch turns it up by a degree.
    Point caughtAt = defender.marker->position;
    float angle = radians(ball->position.y - caughtAt.y);
    Point away = Point(std::cos(angle), std::sin(angle)) * W;
    ball->run(sequence(moveTo(caughtAt.distance(away) / 500, away), [this] { effects::stop(shootSoundId); }));
    ball->run(scaleTo(1, 1));
    ball->run(sequence(rotateBy(0.5f, 360).times(5), fadeOut(0.2f)));
    loopMove(kicker, Sulk);
    startMove(defender.figure, Block);
}

void FriendKick::score() {
    goalScored = true;
    stopChase();
    backStrip2->run(blink(1.6f, 6));
    backStrip3->run(sequence(wait(0.14f), blink(1.6f, 6)));
    song->say("sound/s9_g2_ball_get.mp3");
    loopMove(kicker, Cheer);
    for (auto& defender : defenders) loopMove(defender.figure, Beaten);

    if (goalCount == 0) song->makeCardLayer(3, 0, 9);
    auto card = sheets::find("friend_3_h_2.png");
    song->showGetItemPopup(card, goalCount);
    after(2, [this, card, slot = goalCount] { add(Sprite::of(card), {77 + 78 * slot, H - 72}, 5); });
}
