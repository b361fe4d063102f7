/*
 * Brings a won card onto the screen, moves it into the next free slot and shows it again on the
 * ending screen. A new card grows in a layer of its own, then setItemAnimation puts a copy into
 * the slot layer and removes that layer. Cards tapped at the ending take the other way through
 * showGetItemPopup and share one lasting pop-up, which is only hidden afterwards. cardCount names
 * the next slot, and cardValues keeps each card's number for its voice.
 */
#include "GameScene.h"

// Cards: the reward for every success, from the middle of the screen into a slot at the top.

using enum Theme;

namespace {
struct CardScale {
    float popup, slot, ending;
};
// The row is chosen by itemPopupClass, which must be 0 to 3 as nothing checks it. The ending scale
// is 1.4 times the slot scale in each row, just as showCollectedCards enlarges the slots by 1.4.
constexpr CardScale cardScales[] = {{2, 0.6f, 0.84f}, {1, 0.15f, 0.21f}, {1, 0.12f, 0.168f}, {1, 0.2f, 0.28f}};
constexpr int firstCardTag = 10;

Ref<Layer> turningLight(Point at) {
    auto layer = Layer::create();
    layer->add(Sprite::frameNamed("light.png"), at)->run(rotateBy(4, 360).forever());
    return layer;
}

// On the ending screen some games let a card speak again, others only chime.
bool cardSpeaksAgain(const GameId& id) {
    if (id.theme == Bexa) return id.category == 2 || (id.category == 1 && (id.index == 3 || id.index == 6));
    switch (id.category) {
        case 1: return id.index == 1 || id.index == 4;
        case 2: return false;
        case 4: return id.index == 1 || id.index == 5;
        case 6: return id.index == 2;
        default: return true;
    }
}
}

void GameScene::makePopupLayer() {
    popupLayer = add(turningLight(middle()), {}, 100);
    popupLayer->visible = false;
    popupCard = popupLayer->add(Sprite::create(), middle());
    popupCard->scale = cardScales[itemPopupClass].popup / 2;
}

void GameScene::showGetItemPopup(Ref<Frame> card, int value) {
    auto id = currentGame();
    float popupScale = cardScales[itemPopupClass].popup;
    setMusicVolume(musicBehindCard);
    if (id.theme == Bexa && id.category == 3) playPack("card.mp3");

    if (value >= 0) {
        if (id.theme == Mirel && id.category == 4 && (id.index == 1 || id.index == 5)) {
            setMusicVolume(0.3f);
            after(2, [this] { setOriginSoundVolum(); });
        }
        ::playEffect(pack("card_{}.mp3", value));
        playThemeEffect("game_base_3.mp3");
        auto popup = add(turningLight(middle()), {}, 100);
        auto picture = popup->add(Sprite::of(card), middle());
        picture->scale = 0;
        picture->run(sequence(scaleTo(1, popupScale).elasticOut(0.3f), [=, this] { setItemAnimation(picture, value); }));
        return;
    }

    // Negative values count from -1 so that slot 0 differs from card 0: the third card has tag 2,
    // arrives as -3 and gives slot 2 again.
    int slot = -value - 1;
    // Leaves when no number was kept for that slot or makePopupLayer has not run yet.
    if (slot >= int(cardValues.size()) || !popupCard) return;
    if (cardSpeaksAgain(id)) ::playEffect(pack("card_{}.mp3", cardValues[slot]));
    else playThemeEffect(id.theme == Mirel ? "game_base_4.mp3" : "ui_base_4.mp3");
    popupCard->stopActions();
    popupCard->show(card);
    popupCard->scale = 0;
    popupLayer->visible = true;
    popupCard->run(sequence(scaleTo(1, popupScale).elasticOut(0.3f), wait(1), [this] { endItemAnimation(popupCard); }));
}

void GameScene::setItemAnimation(Sprite* popup, int value) {
    // The copy starts at the pop-up's place and scale, so the change from one layer to the other
    // does not show.
    auto card = itemSlotLayer->add(Sprite::of(Ref<Frame>(popup->picture())), popup->position, 1);
    card->scale = popup->scale;
    card->tag = firstCardTag + cardCount;
    // setInitCardLayer resets only the count, so the numbers of the last play are cut off here:
    // with cardCount 0 the list is emptied before the first new card goes in.
    cardValues.resize(cardCount);
    cardValues.push_back(value);
    // Without a free slot the card still shrinks and counts, but stays where it is.
    if (auto slot = itemSlotLayer->child(cardCount)) card->run(moveTo(1, slot->position).expoIn());
    card->run(sequence(scaleTo(1, cardScales[itemPopupClass].slot).expoIn(), [this] { resumeBackgroundMusic(); }));
    cardCount++;
    // Last, because the picture, place and scale are read from the pop-up above. Its parent goes
    // too, and the turning light with it.
    if (popup->parent()) popup->parent()->remove();
}

void GameScene::endItemAnimation(Sprite* popup) {
    setMusicVolume(musicVolume);
    popup->parent()->visible = false;
}

void GameScene::showGetItem(Ref<Frame> card, int value, float seconds) {
    after(seconds, [=, this] { setItemOtherAnimation(card, value); });
}

void GameScene::setItemOtherAnimation(Ref<Frame> picture, int value) {
    // The slot is chosen when the delay of showGetItem is over, so cards won in the meantime have
    // already moved the count on.
    auto slot = itemSlotLayer->child(cardCount);
    auto card = itemSlotLayer->add(Sprite::of(picture), slot ? slot->position : Point(), 1);
    card->scale = cardScales[itemPopupClass].slot;
    card->tag = firstCardTag + cardCount;
    card->opacity = 0;
    card->run(fadeIn(1));
    cardValues.resize(cardCount);
    cardValues.push_back(value);
    cardCount++;
    resumeBackgroundMusic();
}

void GameScene::setInitCardLayer() {
    // The count tells which tags to look for, so it may be reset only after the loop.
    for (int i = 0; i < cardCount; i++)
        if (auto card = itemSlotLayer->child(firstCardTag + i)) card->remove();
    cardCount = 0;
}

void GameScene::setVisibleCardLayer(bool visible, int count) {
    for (int i = 0; i < count; i++)
        if (auto slot = itemSlotLayer->child(i)) slot->visible = visible;
}

// The ending shows the cards again, waving one after the other; each can be tapped.
void GameScene::showCollectedCards(Node*, Menu* cards, Node* slots) {
    float scale = cardScales[itemPopupClass].ending;
    for (int i = 0; i < itemSlotCount; i++) {
        // The row is centred on x = 512 whatever its length: five slots stand at 308, 410, 512,
        // 614 and 716, a single one at 512.
        auto slot = slots->add(Sprite::frameNamed("item_slot.png"), {563 - 51 * itemSlotCount + 102 * i, 60});
        slot->scale = 1.4f;
        auto collected = itemSlotLayer->child<Sprite>(firstCardTag + i);
        // A slot whose card was not won stays empty and cannot be tapped.
        if (!collected) continue;
        auto picture = [&] { return Sprite::of(Ref<Frame>(collected->picture())); };
        auto card = cards->add(MenuItem::create(picture(), picture(), [this](MenuItem* item) { menuItemClickCallback(item); }), slot->position);
        card->pressedPicture()->scale = 1.1f;
        card->scale = scale;
        card->tag = i;
        // The waits before and after always add up to 2 seconds, so each round lasts 2.6 seconds
        // and the cards keep their 0.05 second stagger however long they wave.
        card->run(sequence(wait(0.05f * i), scaleTo(0.3f, 1.3f * scale), scaleTo(0.3f, scale), wait(2 - 0.05f * i)).forever());
        // Only the node goes; cardValues stays, and a tap finds the card's number there.
        collected->remove();
    }
}

void GameScene::menuItemClickCallback(MenuItem* tapped) {
    for (auto& card : tapped->parent()->children()) {
        // A wave may be cut off at any size, so the scale is set back by hand.
        card->stopActions();
        card->scale = cardScales[itemPopupClass].ending;
    }
    showGetItemPopup(tapped->normalPicture()->picture(), -(tapped->tag + 1));
}
