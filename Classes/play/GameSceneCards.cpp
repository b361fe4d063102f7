#include "play/GameScene.h"

// Cards: the reward for every success, from the middle of the screen into a slot at the top.

namespace {
// How large a card is where it pops up, in its slot and on the ending, by itemPopupClass
constexpr struct { float popup, slot, ending; } cardScales[] = {{2, 0.6f, 0.84f}, {1, 0.15f, 0.21f}, {1, 0.12f, 0.168f}, {1, 0.2f, 0.28f}};
constexpr int firstCardTag = 10;

// In its slot a card is some six times smaller than painted: each pixel shows the mean of all that it covers, or eyes and fine lines
// would break into crumbs.
Ref<Sprite> smallCard(Ref<Frame> picture, int popupClass) {
    auto card = Sprite::of(picture);
    if (cardScales[popupClass].slot > 0.3f) return card;
    card->shader = Shader::source(R"(
        #extension GL_OES_standard_derivatives : enable
        precision highp float;
        uniform sampler2D u_texture;
        varying vec2 v_uv;
        varying vec4 v_color;
        void main() {
            vec2 across = dFdx(v_uv) / 3.0, down = dFdy(v_uv) / 3.0;
            vec4 sum = vec4(0.0);
            for (int x = -1; x <= 1; x++)
                for (int y = -1; y <= 1; y++) sum += texture2D(u_texture, v_uv + float(x) * across + float(y) * down);
            gl_FragColor = sum / 9.0 * v_color;
        })");
    return card;
}
}

void GameScene::showGetItemPopup(Ref<Frame> card, int value) {
    if (value < -cardCount) return;           // an empty slot has nothing to show again
    setMusicVolume(musicBehindCard);
    if (value < 0) return replayCard(card, -value - 1);

    cardVoiceId = playPack("card_{}.mp3", value);
    playThemeEffect("game_base_3.mp3");
    if (!card) return resumeBackgroundMusic();   // the pack lacks it: it is only heard
    cardsToCome.push_back({card, value});
    popUpCard(card, cardScales[itemPopupClass].popup, [=, this](Sprite* popup) { setItemAnimation(popup, value); });
}

void GameScene::showCardInTurn(Ref<Frame> card, int value) {
    afterCardVoice([=, this] {
        hush();
        showGetItemPopup(card, value);
    });
}

void GameScene::afterCardVoice(std::function<void()> call) {
    if (effects::isPlaying(cardVoiceId)) after(0.1f, [=, this] { afterCardVoice(call); });
    else call();
}

// On the ending: the card comes once more and goes again.
void GameScene::replayCard(Ref<Frame> card, int slot) {
    if (!popupCard) popupCard = addCardLight()->add(Sprite::create(), middle());
    if (customs.cardsSpeakAgain) say("card_{}.mp3", cardValues[slot]);
    else playThemeEffect(customs.cardSound);
    popupCard->stopActions();
    popupCard->show(card);
    popupCard->scale = 0;
    popupCard->parent()->visible = true;
    popupCard->run(sequence(scaleTo(1, cardScales[itemPopupClass].popup).elasticOut(), wait(1), [this] { endItemAnimation(popupCard); }));
}

// The next slot has its card, however that comes there. A card without a slot leaves at the top.
Sprite* GameScene::fillSlot(Ref<Frame> picture, int value) {
    auto coming = std::find(cardsToCome.begin(), cardsToCome.end(), CardToCome{picture, value});
    if (coming != cardsToCome.end()) cardsToCome.erase(coming);
    auto slot = itemSlotLayer->child(cardCount);
    auto card = itemSlotLayer->add(smallCard(picture, itemPopupClass), slot ? slot->position : Point(visibleSize.width / 2, visibleSize.height + 100), 1);
    card->scale = cardScales[itemPopupClass].slot;
    card->tag = firstCardTag + cardCount;
    cardValues.resize(++cardCount);
    cardValues.back() = value;
    return card;
}

void GameScene::setItemAnimation(Sprite* popup, int value) {
    flyToSlot(popup, fillSlot(popup->picture(), value), cardScales[itemPopupClass].slot, [this] { resumeBackgroundMusic(); });
}

void GameScene::endItemAnimation(Sprite* popup) {
    setMusicVolume(musicVolume);
    if (popup->parent()) popup->parent()->visible = false;
}

void GameScene::showGetItem(Ref<Frame> card, int value, float seconds) {
    cardsToCome.push_back({card, value});
    after(seconds, [=, this] { setItemOtherAnimation(card, value); });
}

void GameScene::setItemOtherAnimation(Ref<Frame> picture, int value) {
    auto card = fillSlot(picture, value);
    card->opacity = 0;
    card->run(fadeIn(1));
    resumeBackgroundMusic();
}

void GameScene::setInitCardLayer() {
    for (int i = 0; i < cardCount; i++)
        if (auto card = itemSlotLayer->child(firstCardTag + i)) card->remove();
    cardCount = 0;
    cardsToCome.clear();
}

void GameScene::setVisibleCardLayer(bool visible, int count) {
    for (int i = 0; i < count; i++)
        if (auto slot = itemSlotLayer->child(i)) slot->visible = visible;
}

// The ending shows the cards again, waving one after the other; each can be tapped.
void GameScene::showCollectedCards(Menu* cards, Node* slots) {
    float scale = cardScales[itemPopupClass].ending;
    for (int i = 0; i < itemSlotCount; i++) {
        auto slot = slots->add(Sprite::frame("item_slot.png"), {563 - 51 * itemSlotCount + 102 * i, 60});
        slot->scale = 1.4f;
        auto collected = itemSlotLayer->child<Sprite>(firstCardTag + i);
        if (!collected) continue;
        auto picture = [&] { return smallCard(collected->picture(), itemPopupClass); };
        auto card = cards->add(MenuItem::create(picture(), picture(), [this](MenuItem* item) { menuItemClickCallback(item); }), slot->position);
        card->pressedPicture()->scale = 1.1f;
        card->scale = scale;
        card->tag = i;
        card->run(sequence(wait(0.05f * i), scaleTo(0.3f, 1.3f * scale), scaleTo(0.3f, scale), wait(2 - 0.05f * i)).forever());
        collected->remove();
    }
}

void GameScene::menuItemClickCallback(MenuItem* tapped) {
    for (auto& card : tapped->parent()->children()) {
        card->stopActions();
        card->scale = cardScales[itemPopupClass].ending;
    }
    showGetItemPopup(tapped->normalPicture()->picture(), -(tapped->tag + 1));
}
