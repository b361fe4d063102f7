#include "Bexa/habit/GameSleepBexa.h"
#include "common/Paint.h"

const InMenu<GameSleepBexa> inMenu{Theme::Bexa, 1, 7};

namespace {
const SleepInfo bedtimes[] = {
    {1, 1, "sleep_1_a", {494, H - 386}, {{"sleep_1_b_", {475, H - 220}}}, "sleep_1_back", {390, H - 150, 143, 150}},
    {2, 3, "sleep_2_a", {463, H - 398}, {{"sleep_2_b_", {492, H - 220}}}, "sleep_2_back", {409, H - 148, 148, 148}},
    {3, 2, "sleep_3_a", {620, H - 323}, {{"sleep_3_b_", {229, H - 542}}, {"sleep_3_c_", {733, H - 244}}}, "sleep_3_back",
     {714, H - 178, 149, 178}, {870, H - 452, 60, 412}},
    {4, 4, "sleep_4_a", {448, H - 256}, {{"sleep_4_b_", {521, H - 425}}, {"sleep_4_c_", {876, H - 183}}}, "sleep_4_back",
     {852, H - 300, 133, 184}, {888, H - 548, 60, 298}},
    {5, 5, "sleep_5_a", {561, H - 353}, {{"sleep_5_b_", {232, H - 326}}}, "sleep_5_back", {77, H - 356, 141, 146}},
    {6, 6, "sleep_6_b", {407, H - 354}, {{"sleep_6_a_", {319, H - 294}}, {"sleep_6_c_", {881, H - 510}}}, "sleep_6_back",
     {30, H - 385, 281, 209}, {}, 1},
};
enum Track { Awake = 1, Reacting, FallingAsleep, Asleep };
enum Line { Giggle, GoodNight };
}

bool GameSleepBexa::init() {
    scenes.assign(std::begin(bedtimes), std::end(bedtimes));
    return BexaGame::init({.itemSlots = 6});
}

void GameSleepBexa::initGame() {
    shuffle(scenes);
    sceneIndex = 0;
    enableTouchAfter(2);
    narrateAfter(1, info().narration);
}

// Each scene lies below the one before, and shows as that fades.
void GameSleepBexa::makeBg() {
    litSprites.clear();
    sceneLayer = stage->add(Layer::create(), {}, 5 - sceneIndex);
    auto room = sceneLayer->add(backdrop("{}1.png", info().roomName));
    addLit(room, packSprite("{}2.png", info().roomName));
    sceneCharacter = room->add(packSkeleton(info().characterName), info().characterPos, 2);
    sceneCharacter->play("1", true);
    for (auto& [name, at] : info().objects) {
        auto thing = room->add(Sprite::frame("{}1.png", name), at, info().objectZ);
        addLit(thing, Sprite::frame("{}2.png", name));
        if (!thing->box().has(info().offArea.middle())) continue;
        lamp = thing;                                    // sways until it is out
        lamp->run(sequence(wait(2), rotateTo(0.2f, 2.5f), rotateTo(0.4f, -2.5f), rotateTo(0.2f, 0)).forever());
    }
}

void GameSleepBexa::addLit(Sprite* lit, Ref<Sprite> dark) {
    dark->name = "off";
    dark->opacity = 0;
    lit->add(dark, lit->middle());
    litSprites.push_back(lit);
}

bool GameSleepBexa::touchBegan(const Touch& touch) {
    constexpr float handReach = 100;                     // it is drawn with the lamp, as is the light that falls on the sleeper
    if (info().offArea.has(touch.at) || info().post.has(touch.at)) switchOff();
    else if (sceneCharacter->box().has(touch.at)) poke();
    else if (info().offArea.grown(handReach).has(touch.at) && isPaintedAt(lamp, touch.at)) switchOff();
    return false;
}

void GameSleepBexa::speak(int line) { say("snd_{}_{}.mp3", info().id, line); }

void GameSleepBexa::poke() {
    if (sceneCharacter->isPlaying(Reacting)) return;
    speak(Giggle);
    sceneCharacter->playAfresh("2", false, Reacting);
    sceneCharacter->onComplete([this](const TrackTime& t) { if (t.track == Reacting) sceneCharacter->playAfresh("1", true, Awake); });
}

void GameSleepBexa::switchOff() {
    touchEnabled = false;
    for (auto& lit : litSprites) {
        lit->stopActions();
        lit->rotation = 0;
        lit->opacity = 0;
        lit->child("off")->opacity = 255;
    }
    speak(GoodNight);
    sceneCharacter->playAfresh("3", false, FallingAsleep);
    sceneCharacter->onComplete([this](const TrackTime& t) {
        if (t.track == FallingAsleep) sceneCharacter->playAfresh("4", true, Asleep);
        else if (t.track == Asleep && t.loops == 2) showCard();
    });
}

void GameSleepBexa::showCard() {
    showGetItemPopup(sheets::find(fmt::format("{}.png", info().id)), info().id);
    if (sceneIndex + 1 < int(scenes.size())) after(3, [this] { nextScene(); });
    else after(4, [this] { endGame(); });
}

void GameSleepBexa::nextScene() {
    fadeAll(sceneLayer, true, 2);
    sceneLayer->run(sequence(wait(2), removeSelf()));
    sceneIndex++;
    makeBg();
    enableTouchAfter(2);
    narrateAfter(2, info().narration);
}
