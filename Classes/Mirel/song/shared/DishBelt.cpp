#include "Mirel/song/shared/DishBelt.h"
#include "common/Paint.h"

namespace {
constexpr float plateX[] = {101, 306, 512, 718, 923, 1128}, plateGone = -104;
constexpr float tileY = H - 557, tileSpacing = 1023;   // they overlap, so that no seam shows
constexpr float mouthReach = 80;
}

DishBelt::DishBelt(Settings given) : settings(std::move(given)) {
    for (int i : {0, 1}) beltTiles[i] = add(Sprite::frame(settings.tile), {W / 2 + i * tileSpacing, tileY});
    for (size_t i = 0; i < places.size(); i++) {
        places[i].plate = add(Sprite::frame(settings.plate), {plateX[i], settings.plateY});
        lay(places[i], settings.firstDish());
    }
}

void DishBelt::lay(Place& place, Ref<Sprite> dish) {
    if (place.dish) place.dish->remove();
    place.dish = place.plate->add(dish, place.plate->middle());
}

void DishBelt::roll(float points) {
    for (auto& place : places) {
        if (place.plate->position.x <= plateGone) recycle(place);
        place.plate->position.x -= points;
    }
    for (auto tile : beltTiles) tile->position.x -= points;
    for (int i : {0, 1})
        if (beltTiles[i]->position.x <= W / 2 - tileSpacing) beltTiles[i]->position.x = beltTiles[1 - i]->position.x + tileSpacing;
}

void DishBelt::recycle(Place& place) {
    place.plate->position.x = plateX[5];
    if (held == &place) return;
    place.dish->visible = true;
    if (auto dish = settings.nextRound(place.dish)) lay(place, dish);
}

bool DishBelt::pick(Point finger) {
    touchHeld = true;
    auto place = std::ranges::find_if(places, [&](auto& one) { return one.plate->position.distance(finger) < settings.reach; });
    if (held || place == places.end()) return false;
    held = &*place;
    held->dish->remove();
    add(held->dish, finger);
    return true;
}

void DishBelt::carry(Point finger) {
    if (held) held->dish->position = finger;
}

void DishBelt::letGo() {
    touchHeld = false;
    if (held) held->dish->run(sequence(moveTo(0.05f, held->plate->position), [this] { putBack(); }));
}

void DishBelt::putBack() {
    auto place = std::exchange(held, nullptr);
    lay(*place, place->dish);
}

Sprite* DishBelt::dishAt(Point mouth) const {
    bool isThere = held && touchHeld && held->dish->visible && held->dish->position.distance(mouth) < mouthReach;
    return isThere ? held->dish.get() : nullptr;
}

Sprite* DishBelt::dishFor(Node* eater) const {
    if (!held || !touchHeld || !held->dish->visible) return nullptr;
    return isPaintedAt(eater, held->dish->position) ? held->dish.get() : nullptr;
}

void DishBelt::replaceHeld(Ref<Sprite> dish) {
    dish->visible = false;
    lay(*std::exchange(held, nullptr), dish);
}
