#include "Mirel/art/GameSameCard.h"
#include "Mirel/art/Cheer.h"
#include "task/Motions.h"

const InMenu<GameSameCard> inMenu{Theme::Mirel, 3, 7};

namespace {
constexpr float flipTime = 0.2f, easeRate = 0.3f;   // of each half of a turn
constexpr Point boardPlace{512, H - 345};
constexpr float columns[] = {0, -170, 170, -340, 340}, rows[] = {122, 359};   // from the board's middle, and below its top
constexpr int pairs = 5, sparklesZ = 199;
}

void GameSameCard::directPlay() {
    auto began = [this](const Touch& touch) {
        if (inputEnabled) {
            showEffect(touch.at);
            beckon(false);
        }
        hover(touch.at);
        return true;
    };
    auto ended = [this](const Touch&) {
        if (inputEnabled && hovered) open();
        if (inputEnabled) beckon(true);
    };
    onFinger(stage, began, [this](auto& t) { hover(t.at); }, ended);
    playPackAfter(1, "narr_01.mp3");
    gameBegin();
}

void GameSameCard::gameBegin() {
    initGame();
    makeBg();
    after(0.5f, [this] { allowInput(); });
}

void GameSameCard::initGame() {
    inputEnabled = false;
    stageIndex = 0;
    for (auto& layer : stageLayers) layer = stage->add(Layer::create(), {W, 0});
    stageLayers[0]->position = {};
    stageNames = {'a', 'b', 'c', 'd'};
    shuffle(stageNames);
}

void GameSameCard::makeBg() {
    pairsFound = 0;
    hovered = first = second = nullptr;
    if (stageIndex > 0) Texture::forget(pack("back_{}.jpg", stageNames[stageIndex - 1]));
    auto layer = stageLayers[stageIndex];
    char name = stageNames[stageIndex];
    layer->add(backdrop("back_{}.jpg", name));
    layer->add(Sprite::frame("back_box.png"), boardPlace)->scale = 0.87f;
    auto board = layer->add(Sprite::frame("back_box.png"), boardPlace);
    board->opacity = 0;

    int values[] = {1, 2, 3, 4, 5, 6}, deck[2 * pairs];
    shuffle(values);
    for (int i = 0; i < 2 * pairs; i++) deck[i] = values[i / 2];
    shuffle(deck);
    for (int i = 0; i < 2 * pairs; i++) {
        auto& card = cards[i] = {Sprite::frame("{}.png", name), Sprite::frame("{}_{}.png", name, deck[i]), deck[i]};
        board->add(card.back, {board->size.width / 2 + columns[i / 2], board->size.height - rows[i % 2]});
        card.back->add(card.face, card.back->middle())->opacity = 0;
    }
}

void GameSameCard::allowInput() {
    inputEnabled = true;
    beckon(true);
}

// While the child thinks, the closed cards beat in turn.
void GameSameCard::beckon(bool on) {
    std::vector<Ref<Sprite>> closed;
    for (auto& card : cards)
        if (!card.isMatched && &card != first) closed.push_back(card.back);
    invite(closed, on, 1.06f);
}

// The card under the finger swells, and is the one that turns when the finger lifts.
void GameSameCard::hover(Point at) {
    if (!inputEnabled) return;
    auto under = std::ranges::find_if(cards, [&](Card& card) { return !card.isMatched && &card != first && card.back->worldBox().has(at); });
    if (hovered) hovered->back->scale = 1;
    hovered = under == cards.end() ? nullptr : &*under;
    if (hovered) hovered->back->scale = 1.1f;
}

void GameSameCard::turn(Card& card, bool faceUp, float delay) {
    auto flip = sequence(scaleTo(flipTime, {0, 1}).easeIn(easeRate), [=, face = card.face] { face->opacity = faceUp ? 255 : 0; },
                         scaleTo(flipTime, 1).easeOut(easeRate));
    card.back->run(delay > 0 ? sequence(wait(delay), flip) : flip);
}

void GameSameCard::open() {
    playPack("snd_card_turn.mp3");
    hovered->back->scale = 1;
    turn(*hovered, true, 0);
    (first ? second : first) = hovered;
    hovered = nullptr;
    if (!second) return;
    inputEnabled = false;
    after(2 * flipTime, [this] { compare(); });
}

void GameSameCard::compare() {
    if (first->value == second->value) {
        match(*first, *second);
    } else {
        playPackAfter(0.3f, "snd_card_turn.mp3");
        for (auto card : {first, second}) turn(*card, false, 0.3f);
        after(0.7f, [this] { allowInput(); });
    }
    first = second = nullptr;
}

void GameSameCard::match(Card& one, Card& other) {
    auto layer = stageLayers[stageIndex];
    playThemeEffect("ui_base_4.mp3");
    for (auto card : {&one, &other}) {
        card->isMatched = true;
        sparkle(layer, card->back->position, {70, 100}, BlingBling::Stars, 1, sparklesZ);
    }
    if (++pairsFound < pairs) return allowInput();
    playPack("snd_success.mp3");
    sparkle(layer, middle(), {0.8f * W, 0.8f * H}, BlingBling::Twinkles, 2, sparklesZ);
    after(0.5f, [this] { endStage(); });
}

void GameSameCard::endStage() {
    showGetItemPopup(sheets::find("{}_card.png", stageNames[stageIndex]), 0);
    if (++stageIndex == int(stageLayers.size())) {
        after(2, [this] { endGame(); });
        return;
    }
    stageLayers[stageIndex - 1]->run(sequence(wait(3), moveBy(1, {-W, 0}), removeSelf()));
    stageLayers[stageIndex]->run(sequence(wait(1), [this] { makeBg(); }, wait(2), moveBy(1, {-W, 0}), [this] { allowInput(); }));
}

void GameSameCard::endGame() {
    auto dark = add(ColorLayer::create(black), {}, 10);
    dark->opacity = 0;
    dark->run(sequence(fadeTo(0.5f, 180), wait(3), removeSelf()));
    cheer(this, this, packSkeleton("ed_1"), 11);
    stageLayers.back()->run(sequence(wait(3.5f), removeSelf()));
    after(3, [this] { endGame2(); });
}

void GameSameCard::endGame2() {
    setInitCardLayer();
    veil(0.5f, 0.5f, 100, [this] { gameBegin(); });
}
