#include "common/MyMenuItem.h"
#include "common/Popup.h"
#include "play/GameScene.h"

namespace {
constexpr float endingAsks = 10;           // seconds until the picture, which plays again at a tap, and the way home breathe, like the title
}

void GameScene::initEndingScene() {
    if (isEnding) return;
    for (auto& [card, value] : std::vector(cardsToCome)) fillSlot(card, value);
    clearPlay();
    Util::gameScene = nullptr;
    stopAllSound();
    bool isUsualMusic = musicPath(customs.music.ending) == RSC(RSC::Sound).getThemeCommonPath(Customs::Music().ending);
    if (isUsualMusic) playThemeEffect("game_base_4.mp3");   // it begins with a chime
    startMusic(customs.music.ending);
    after(1.5f, [this] { endingNarration(); });
    isNarrationPending = isEnding = true;
    showHomeButton(false);
    if (!customs.hasEnding) return menuReStartCallback();

    auto ending = add(ColorLayer::create(black), {}, 99);
    auto picture = ending->add(packSprite("ed.jpg"), middle());
    decorateEnding(picture);
    picture->add(makeFace(edFace));
    if (files::exists(pack("ed_hat.png"))) picture->add(packSprite("ed_hat.png"), edFace.at);   // unchecked: few wear one
    comeOutOfTheDark(ending);
    auto text = ending->add(Label::create(edText, {.size = 36, .outline = 2, .shadow = black, .shadowOffset = {0, -3}, .lineHeight = 45}),
                            {visibleSize.width / 2, 120}, 1);
    text->anchor = {0.5f, 0};

    // Anywhere above the cards starts again, once the child has seen the picture.
    auto restart = MenuItem::area({visibleSize.width, visibleSize.height - 100}, [this](MenuItem*) { menuReStartCallback(); });
    restart->enabled = false;
    ending->add(Menu::create(), {}, 2)->add(restart, {visibleSize.width / 2, visibleSize.height / 2 + 50});
    restart->after(3, [item = restart.get()] { item->enabled = true; });
    picture->after(endingAsks, [picture] { breathe(picture, 1.03f); });

    auto home = ending->add(Menu::create(), {}, 3);
    auto wayHome = home->add(MyMenuItem::create("home.png", [this](MenuItem*) { menuConfirmExitCallback(); }), {60, visibleSize.height - 48});
    wayHome->after(endingAsks, [wayHome] { breathe(wayHome, 1.1f); });

    auto cards = ending->add(Menu::create(), {}, 3);
    auto slots = ending->add(Layer::create(), {}, 0);
    endingTextAndCards = {text, cards, slots};
    if (cardCount > 0) showCollectedCards(cards, slots);
}

void GameScene::endingNarration() {
    hush();                                // a card may have been tapped already
    if (endNarrCount >= 1) playNarrationNew("ed");
    else playNarration(pack("narr_ed.mp3"));
}

void GameScene::menuConfirmExitCallback() {
    if (isExitAsked) return;
    isExitAsked = true;
    playThemeEffect("ui_base_2.mp3");
    add(ToastBox::create({.message = textDict["ask_exit"], .first = textDict["no"], .second = textDict["yes"], .leadsTo = Sign::Home}, this), {}, 100);
}

void GameScene::clickedButtonAtIndex(ToastBox* box, int index) {
    if (index != 1) isExitAsked = false;
    GameFrame::clickedButtonAtIndex(box, index);
}

void GameScene::exitGame() {
    GameFrame::exitGame();
    playThemeEffect("ui_base_10.mp3");
}

void GameScene::backKey() {
    if (isStartingOver) return;
    if (!isEnding) return GameFrame::backKey();
    if (!ToastBox::replyOpenBox(this)) menuConfirmExitCallback();
}
