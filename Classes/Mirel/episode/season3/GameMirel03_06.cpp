#include "Mirel/episode/season3/GameMirel03_06.h"
#include "task/Motions.h"

const InMenu<GameMirel03_06> inMenu{Theme::Mirel, 6, 11};

namespace {
constexpr int applesAtFirst = 7, allApples = 40, cloudRows = 20;
constexpr int halfWidth = 1023;                // a point less than they are, so that no seam shows
constexpr float cruise = 250, boost = 680, groundHeight = 174;
constexpr Point start{202, H - 321}, parked{0, -1000};

Action flying() { return flipBook("apple_b_{}.png", {1, 2, 3}, 1 / 12.f); }
Action dizzy() { return flipBook("apple_b_{}.png", {4, 5, 6}, 1 / 12.f); }
}

void GameMirel03_06::gameBegin() {
    apples = applesAtFirst;
    distance = 0;
    nextDecoration = 1024;
    nextItem = 2000;
    isBoosted = isStunned = isImmune = isSteered = false;
    makeBg();
    isPlayEnabled = true;
    playEffectsDelayed({pack("narr_1.mp3")}, 0);
    stage->everyStep([this](float dt) { fly(dt); });
    stage->onTouch([this](const Touch& touch) {
        if (touch.id != 0 || !isPlayEnabled) return false;
        lastFinger = touch.at;
        if (!isStunned) showEffect(touch.at);
        return true;
    }, [this](const Touch& touch) { steer(touch); });
}

void GameMirel03_06::makeBg() {
    for (int side : {0, 1}) {
        halves[side] = stage->add(Layer::create(), {W * side, 0});
        for (auto [file, height] : {std::pair{"apple_bg.jpg", H}, {"apple_a_1.png", groundHeight}})
            halves[side]->add(Sprite::of(Texture::file(pack(file)), Rect(W * side, 0, W, height)))->anchor = {};
    }
    decoration = halves[0]->add(Sprite::frame("apple_a_3.png"), {300, 250 + dice(200)});
    clouds = stage->add(Layer::create(), {}, 1);
    makeBackCloud(0);
    items = stage->add(Layer::create(), {}, 1);
    makeItem(40);

    constexpr Point gaugeAt{258, H - 82};
    stage->add(Sprite::frame("apple_d_1.png"), gaugeAt, 4);
    gauge = stage->add(ProgressBar::create(sheets::find("apple_d_2.png")), gaugeAt, 5);
    stage->add(Sprite::frame("apple_d_3.png"), {80, gaugeAt.y}, 6);

    plane = stage->add(Sprite::frame("apple_b_1.png"), start, 3);
    plane->run(flying());
    invite(std::array{plane}, true, 1.1f);
}

void GameMirel03_06::makeItem(int count) {
    for (int i = 0; i < count; i++) {
        float y = coin() ? 400 : 200;
        int chance = dice(50);
        auto kind = chance < 6 ? Booster : chance < 21 ? Poison : Apple;
        auto item = items->add(Sprite::frame("apple_c_{}.png", kind == Booster ? 2 : kind == Poison ? 4 : 1), {nextItem, y});
        item->tag = kind;
        if (kind == Booster) item->run(flipBook("apple_c_{}.png", {2, 3}, 0.5f));
        item->run(sequence(jumpBy(0.7f, {}, 5), jumpBy(0.7f, {}, -5)).forever());
        nextItem += (kind == Poison ? 300 : 150) + 20 * dice(10);
    }
}

void GameMirel03_06::makeBackCloud(float from) {
    for (int row = 0; row < cloudRows; row++) {
        auto cloud = clouds->add(Sprite::frame("apple_a_2.png"));
        cloud->scale = 0.4f + 0.2f * dice(4);
        cloud->position = {from + 200 * dice(10) + dice(100), 490 - 30 * row + dice(21)};
    }
}

// A dizzy plane doesn't obey. It catches up with the finger afterwards.
void GameMirel03_06::steer(const Touch& touch) {
    if (!isPlayEnabled || isStunned) return;
    auto to = plane->position + touch.at - std::exchange(lastFinger, touch.at);
    plane->position = {std::clamp(to.x, 0.f, W), std::clamp(to.y, 0.f, H)};
    if (!touch.isTap()) endBeckoning();
}

void GameMirel03_06::endBeckoning() {
    if (!std::exchange(isSteered, true)) invite(std::array{plane}, false);
}

void GameMirel03_06::fly(float dt) {
    distance += (isBoosted ? boost : cruise) * dt;
    int passed = int(distance) % (2 * halfWidth);           // of both halves
    halves[0]->position.x = passed < halfWidth ? -passed : 2 * halfWidth - passed;
    halves[1]->position.x = halfWidth - passed;
    clouds->position.x = items->position.x = -distance;
    if (distance >= nextDecoration) {
        nextDecoration += 2048;
        decoration->position.y = 250 + dice(200);
    }

    if (auto all = clouds->children(); all.size() < cloudRows) makeBackCloud(distance + 1324);
    else for (auto& cloud : all) if (cloud->position.x - distance < -300) cloud->remove();
    if (items->children().size() <= 20) makeItem(20);
    meetItems();
}

// One item in a step, at most: it is met, or it has been left behind.
void GameMirel03_06::meetItems() {
    auto box = plane->box();
    Rect body(box.x + 110 + distance, box.y + 50, box.width - 220, box.height - 100);
    for (auto& node : items->children()) {
        auto item = static_cast<Sprite*>(node.get());
        if (item->tag != Used && item->box().meets(body))
            return item->tag == Apple ? takeApple(item) : item->tag == Booster ? takeBooster(item) : takePoison(item);
        if (item->position.x - distance < -500) return item->remove();
    }
}

void GameMirel03_06::take(Sprite* item) {
    auto copy = add(Sprite::of(Ref<Frame>(item->picture())), item->position - Point(distance, 0), 3);
    copy->anchor = {0.5f, 0};
    copy->run(sequence(together(jumpBy(0.8f, {}, 100), fadeOut(0.6f)), removeSelf()));
    item->tag = Used;
    item->position = parked;
}

void GameMirel03_06::takeApple(Sprite* apple) {
    if (isStunned) return;
    take(apple);
    gauge->percent = 100.f * ++apples / allApples;
    playThemeEffect("game_base_2.mp3");
    if (apples == allApples) land();
}

void GameMirel03_06::takeBooster(Sprite* booster) {
    if (isBoosted || isStunned) return;
    take(booster);
    playPack("game_fly_3.mp3");
    isBoosted = true;
    endBeckoning();
    plane->run(scaleTo(0.5f, 1.5f));
    plane->run(sequence(wait(3.6f), scaleTo(0.4f, 1), [this] { isBoosted = false, beImmune(); }));
    auto rush = plane->add(Sprite::create(), {plane->size.width / 2, 80});
    rush->run(flipBook("apple_b_{}.png", {7, 8}, 0.0625f));
    rush->run(sequence(wait(3.6f), fadeOut(0.4f), removeSelf()));
}

void GameMirel03_06::takePoison(Sprite* poison) {
    if (isImmune) return;
    poison->tag = Used;
    poison->run(sequence(wait(0.5f), fadeOut(1)));
    auto fumes = poison->add(Sprite::create(), poison->middle(), 100);
    fumes->opacity = 0;
    fumes->scale = 0;
    fumes->run(flipBook("apple_b_{}.png", {9, 10}, 0.125f));
    fumes->run(sequence(together(fadeIn(0.5f), scaleTo(0.5f, 1)), wait(0.5f), together(fadeOut(0.5f), scaleTo(0.5f, 0)), removeSelf()));
    if (isBoosted || isStunned) return void(playPack("game_fly_5.mp3"));

    playPack("game_fly_2.mp3");
    setMusicVolume(musicBehindCard);
    isStunned = true;
    auto jolt = [] { return moveBy(0.05f, {10 * dice(8) - 40, 10 * dice(8) - 40}); };
    plane->stopActions();
    plane->run(dizzy());
    plane->run(sequence(jolt(), jolt(), jolt(), jolt(), wait(1.8f), [this] { endStuck(); }));
}

void GameMirel03_06::endStuck() {
    isStunned = false;
    setMusicVolume(musicVolume);
    plane->stopActions();
    plane->run(flying());
    beImmune();
}

void GameMirel03_06::beImmune() {
    isImmune = true;
    plane->run(sequence(sequence(fadeTo(0.2f, 100), fadeTo(0.2f, 255)).times(5), [this] { isImmune = false; }));
}

void GameMirel03_06::land() {
    isPlayEnabled = isBoosted = false;
    for (auto& item : items->children()) {
        item->stopActions();
        item->position = parked;
    }
    stage->stopEveryStep();
    plane->stopActions();
    plane->removeChildren();
    plane->scale = 1;
    plane->opacity = 255;                      // it may have been blinking, or dizzy until this very step
    plane->showFrame("apple_b_1.png");
    plane->run(sequence(wait(1), moveTo(2, {1000, -500}), wait(1), [this] { endGame(); }));
}
