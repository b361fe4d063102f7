#include "Mirel/episode/season4/GameMirel04_06.h"
#include "task/Motions.h"

const InMenu<GameMirel04_06> inMenu{Theme::Mirel, 6, 20};

namespace {
constexpr Point skaterAt{186, H - 408}, shadowAt{176, H - 495};
constexpr float speed = 400, ground = 110, gaugeLength = 331, blockShadows[] = {1.2f, 1.4f, 0.8f};
constexpr int refills = 12, allWraps = 14, bestCombo = 10;

// The last one that the combo has reached is shown.
constexpr struct Trick { int combo; float turns, height, starsHeight; bool bounces; } tricks[] = {
    {0, 0, 180, 180, false}, {2, 1, 180, 230, false}, {4, 1, 200, 240, true}, {6, 2, 200, 240, true}, {bestCombo, 3, 250, 290, true},
};

Action pushing(float seconds) { return animate(FrameAnimation::numbered("skate_a_{}.png", {1, 2, 3, 4}, seconds)); }
Action tumbling() { return flipBook("skate_a_{}.png", {5, 6}, 0.2f); }
Action cheering() { return flipBook("skate_b_{}.png", {1, 2, 3, 4}, 0.125f); }
Action shrinking() { return sequence(scaleTo(0.5f, 0.85f), scaleTo(0.5f, 1)); }
Action leap(float height, float bounce) { return bounce > 0 ? hops({{height, 1}, {bounce, 0.5f}}) : hops({{height, 1}}); }
}

void GameMirel04_06::gameBegin() {
    wraps = combo = 0;
    isFever = false;
    move = Skating;
    playEffectsDelayed({pack("narr_1.mp3")}, 2);
    makeBg();
    isPlayEnabled = true;
    stage->everyStep([this](float dt) { roll(dt); });
    stage->onTouch([this](const Touch& touch) {
        if (touch.id != 0 || !isPlayEnabled) return false;
        if (move == Skating) jump();
        return true;
    });
}

void GameMirel04_06::makeBg() {
    for (auto& stretch : stretches) stretch = {stage->add(backdrop("skate_bg.jpg")), addRound(), {}};
    stretches[1].standAt(stretches[1].picture->size.width);
    makeItems(stretches[1]);

    stage->add(Sprite::frame("skate_f_1.png"), {255, H - 92});
    gaugeIcon = stage->add(Sprite::frame("skate_f_2.png"), {87, H - 68});
    gaugeIcon->run(flipBook("skate_f_{}.png", {2, 3}, 0.5f));
    shadow = stage->add(Sprite::frame("skate_c.png"), shadowAt, 1);
    skater = stage->add(Sprite::frame("skate_a_1.png"), skaterAt, 2);
    skate();

    stars = stage->add(Particles::fireworks(), shadowAt, 1);
    stars->picture = Frame::file(pack("stars.png"));
    stars->blend = Blend::Add;
    stars->life = {0.5f, 5};
    stars->angle = {180, 30};
    stars->startSize.mean = 12;
    stars->endSize = {Particles::asAtStart};
    stars->gravity = {};
    stars->rate = 120;
    stars->count = 0;
}

void GameMirel04_06::makeItems(Stretch& stretch) {
    stretch.layer->removeChildren();
    stretch.obstacles.clear();
    for (int gap = dice(4), slot = 0; slot < 3; slot++) {
        if (slot == gap) continue;
        auto kind = Kind(dice(3));
        int block = kind == Block ? dice(3) : 0;
        Point at(stretch.picture->size.width / 3 * slot, kind == Star ? 120 + 200 * dice(2) : ground);
        auto thing = stretch.layer->add(Sprite::frame("skate_d_{}.png", kind == Banana ? 1 : kind == Block ? 2 + block : 5), at, 1);
        thing->anchor = {};
        auto below = stretch.layer->add(Sprite::frame("skate_c.png"), {at.x + thing->size.width / 2, 120});
        below->scale.x = kind == Block ? blockShadows[block] : 0.8f;
        below->visible = kind != Star;
        stretch.obstacles.push_back({kind, thing, below});
    }
}

// The way

void GameMirel04_06::roll(float dt) {
    if (move == Crashed) return;
    auto& [a, b] = stretches;
    float step = (move == Sliding ? 0.5f : isFever ? 2 : 1) * speed * dt, width = a.picture->size.width;
    for (auto& stretch : stretches) stretch.standAt(stretch.picture->position.x - step);
    if (b.picture->position.x <= -width) wrap(b, a);
    else if (a.picture->position.x <= -width) wrap(a, b);
    gaugeIcon->position.x += step * gaugeLength / (allWraps * width);
    for (auto& stretch : stretches) meetObstacles(stretch);
}

void GameMirel04_06::wrap(Stretch& passed, Stretch& onScreen) {
    passed.standAt(onScreen.picture->position.x + passed.picture->size.width);
    if (++wraps <= refills) makeItems(passed);
    else if (wraps == allWraps) finishGame(onScreen);
}

void GameMirel04_06::meetObstacles(Stretch& stretch) {
    auto [width, height] = skater->size;
    Rect body(skater->position.x - 0.25f * width, skater->position.y - 0.5f * height, 0.5f * width, 0.7f * height);
    auto cornerOf = [&](const Obstacle& it) { return stretch.layer->position + it.thing->position; };
    auto met = std::ranges::find_if(stretch.obstacles, [&](const Obstacle& it) {
        auto size = it.thing->size;
        return body.meets({cornerOf(it) + Point(0.3f * size.width, 0), Size(0.4f * size.width, 0.7f * size.height)});
    });
    if (met == stretch.obstacles.end()) return;
    float lingers = hit(*met, cornerOf(*met));
    for (auto& gone : {met->thing, met->shadow}) gone->run(sequence(wait(lingers), removeSelf()));
    stretch.obstacles.erase(met);
}

// Answers how long the obstacle is still to be seen.
float GameMirel04_06::hit(const Obstacle& it, Point at) {
    if (it.kind == Star && isFever) return 1;
    if (it.kind == Star) return startFever(it, at), 0;
    if (isFever) return kick(it, at), 0;

    for (auto& fading : {it.thing, it.shadow}) fading->run(fadeOut(0.5f));
    if (it.kind == Banana) slide();
    else if (at.x + 0.3f * it.thing->size.width > skater->position.x) crash();
    else hop();
    return 0.5f;
}

Sprite* GameMirel04_06::addCopy(const Obstacle& it, Point at, int z) {
    auto copy = stage->add(Sprite::of(Ref<Frame>(it.thing->picture())), at, z);
    copy->anchor = it.thing->anchor;
    return copy;
}

void GameMirel04_06::startFever(const Obstacle& star, Point at) {
    playPack("snd_fennic_fever.mp3");
    playVoice("fennic", "yaho");
    stars->startSize.mean = 20;
    stars->count = 200;
    isFever = true;
    after(5, [this] { isFever = false; });
    skate();
    addCopy(star, at, 0)->run(sequence(together(jumpBy(0.8f, {}, 100), fadeOut(0.6f)), removeSelf()));
}

void GameMirel04_06::kick(const Obstacle& it, Point at) {
    playPack("snd_fennic_kick.mp3");
    addCopy(it, at, 1)->run(sequence(together(rotateBy(0.5f, 1440), moveBy(0.5f, {1500, 600 + dice(100)})), removeSelf()));
    stage->add(Sprite::frame("skate_c.png"), {at.x - it.thing->size.width / 2, ground})
        ->run(sequence(together(moveBy(0.5f, {1500, 0}), scaleBy(0.5f, 0.5f)), removeSelf()));
}

void GameMirel04_06::finishGame(Stretch& onScreen) {
    isPlayEnabled = isFever = false;
    stage->stopEveryStep();
    combo = stars->count = 0;
    stars->restart();
    onScreen.layer->removeChildren();
    onScreen.obstacles.clear();

    auto line = stage->add(Sprite::frame("skate_e.png"), {1300, ground});
    line->anchor = {0.5f, 0};
    for (Sprite* passing : {stretches[0].picture.get(), stretches[1].picture.get(), line}) passing->run(moveBy(3, {-500, 0}));
    standUp();
    skate();
    for (auto& leaving : {skater, shadow}) leaving->run(sequence(wait(3), moveTo(4, {1300, leaving->position.y})));
    after(4, [this] { playPack("snd_fennic_end.mp3"); });
    after(8, [this] { endGame(); });
}

// Fennic's moves

void GameMirel04_06::standUp() {
    move = Skating;
    skater->stopActions();
    skater->position = skaterAt;
    skater->rotation = 0;
    shadow->scale = 1;
    shadow->position = shadowAt;
}

void GameMirel04_06::stumble(Move mishap) {
    standUp();
    combo = stars->count = 0;
    stars->restart();
    move = mishap;
}

Action GameMirel04_06::backToSkating() {
    return [this] { move = Skating, skate(); };
}

void GameMirel04_06::skate() {
    if (move != Skating) return;
    standUp();
    skater->run(pushing(isFever ? 0.125f : 0.25f).forever());
}

void GameMirel04_06::jump() {
    playPack("snd_fennic_jump.mp3");
    standUp();
    move = Jumping;
    shadow->run(shrinking());
    if (isFever) {
        skater->run(cheering());
        skater->run(sequence(leap(250, 100), backToSkating()));
        stars->run(leap(250, 100));
        return;
    }

    auto trick = tricks[0];
    for (auto& fancier : tricks)
        if (combo >= fancier.combo) trick = fancier;
    float bounce = trick.bounces ? 50 : 0;
    stars->count = 20 * combo;
    stars->run(leap(trick.starsHeight, bounce));
    skater->run(rotateBy(1, -360 * trick.turns));
    if (trick.bounces) skater->after(1, [this] { skater->run(cheering()); });
    skater->run(sequence(leap(trick.height, bounce), backToSkating()));
    combo = std::min(combo + 1, bestCombo);
}

void GameMirel04_06::slide() {
    playPack("snd_fennic_slidding.mp3");
    playPack("snd_banana.mp3");
    stumble(Sliding);
    shadow->run(shrinking());
    skater->run(tumbling());
    skater->run(jumpBy(1, {}, 50));
    skater->run(sequence(rotateTo(0.5f, -50), wait(0.5f), backToSkating()));
}

void GameMirel04_06::crash() {
    playPack("snd_fennic_stuck2.mp3");
    playPack("snd_fennic_stuck.mp3");
    stumble(Crashed);
    shadow->run(sequence(scaleTo(0.7f, 0.9f), scaleTo(0.8f, 1)));
    shadow->run(moveBy(0.5f, {-60, 0}).bounceOut());
    skater->run(tumbling());
    skater->run(sequence(together(rotateBy(0.5f, -90), jumpBy(0.5f, {-75, -50}, 80)), jumpBy(0.2f, {}, 20), wait(1.3f),
                         backToSkating()));
}

// Fennic has landed on top of what lies in the way, and hops off.
void GameMirel04_06::hop() {
    playPack("snd_fennic_stuck_jump.mp3");
    skater->stopActions();
    skater->showFrame("skate_a_1.png");
    move = Jumping;
    skater->run(sequence(jumpBy(0.3f, {}, 50), backToSkating()));
}
