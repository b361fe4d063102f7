#include "Mirel/habit/routine/EatLayer.h"
#include "base/Tell.h"

namespace {
struct {
    const char* bones;
    Point at;
    const char* voice = "";
} constexpr eaters[HabitFormat::Friends] = {
    {"habit_food_mirel", {511, H - 252}, "mirel_"},   {"4_", {513.5f, H - 234.5f}}, {"7_", {510, H - 264}}, {"5_", {514.5f, H - 256.5f}},
    {"habit_food_fennic", {512, H - 228}, "fennic_"}, {"6_", {514.5f, H - 256.5f}}, {"2_", {510, H - 264}}, {"3_", {514.5f, H - 256.5f}},
};
constexpr Point face{0, 15}, faceReach{110, 85};   // from the character's own point
}

EatLayer::EatLayer(const std::string& folder, Form form, int eater) : HabitFormat(folder, form), eater(eater) {
    add(packSprite("back.jpg"), middle());
    character = add(packSkeleton(eaters[eater].bones), eaters[eater].at);
    character->play("1", true);
    bool isTableInSheet = eater == Mirel || eater == Fennic;
    add(isTableInSheet ? Sprite::frame("table.png") : packSprite("table.png"), {512, H - 495}, 1);

    food = add(FoodTable::create(FoodTable::Plates), {}, 2);
    food->isMouth = [this](Point spoon) { return isCollidedAsPositionWithOffset(character->position + face, spoon, faceReach.x, faceReach.y); };
    food->accepts = [this](const Touch& touch) { return isOwnGame() ? acceptsTouch(touch) : touch.id == 0 && !isWaiting(); };
    food->onTouched = [this](Point finger) { showEffect(finger); };
    food->onTake = [this] { playPack("snd_spoon.mp3"); };
    food->onEaten = [this](const Food& food, bool emptied) { eatFood(food, emptied); };
}

void EatLayer::open() {
    food->enabled = true;
    instruct(1);
    after(2, [this] { playEffectGetId(pack(voice("hungry"))); });
}

void EatLayer::eatFood(const Food& eaten, bool emptied) {
    stopSound(effectSoundId);
    if (!emptied) {
        playPack(voice("eat"));
        character->mix("2", "1", 0.1f);
        character->play("2");
        character->queue("1", true);
        return;
    }
    tell(cardFormat, sheets::find(eaten.card()), eaten.cardNumber());   // in a morning, too, it says its name
    character->toSetupPose();
    if (!food->allEaten()) {
        character->play("3");
        character->queue("3");
        character->queue("1", true);
        return;
    }
    food->enabled = false;
    holdPlay();
    character->play("3", true);
    playPackAfter(1.5f, voice("happy"));
    endGameAfter(5);
}

std::string EatLayer::voice(const char* cry) const { return fmt::format("snd_{}{}.mp3", eaters[eater].voice, cry); }
