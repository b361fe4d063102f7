#include "MonsterTruck/MonsterTruck_3.h"
#include "run/FinishShow.h"
#include "task/Motions.h"
#include "task/Nearest.h"

const InMenu<MonsterTruck_3> inMenu{Theme::Bexa, 5, 2};

namespace {
struct Character { const char* name; char letter; Point stands; };
const Character characters[2][4] = {
    {{"quon", 'a', {845, H - 220}}, {"jorb", 'c', {178, H - 246}}, {"bexa", 'd', {676, H - 375}}, {"valo", 'b', {354, H - 419}}},
    {{"yarro", 'b', {845, H - 240}}, {"dravo", 'a', {181, H - 246}}, {"teskel", 'd', {677, H - 376}}, {"lumio", 'c', {370, H - 380}}},
};
const struct { Point sign, beam; } lamps[] = {
    {{844, H - 13}, {845, H - 185}}, {{181, H - 13}, {182, H - 205}}, {{682, H - 22}, {680, H - 273}}, {{355, H - 22}, {353, H - 295}}};
constexpr float lanes[] = {H - 461, H - 376, H - 289, H - 203}, startX = 102;
constexpr Rect drum{-128, -158, 256, 88};             // on which a truck stands, from its position
constexpr int rivalPaces[] = {12, 10, 15};
constexpr float reach = 100, topSpeed = 5, scrollLength = 3072, finishX = W / 2 + scrollLength, pointsPerBarPoint = 8.1454f;

enum Tag { Coasting = 111, Slowing = 222 };
enum Animation { Waiting = 1, Chosen = 2, Driving = 2, Finished, Beaten, Beckoning };
void perform(Skeleton* truck, Animation animation) { truck->playAfresh(std::to_string(animation), true, animation); }
}

bool MonsterTruck_3::init() {
    seedRandom();
    return GameScene::init({.sheets = {"source/monsterTruck_3_source"}});
}

void MonsterTruck_3::gameBegin() {
    stage->onTouch([this](const Touch& touch) { return touchBegan(touch); },
                   [this](const Touch& touch) { if (phase == Phase::Choosing) swellUnder(touch.at); },
                   [this](const Touch& touch) { touchEnded(touch); });
    openChoice();
}

bool MonsterTruck_3::touchBegan(const Touch& touch) {
    if (std::exchange(touchBusy, true)) return false;
    cheerTimer = 0;
    if (raceRunning) accelerate(touch.at);
    if (phase != Phase::Choosing) return true;
    swellUnder(touch.at);
    if (racerAt(touch.at) >= 0) sparkleAfter(0.05f, this, touch.at, {50, 50}, BlingBling::Coloured, 1.5f, 999);
    return true;
}

void MonsterTruck_3::touchEnded(const Touch& touch) {
    touchBusy = false;
    if (int i = phase == Phase::Choosing ? racerAt(touch.at) : -1; i >= 0) choose(i);
}

// ---- who drives ----

void MonsterTruck_3::openChoice() {
    log("_gameNo {}", heat);
    after(0.5f, [this] { playNarration(pack("narr_1.mp3")); });
    choiceBackground = stage->add(backdrop("source/1-{}_back.jpg", heat));
    for (int i = 0; i < 4; i++) {
        std::vector frames(4, fmt::format("1-{}_a_1.png", heat));
        frames[i] = fmt::format("1-{}_a_2.png", heat);
        signs.push_back(choiceBackground->add(Sprite::frame(frames[0]), lamps[i].sign, 1));
        signs[i]->run(flipBook(frames, 0.5f));           // they shine in turn: who shall it be?
        racers.push_back(choiceBackground->add(packSkeleton("json/1-{}_{}", heat, char('c' + i)), characters[heat - 1][i].stands, 5));
        perform(racers[i], Waiting);
    }
}

// All of a truck answers, and where two meet, the nearer one; behind them, their drums. -1: nobody.
int MonsterTruck_3::racerAt(Point finger) const {
    auto found = nearest(racers, [finger](auto& racer) {
        float distance = racer->position.distance(finger);
        if (distance <= reach || racer->box().has(finger)) return distance;
        return drum.has(finger - racer->position) ? W + distance : INFINITY;
    });
    return found == racers.end() ? -1 : int(found - racers.begin());
}

void MonsterTruck_3::swellUnder(Point finger) {
    for (int i = 0, under = racerAt(finger); i < int(racers.size()); i++) racers[i]->scale = i == under ? 1.1f : 1;
}

void MonsterTruck_3::choose(int index) {
    playThemeEffect("ui_base_4.mp3");
    phase = Phase::Racing;
    pickIndex = index;
    racers[index]->scale = 1;
    perform(racers[index], Chosen);
    for (auto& sign : signs) {
        sign->stopActions();
        sign->showFrame("1-{}_a_{}.png", heat, sign == signs[index] ? 2 : 1);
    }
    playPack("snd_{}_smile.mp3", characters[heat - 1][index].name);
    choiceBackground->add(Sprite::frame("1-{}_b_{}.png", heat, index + 1), lamps[index].beam, 3);
    afterLoops(racers[index], Chosen, 2, [this] { veil(1, 1, 10, [this] { openRace(); }); });
}

// ---- the race ----

void MonsterTruck_3::openRace() {
    signs.clear();
    racers.clear();
    choiceBackground->remove();
    after(0.5f, [this] { playNarration(pack("narr_2.mp3")); });
    track = stage->add(Node::create(), {}, 1);
    for (int i = 0; i < 4; i++) track->add(backdrop("source/2-{}_1_back{}.jpg", heat, i + 1), {i * 1024, 0});
    frontNode = stage->add(Node::create(), {}, 1);
    makeProgressBar();
    CreateCharacter();

    setCountAnimation();
    playThemeEffect("game_base_1.mp3");
    after(4.5f, [this] {
        for (auto& racer : racers) perform(racer, racer == racers[0] ? Beckoning : Driving);
        raceRunning = true;
        every(0.002f, [this](float dt) { gameSchedule(dt); });
    });
}

void MonsterTruck_3::makeProgressBar() {
    auto progressBar = frontNode->add(Sprite::frame("2-{}_f_1.png", heat), {476, H - 74});
    auto flag = progressBar->add(Sprite::frame("2-{}_f_6.png", heat));
    flag->position = {progressBar->size.width + 0.25f * flag->size.width, 0.5f * flag->size.height};

    auto& field = characters[heat - 1];
    std::array order{0, 1, 2, 3};
    std::ranges::sort(order, {}, [&](int i) { return i == pickIndex ? 0 : field[i].letter; });
    for (int i : order) {
        auto icon = progressBar->add(Sprite::frame("2-{}_f_{}-{}.png", heat, field[i].letter - 'a' + 2, i == pickIndex ? 2 : 1));
        icon->position = {13, icon->size.height / 2};
        icon->tag = i;
        icons.push_back(icon);
    }
}

void MonsterTruck_3::CreateCharacter() {
    log("set tag : {}", icons[0]->tag);
    for (int lane = 0; lane < 4; lane++) {
        char letter = characters[heat - 1][icons[lane]->tag].letter;
        auto truck = racers.emplace_back(packSkeleton("json/2-{}_{}", heat, letter));
        if (lane == 0) frontNode->add(truck, {startX, lanes[lane]}, 5);
        else track->add(truck, {startX, lanes[lane]}, 4 - (letter - 'a'));
        perform(truck, Waiting);
    }
}

void MonsterTruck_3::accelerate(Point finger) {
    if (moveSoundId == effects::none) moveSoundId = playThemeEffect("rungame/snd_move.mp3");
    sparkleAfter(0.05f, this, finger, {50, 50}, BlingBling::Coloured, 1.5f, 999);
    stop(Slowing);
    stop(Coasting);
    run(sequence(wait(0.5f), [this] { run(sequence([this] { slowDown(); }, wait(0.25f)).forever(), Slowing); }), Coasting);
    if (!std::exchange(isDriving, true)) perform(player(), Driving);
    if (speed < topSpeed) speed++;
}

void MonsterTruck_3::slowDown() {
    if (speed > 0) {
        speed--;
    } else if (!raceOver && std::exchange(isDriving, false)) {
        stopSound(moveSoundId);
        perform(player(), Beckoning);
    }
}

void MonsterTruck_3::gameSchedule(float dt) {
    if ((cheerTimer += dt) >= 3.5f) {
        playPack("narr0_fighting2.mp3");
        cheerTimer = 0;
    }
    for (int rival = 0; rival < 3; rival++) moveRival(rival);
    movePlayer();
}

void MonsterTruck_3::moveRival(int rival) {
    auto& truck = racers[rival + 1];
    icons[rival + 1]->position.x = truck->position.x / pointsPerBarPoint;
    int pace = rivalPaces[rival] + dice(rivalPaces[rival]);
    if (truck->position.x <= finishX) {
        truck->position.x += 0.015f * pace;
        truck->timeScale = 0.05f * pace;
    } else if (!std::exchange(rivalFinished[rival], true)) {
        if (truck->position.x + track->position.x < W) shout(icons[rival + 1]->tag);
        truck->timeScale = 1;
        perform(truck, Finished);
    }
}

// Up to the middle of the screen; from there the track moves instead.
void MonsterTruck_3::movePlayer() {
    float &x = player()->position.x, &scrolled = track->position.x, step = 0.08f * speed;
    icons[0]->position.x = (x - scrolled) / pointsPerBarPoint;
    player()->timeScale = isDriving ? speed / 10 * 2.5f : 1;
    if (x < W / 2) return void(x += step);
    if (scrolled <= -scrollLength / 2 && !std::exchange(halfwayCheered, true)) playPack("narr0_fighting.mp3");
    if (scrolled > -scrollLength) scrolled = std::max(scrolled - step, -scrollLength);
    else crossLine();
}

// ---- the finish ----

void MonsterTruck_3::crossLine() {
    raceOver = true;
    raceRunning = false;
    stopTimer();
    for (int rival = 0; rival < 3; rival++)
        if (!rivalFinished[rival]) perform(racers[rival + 1], Beaten);
    stop(Coasting);
    stopSound(moveSoundId);
    player()->run(sequence(moveTo(2, {814, H - 334}), [this] { celebrate(); }));
}

void MonsterTruck_3::celebrate() {
    showFinish(*this, frontNode, frontNode);
    shout(pickIndex);
    player()->timeScale = 1;
    perform(player(), Finished);
    jumpSoundId = playThemeEffect("snd_jump.mp3");
    player()->onComplete([this](const TrackTime& time) {
        if (jumpSoundId != effects::none) jumpSoundId = playThemeEffect("snd_jump.mp3");
        if (time.loops == 6) endHeat();
    });
}

void MonsterTruck_3::endHeat() {
    phase = Phase::Choosing;
    racers.clear();
    icons.clear();
    stop(Slowing);
    if (heat == 2) return initEndingScene();
    veil(1, 1, 20, [this] {
        heat = 2;
        rivalFinished = {};
        raceOver = isDriving = halfwayCheered = false;
        speed = cheerTimer = 0;
        stage->removeChildren();
        openChoice();
    });
}

void MonsterTruck_3::shout(int character) { playPack("snd_{}_yaho.mp3", characters[heat - 1][character].name); }
