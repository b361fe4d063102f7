#include "Mirel/habit/GameArrange.h"
#include "common/Paint.h"
#include "device/Files.h"
#include "task/Motions.h"

const InMenu<GameArrange> inMenu{Theme::Mirel, 1, 4};

namespace {
constexpr int objectCount = 10;
constexpr int placedZ = -100;
constexpr float grabMargin = 10, snapDistance = 20;
constexpr struct {
    std::array<Point, objectCount> places, spots;
} rooms[] = {
    {{{{67, H - 336}, {622, H - 119}, {635, H - 214}, {830, H - 250}, {286, H - 262},
       {455, H - 111}, {585, H - 324}, {545, H - 193}, {865, H - 192}, {479, H - 320}}},
     {{{336, H - 472}, {838, H - 480}, {164, H - 515}, {106, H - 490}, {718, H - 490},
       {902, H - 438}, {335, H - 529}, {605, H - 468}, {442, H - 524}, {252, H - 475}}}},
    {{{{932, H - 245}, {478, H - 219}, {662, H - 144}, {220, H - 106}, {410, H - 196},
       {249, H - 199}, {825, H - 229}, {825, H - 154}, {132, H - 288}, {695, H - 283}}},
     {{{140, H - 463}, {243, H - 514}, {287, H - 466}, {328, H - 522}, {387, H - 434},
       {498, H - 522}, {626, H - 490}, {691, H - 479}, {801, H - 456}, {881, H - 500}}}},
};
}

bool GameArrange::init() {
    if (!GameScene::init({.itemSlots = objectCount})) return false;
    layout = dice(2) + 1;
    if (files::exists(pack("data_card2.png"))) sheets::load(pack("data_card2.plist"));
    return true;
}

void GameArrange::gameBegin() {
    layout = 3 - layout;
    placedCount = 0;
    selectedObject = nullptr;
    stage->add(backdrop("0{}_bg.jpg", layout));
    placeLayer = stage->add(Layer::create(), {}, 1);
    objectLayer = stage->add(Layer::create(), {}, 2);

    auto [places, spots] = rooms[layout - 1];
    shuffle(spots);
    for (int t = 0; t < objectCount; t++) {
        variant[t] = coin() ? 'b' : 'a';
        placeLayer->add(Sprite::frame("c_{}{}.png", t + 1, suffix()), places[t])->tag = t;
        auto object = objectLayer->add(Sprite::frame("{}_{}{}.png", variant[t], t + 1, suffix()), spots[t]);
        object->tag = t;
        object->run(pulseInTurn(t, 1.1f));
    }
    onFinger(stage, [this](const Touch& touch) { pickUp(touch.at); return true; }, [this](const Touch& touch) { carry(touch.at); },
             [this](const Touch&) { letGo(); });
}

void GameArrange::pickUp(Point finger) {
    showEffect(finger);
    selectedObject = nullptr;
    enum { Beside, Near, Touched } best = Beside;
    for (auto& object : objectLayer->children()) {   // the front one comes last
        auto reach = object->size.middle() + Point(grabMargin, grabMargin);
        if (object->z == placedZ || !isCollidedAsPositionWithOffset(finger, object->position, reach.x, reach.y)) continue;
        auto now = isPaintedAt(object, finger, 2) ? Touched : isPaintedAt(object, finger) ? Near : Beside;   // a slim one lies close to others
        if (selectedObject && (now < best || now == Beside)) continue;
        selectedObject = object;
        best = now;
    }
    if (selectedObject) grabOffset = selectedObject->position - finger;
}

void GameArrange::carry(Point finger) {
    if (!selectedObject) return;
    selectedObject->position = finger + grabOffset;
    auto place = placeLayer->child(selectedObject->tag);
    if (isCollidedAsPositionWithOffset(selectedObject->position, place->position, snapDistance)) snapIn(place);
}

// Whoever lays it down on its outline has tidied it up.
void GameArrange::letGo() {
    if (!selectedObject) return;
    auto place = placeLayer->child(selectedObject->tag);
    if (place->box().has(selectedObject->position)) snapIn(place);
}

void GameArrange::snapIn(Node* place) {
    auto object = std::exchange(selectedObject, nullptr);
    object->stopActions();
    object->scale = 1;
    object->position = place->position;
    object->z = placedZ;
    place->visible = false;
    int t = object->tag;
    showGetItemPopup(sheets::find("{}_{}{}c.png", variant[t], t + 1, suffix()), t + objectCount * (layout - 1));
    if (++placedCount < objectCount) return;
    stage->stopTouches();
    after(4, [this] { initEndingScene(); });
}
