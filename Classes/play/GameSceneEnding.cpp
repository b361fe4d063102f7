#include "play/MusicTable.h"
#include "play/GameScene.h"
#include "common/MyMenuItem.h"

using enum Theme;

void GameScene::initEndingScene() {
    if (isEnding) return;
    for (auto& [card, value] : std::vector(cardsToCome)) fillSlot(card, value);
    clearPlay();
    auto id = currentGame();
    Util::gameScene = nullptr;
    stopAllSound();
    auto music = MusicTable::ending(id, gamePath);
    if (music == RSC(RSC::Sound).getThemeCommonPath("end.mp3")) playThemeEffect("game_base_4.mp3");   // it begins with a chime
    if (!music.empty()) playBackground(music);
    after(1.5f, [this] { endingNarration(); });
    isNarrationPending = isEnding = true;
    showHomeButton(false);

    bool isKorean = id.theme == Mirel && id.category == 9;
    if (isKorean) return menuReStartCallback();   // these go on at once

    auto ending = add(ColorLayer::create(black), {}, 99);
    auto picture = ending->add(packSprite("ed.jpg"), middle());
    picture->opacity = 0;
    picture->run(sequence(fadeIn(1), [this] { stage->visible = false; }));   // nobody sees it any more
    if (id == GameId{Mirel, 3, 1}) addSketchBookExtras(picture);
    if (auto face = addFace(picture, edFace)) {
        face->opacity = 0;
        face->run(fadeIn(1));
    }
    auto text = ending->add(Label::create(edText, {.size = 36, .outline = 2, .shadow = black, .shadowOffset = {0, -3}, .lineHeight = 45}),
                            {visibleSize.width / 2, 120}, 1);
    text->anchor = {0.5f, 0};

    // Anywhere above the cards starts again, once the child has seen the picture.
    auto restart = MenuItem::area({visibleSize.width, visibleSize.height - 100}, [this](MenuItem*) { menuReStartCallback(); });
    restart->enabled = false;
    ending->add(Menu::create(), {}, 2)->add(restart, {visibleSize.width / 2, visibleSize.height / 2 + 50});
    restart->after(3, [item = restart.get()] { item->enabled = true; });

    auto home = ending->add(Menu::create(), {}, 3);
    home->add(MyMenuItem::create("home.png", [this](MenuItem*) { menuConfirmExitCallback(); }), {60, visibleSize.height - 48});

    auto cards = ending->add(Menu::create(), {}, 3);
    auto slots = ending->add(Layer::create(), {}, 0);
    endingTextAndCards = {text, cards, slots};
    bool isHabitCharacter = id.theme == Mirel && id.category == 5;
    if (!isHabitCharacter) showCollectedCards(cards, slots);
}

void GameScene::endingNarration() {
    if (currentTheme() == Mirel && endNarrCount >= 1) playNarrationNew("ed");
    else playNarration(pack("narr_ed.mp3"));
}

// The sketch book frames what the child drew and lets confetti fall.
void GameScene::addSketchBookExtras(Node* picture) {
    float top = visibleSize.height;
    picture->add(packSprite("ed_a.png"), {512, top - 266}, 0)->run(rotateBy(4, 360).forever());
    if (endingDrawing) {
        endingDrawing->scale = 0.68359375f;
        picture->add(endingDrawing, {512, top - 266}, 1);
    }
    picture->add(packSprite("ed_b.png"), {512, top - 294}, 2);
    picture->add(packSkeleton("ed_c-f"), middle(), 3)->play("1", true);
    picture->add(packSkeleton("ed_falling"), middle(), 4)->play("1", true);
    auto black = picture->add(ColorLayer::create(::black), {}, 10);
    black->run(sequence(fadeOut(1), removeSelf()));
    playPack("snd_good.mp3");
}
