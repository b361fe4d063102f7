#include "Bexa/habit/GameEatBexa.h"

const InMenu<GameEatBexa> inMenu{Theme::Bexa, 1, 3};

namespace {
struct {
    const char* name;
    const char* bones;
    Point at;
    const char* joy;
} constexpr eaters[] = {{"kelpo", "eat_c", {507, H - 292}, "snd_kelpo_success.mp3"}, {"wemi", "eat_d", {517, H - 299}, "snd_wemi_good.mp3"}};
struct {
    const char* bones;
    Point at;
} constexpr friends[] = {{"eat_b", {204, H - 248}}, {"eat_a", {827, H - 241}}};
}

bool GameEatBexa::init() { return BexaGame::init({.itemSlots = 6, .sheets = {"data_item", "data_item2", "data_card"}}); }

void GameEatBexa::makeBg() {
    auto& who = eaters[variant];
    stage->add(packSprite("eat_back.png"), middle());
    eater = stage->add(packSkeleton(who.bones), who.at);
    eater->play("1", true);
    sideCharacters.clear();
    for (auto& [bones, at] : friends) {
        sideCharacters.push_back(stage->add(packSkeleton(bones), at));
        sideCharacters.back()->play("1", true);
    }
    stage->add(packSprite("eat_e.png"), {512, H - 509});

    bowls = stage->add(FoodTable::create(FoodTable::Bowls), {}, 1);
    bowls->isMouth = [this](Point spoon) { return eater->box().has(spoon) && spoon.y > eater->position.y; };
    bowls->onTake = [this] { playPack("snd_up.mp3"); };
    bowls->onEaten = [this](const Food& food, bool emptied) { feed(food, emptied); };
    after(2, [this] { bowls->enabled = true; });
    narrateAfter(1, variant + 1);
}

void GameEatBexa::feed(const Food& food, bool emptied) {
    constexpr int reaction = 2;    // the track that all of them react on
    eater->onComplete([this](const TrackTime& t) { if (t.track == reaction) eaterIsDone(); });
    if (!emptied) {
        playPack("snd_{}_eat.mp3", eaters[variant].name);
        return eater->playAfresh("2", false, reaction);
    }
    eater->playAfresh("3", false, reaction);
    for (auto& cheering : sideCharacters) {
        playPack("snd_jump.mp3");
        cheering->playAfresh("2", false, reaction);
        cheering->onComplete([this, who = cheering.get()](const TrackTime& t) {
            if (t.track == reaction) who->playAfresh(bowls->allEaten() ? "2" : "1", true);
        });
    }
    after(0.5f, [this, food] { showGetItemPopup(sheets::find(food.card(!isKorean())), food.cardNumber()); });
    if (!bowls->allEaten()) return;
    bowls->enabled = false;
    after(6, [this] { endGame(); });
}

void GameEatBexa::eaterIsDone() {
    bool isFull = bowls->allEaten();
    eater->playAfresh(isFull ? "3" : "1", true);
    if (!isFull) return;
    playPack(eaters[variant].joy);
    after(1, [this] { playPack("snd_back.mp3"); });
}
