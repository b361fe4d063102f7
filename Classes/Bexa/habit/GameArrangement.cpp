#include "Bexa/habit/GameArrangement.h"
#include "layer/StickerLayer.h"

const InMenu<GameArrangement> inMenu{Theme::Bexa, 1, 6};

namespace {
constexpr int thingCount = 10;
constexpr struct {
    const char* owner;
    Point at;
    int firstCard;
    Point starts[thingCount], targets[thingCount];
} rooms[] = {
    {"kelpo", {212, H - 348}, 10,
     {{718, H - 494}, {626, H - 497}, {402, H - 528}, {158, H - 549}, {831, H - 463},
      {542, H - 528}, {351, H - 458}, {480, H - 441}, {911, H - 506}, {275, H - 520}},
     {{713, H - 304}, {552, H - 308}, {610, H - 189}, {448, H - 228}, {348, H - 141},
      {438, H - 140}, {887, H - 262}, {947, H - 190}, {335, H - 338}, {802, H - 255}}},
    {"bexa", {214, 313}, 0,
     {{425, H - 494}, {823, H - 512}, {170, H - 539}, {112, H - 515}, {724, H - 487},
      {921, H - 483}, {370, H - 569}, {611, H - 493}, {522, H - 548}, {253, H - 522}},
     {{525, H - 200}, {658, H - 144}, {989, H - 238}, {773, H - 246}, {615, H - 294},
      {59, H - 152}, {481, H - 303}, {405, H - 183}, {900, H - 98}, {872, H - 327}}},
};
enum Track { Glad = 2, Celebrating };
}

void GameArrangement::initGame() {
    placedCount = 0;
    looks.clear();
    sheets::load(cardSheet());
    narrateAfter(1, 1);
}

void GameArrangement::makeBg() {
    std::vector<Sticker> things;
    for (int i = 0; i < thingCount; i++) {
        looks += 'c' + dice(2);
        things.push_back({thing(i, looks[i]), thing(i, looks[i]), thing(i, 'a'), rooms[variant].starts[i], rooms[variant].targets[i]});
        things.back().moving->tag = i + 1;
        things.back().moving->name = looks[i];
    }
    auto layer = stage->add(StickerLayer::create({.background = packSprite("clean_{}_back.png", room()), .barColour = {0, 0, 0, 0},
                                                  .stickers = things}));
    layer->setType2();
    layer->actionFormat = [this](Node* thing) { placed(thing); };
    layer->over = [this] {
        after(2, [this] {
            endGame();
            sheets::unload(cardSheet());
        });
    };
    character = layer->add(packSkeleton("clean_{}_b", room()), rooms[variant].at);
    character->play("1", true);
    after(2, [layer] { layer->open(); });
}

Ref<Sprite> GameArrangement::thing(int index, char look) const { return Sprite::frame("clean_{}_{}_{}.png", room(), look, index + 1); }

void GameArrangement::placed(Node* thing) {
    if (thing->tag == StickerLayer::AllPlaced) return;
    hush();
    showGetItemPopup(sheets::find("{}_{}.png", thing->name, thing->tag), rooms[variant].firstCard + thing->tag - 1);
    thank();
    bool isTidy = ++placedCount == thingCount;
    character->playAfresh("2", isTidy, isTidy ? Celebrating : Glad);
    character->onComplete([this](const TrackTime& t) {
        if (t.track == Celebrating) thank();
        if (t.track == Glad) character->playAfresh("1", true);
    });
}

void GameArrangement::thank() { playPack("snd_{}_{}.mp3", rooms[variant].owner, dice(2) + 1); }

// Each thing is in its place, as the child has put it there.
void GameArrangement::decorateEnding(Sprite* picture) {
    DailyHabit::decorateEnding(picture);
    for (int i = 0; i < thingCount; i++) picture->add(thing(i, looks[i]), rooms[variant].targets[i]);
}
