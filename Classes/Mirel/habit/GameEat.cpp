#include "Mirel/habit/GameEat.h"

const InMenu<GameEat> inMenu{Theme::Mirel, 1, 1};

namespace {
struct {
    const char* name;
    Point at;
} constexpr eaters[] = {{"mirel", {511, H - 252}}, {"fennic", {512, H - 228}}};
constexpr float mouth = 80;        // around the character's own point
}

bool GameEat::init() {
    eater = dice(2);
    return GameScene::init({.itemSlots = 6});
}

void GameEat::gameBegin() {
    eater = 1 - eater;             // they take turns
    auto [name, at] = eaters[eater];
    stage->add(packSprite("back.jpg"), middle());
    character = stage->add(packSkeleton("habit_food_{}", name), at);
    character->play("1", true);
    stage->add(Sprite::frame("table.png"), {512, H - 495}, 1);

    food = stage->add(FoodTable::create(FoodTable::Plates), {}, 2);
    food->isMouth = [at](Point spoon) { return isCollidedAsPositionWithOffset(at, spoon, mouth); };
    food->accepts = [this](const Touch& touch) { return acceptsTouch(touch); };
    food->onTouched = [this](Point finger) { showEffect(finger); };
    food->onTake = [this] { playPack("snd_spoon.mp3"); };
    food->onEaten = [this](const Food& food, bool emptied) { eatFood(food, emptied); };
    food->enabled = true;

    playPack("narr_01.mp3");
    after(2, [this, name] { playEffectGetId(pack("snd_{}_hungry.mp3", name)); });
}

void GameEat::eatFood(const Food& eaten, bool emptied) {
    auto name = eaters[eater].name;
    if (!emptied) {
        effects::stop(effectSoundId);
        playPack("snd_{}_eat.mp3", name);
        character->mix("2", "1", 0.1f);
        character->play("2");
        character->queue("1", true);
        return;
    }
    showGetItemPopup(sheets::find(eaten.card()), eaten.cardNumber());
    character->toSetupPose();
    if (!food->isAllEaten()) {
        character->play("3");
        character->queue("3");
        character->queue("1", true);
        return;
    }
    food->enabled = false;
    character->play("3", true);
    after(1.5f, [this, name] { playPack("snd_{}_happy.mp3", name); });
    after(5, [this] { initEndingScene(); });
}
