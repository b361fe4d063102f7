#include "Mirel/song/paws/HandsRun.h"
#include "task/Motions.h"

namespace {
enum { Stand = 1, Run, Ouch, Glad, Cheer };    // the runner's moves
enum { Squashed = 1, Bounce, Crawl, WashedAway }; // a germ's
constexpr float lane = H - 410;
constexpr int germStep = 111;

constexpr struct {
    const char *item, *frame, *bar, *icon, *done;
    Point followerFrom;
} levels[] = {
    {"2_d_1.png", "2_h_1.png", "2_h_2.png", "2_h_6.png", "sound/snd_water_2.mp3", {-200, H - 407}},
    {"2_d_2.png", "2_h_3.png", "2_h_4.png", "2_h_5.png", "sound/snd_bubble.mp3", {-100, H - 481}},
    {"2_d_1.png", "2_h_1.png", "2_h_2.png", "2_h_6.png", "sound/snd_water_2.mp3", {-300, H - 488}},
};
constexpr const char* germKinds[] = {"json/2_a", "json/2_b", "json/2_c"};   // the first one flies
constexpr int full = 100, itemGives = 20, germTakes = 10;
}

void HandsRun::build() {
    SetObject();
    CreateCharacter();
}

bool HandsRun::began(const Touch& touch) {
    showEffect(touch.at);
    if (isTouchDown || !footsteps || isJumping || isGameOver()) return false;
    jump();
    return isTouchDown = true;
}

void HandsRun::SetObject() {
    sheets::load(pack("source/2/songGame_20_2_source.plist"));
    for (int i : {0, 1}) tiles[i] = add(backdrop("source/2/2_back1-{}.jpg", i + 1), {W * i, 0});
    addScenery(0);
    track = add(Node::create(), {}, 1);
    track->add(packSprite("source/2/2_back3.png"), {511, H - 579}, 1);
    showGauge();
}

void HandsRun::addScenery(float left) {
    removeSprite(scenery);
    scenery = add(Sprite::frame("2_back2-{}.png", dice(3) + 1));
    scenery->position = {left + scenery->size.width / 2, H - 365};
}

void HandsRun::showGauge() {
    removeSprite(gauge);
    gauge = track->add(Node::create(), {}, 5);
    gauge->add(Sprite::frame(levels[level].frame), {534, H - 69});
    bar = gauge->add(ProgressBar::create(sheets::find(levels[level].bar)), {534, H - 68.5f});
    gauge->add(Sprite::frame(levels[level].icon), {311, H - 62});
}

void HandsRun::CreateCharacter() {
    runner = track->add(packSkeleton("json/2_g"), {150, lane});
    song->makeFaceList({5, 5, 7, 6, 6});
    song->wearFaces(runner);
    loopMove(runner, Stand);
    for (int move : {Ouch, Glad}) whenDone(runner, move, [this] { loopMove(runner, Run); });
    whenDone(runner, Cheer, [this] { song->finishStage(); }, 2);
    after(1.5f, [this] {
        footsteps = run(sequence([] { playThemeEffect("snd_foot_0.mp3"); }, wait(0.35f)).forever());
        loopMove(runner, Run);
        runner->run(sequence(moveTo(2.5f, {W / 2 - 120, lane}), [this] { startChase(); }));
    });
}

void HandsRun::startChase() {
    every(0.002f, [this](float) { gameSchedule(); });
    for (int i = 0; i < 3; i++) {
        Skeleton* germ = followers[i] = track->add(packSkeleton(germKinds[i]), levels[i].followerFrom);
        loopMove(germ, Crawl);
        germ->run(moveBy(1.5f, {350, 0}));
        whenDone(germ, WashedAway, [germ] { germ->run(fadeOut(0.5f)); });
    }
    spawner = run(sequence([this] { spawn(); }, wait(1.5f)).forever());
}

// Far forwards, and in two bounces back.
void HandsRun::jump() {
    isJumping = true;
    footsteps->speed = 0;
    playThemeEffect("snd_jump.mp3");
    auto bounce = [] { playThemeEffect("game_base_5.mp3"); };
    runner->run(sequence(jumpBy(0.7f, {150, 0}, 200), bounce, jumpBy(0.3f, {-100, 0}, 80), bounce, jumpBy(0.15f, {-50, 0}, 30), [this] {
        footsteps->speed = 1;
        isJumping = false;
    }));
}

// What comes along: a germ and an item in turn

void HandsRun::spawn() {
    float delay = 2 - 0.5f * level;
    if (++ticks % 2) after(delay, [this] { MakeEnemy(); });
    else after(delay + 0.5f, [this] { MakeItem(); });
}

void HandsRun::MakeEnemy() {
    if (isGameOver()) return;
    playPack("sound/s20_g2_germ_appear.mp3");
    int kind = dice(3);
    auto germ = track->add(packSkeleton(germKinds[kind]), {W + 100, H - 488 + (kind == 0 ? 200 : 0)});
    germ->scale = {-1, 1};
    germs.push_back(germ);
    loopMove(germ, Bounce);
    germ->run(sequence([this, germ] { stepOn(germ); }, wait(1)).forever());
}

void HandsRun::stepOn(Skeleton* germ) {
    if (germ->position.x < -200) {
        germ->remove();
        std::erase_if(germs, [germ](auto& it) { return it.get() == germ; });
        return;
    }
    germ->stop(germStep);
    bool crawls = coin();
    loopMove(germ, crawls ? Crawl : Bounce);
    germ->run(crawls ? moveBy(0.85f, {-150 * level - 225, 0})
                     : sequence(jumpBy(0.65f, {-200 * level - 175, -10}, 100), jumpBy(0.35f, {-50, 0}, 50)), germStep);
}

void HandsRun::MakeItem() {
    if (isGameOver()) return;
    auto item = track->add(Sprite::frame(levels[level].item), {W + 150, coin() ? H - 250 : H - 400}, -1);
    item->tag = level;
    items.push_back(item);
    item->run(pulse(1.1f, 0.25f));
    item->run(sequence(moveTo(5.25f, {-150, item->position.y}),
                       [this, item] { std::erase_if(items, [item](auto& it) { return it.get() == item; }); }, removeSelf()));
}

// The run

void HandsRun::gameSchedule() {
    for (auto& tile : tiles)
        if ((tile->position.x -= 0.5f) <= 0.5f - W) tile->position.x = W;
    if ((scenery->position.x -= 0.5f) <= -scenery->size.width / 2) addScenery(W);

    auto isNear = [this](Node* it, Point offset, float reach) { return it->position.distance(runner->position + offset) < reach; };
    auto germ = std::ranges::find_if(germs, [&](auto& it) { return isNear(it, {50, -50}, 70); });
    if (germ != germs.end() && !isInvulnerable) bumpInto(*germ);
    auto item = std::ranges::find_if(items, [&](auto& it) { return it->tag == level && isNear(it, {30, -50}, 120); });
    if (item != items.end()) collect(*item);
}

void HandsRun::bumpInto(Ref<Skeleton> germ) {
    effects::stop(smileId);
    playThemeEffect("fail_0.mp3");
    effectSoundId = playThemeEffect("crash.mp3");
    sparkleAfter(0.02f, song, germ->position, {80, 80}, BlingBling::Stars, 0.5f, 100);
    if (gaugeValue > 0) changeGauge(-germTakes, 0.1f);

    isInvulnerable = true;
    runner->run(sequence(sequence(fadeTo(0.25f, 128), fadeTo(0.25f, 255)).times(2), [this] { isInvulnerable = false; }));
    startMove(runner, Ouch);

    std::erase(germs, germ);
    germ->stopActions();
    startMove(germ, Squashed);
    whenDone(germ, Squashed, [this, germ = germ.get()] {
        effects::stop(effectSoundId);
        germ->run(sequence(fadeOut(0.5f), removeSelf()));
    });
}

void HandsRun::collect(Ref<Sprite> item) {
    sparkleAfter(0.001f, song, item->position, {140, 140}, BlingBling::Twinkles, 1, 100);
    effects::stop(smileId);
    smileId = playThemeEffect("smile_0.mp3");
    playThemeEffect("game_base_2.mp3");
    std::erase(items, item);
    item->run(sequence(together(fadeOut(0.5f), scaleTo(0.25f, 1.1f)), removeSelf()));
    changeGauge(itemGives, 0.2f);
    startMove(runner, Glad);
}

// The bar goes first, and then it counts.
void HandsRun::changeGauge(int by, float seconds) {
    bar->run(sequence(progressTo(seconds, gaugeValue + by), [this, by] {
        bar->percent = gaugeValue += by;       // a germ and an item may have come at once
        if (gaugeValue >= full) levelUp();
    }));
}

void HandsRun::levelUp() {
    startMove(followers[level], WashedAway);
    playPack(levels[level].done);
    bar->stopActions();
    gaugeValue = 0;
    level++;
    for (auto& item : items) item->run(fadeTo(0.3f, 70));   // what isn't wanted any more looks so, and drifts past
    isGameOver() ? finale() : showGauge();
}

// The great shower comes into sight, and the runner steps under it.
void HandsRun::finale() {
    spawner->stop();
    for (auto& germ : std::exchange(germs, {})) germ->remove();
    for (auto& item : std::exchange(items, {})) item->remove();

    auto goal = track->add(packSkeleton("json/2_e"), {W + 150, H - 328}, 2);
    loopMove(goal, 1);
    auto arrive = [this, goal] {
        footsteps->stop();
        playThemeEffect("se_mirel_yaho.mp3");
        playThemeEffect("game_base_10.mp3");
        loopMove(runner, Cheer);
        loopMove(goal, 2);
    };
    goal->run(sequence(moveTo(1.8f, {729, H - 328}), [this, arrive] {
        stopTimer();
        runner->z = 3;
        runner->run(sequence(moveTo(2, {691, lane}), arrive));
    }));
}
