#include "hub/SelectCharacterLayer.h"
#include "RSC.h"
#include "Sounds.h"
#include "base/Log.h"
#include "common/MyMenuItem.h"
#include "common/Popup.h"
#include "common/ToastBox.h"
#include "device/Store.h"
#include "draw/Label.h"
#include "widget/Blocker.h"

namespace {
constexpr int textSize = 30;
const Point places[] = {{}, {344, 391}, {679, 391}};   // of the two characters

void storeTheme(int theme) {
    store::set("current_theme_key", theme);
    store::flush();
}
}

Ref<SelectCharacterLayer> SelectCharacterLayer::create(bool isPopUp, SelectCharacterLayerDelegate* delegate) {
    log("____ init, isPopUp :: {}", isPopUp ? "YES" : "NO");
    auto layer = make<SelectCharacterLayer>();
    layer->delegate = delegate;
    layer->texts = Dictionary::read("strings_logo.xml");
    sheets::load(commonSheet("common_data"));
    isPopUp ? layer->initPopupBg() : layer->initFullBg();
    return layer;
}

MenuItem* SelectCharacterLayer::addButton(Button which, const char* picture, Point at) {
    auto button = menu->add(MyMenuItem::create(commonImage(picture), [this](MenuItem* item) { menuCharacterCallback(item); }), at);
    button->tag = which;
    return button;
}

void SelectCharacterLayer::initFullBg() {
    add(Sprite::file(RSC(RSC::Image).getCommonAllLangPath("selectCharacter/select_bg.jpg")), middle());
    menu = add(Menu::create());
    characters[Mirel] = addButton(Mirel, "selectCharacter/ch_mirel.png", places[Mirel]);
    characters[Bexa] = addButton(Bexa, "selectCharacter/ch_bexa.png", places[Bexa]);
    confirm = addButton(Confirm, "btn/button_big.png", {size.width / 2, 76});
    confirm->add(Label::create(texts["confirm"], textSize), confirm->middle());
    confirm->add(signPicture(Sign::Yes), {42, 46})->scale = 1.4f;
}

void SelectCharacterLayer::menuCharacterCallback(MenuItem* button) {
    playThemeEffect("ui_base_2.mp3");
    if (button->tag != Confirm) {
        selected = button->tag;
        for (auto character : {Mirel, Bexa}) characters[character]->enabled = character != selected;
        if (!ring) breathe(confirm, 1.12f);  // now it is its turn
        return setRoundImg(selected);
    }
    if (selected != None) return startCharacterProcess();
    add(ToastBox::create({.message = texts["error_select_character"], .first = texts["confirm"]}), {}, 5);
}

void SelectCharacterLayer::setRoundImg(int which) {
    if (ring) ring->remove();
    ring = add(Sprite::file(commonImage("selectCharacter/ch_line.png")), places[which], 1);
    ring->scale = 1.15f;
    ring->run(scaleTo(0.3f, 1).backOut());
}

void SelectCharacterLayer::startCharacterProcess() {
    storeTheme(selected == Bexa ? 1 : 0);
    auto black = add(ColorLayer::create(::black), {}, 6);
    black->opacity = 0;
    black->run(sequence(wait(0.5f), fadeIn(1), [this] { delegate->characterLayerCallback(this); }));
}

void SelectCharacterLayer::initPopupBg() {
    auto dim = add(Blocker::create({0, 0, 0, 100}), {}, 1);
    dim->add(Sprite::file(RSC(RSC::Image).getCommonAllLangPath("selectCharacter/" + RSC::getCharacterImageFile("popup_character"))), dim->middle());
    menu = dim->add(Menu::create(), {}, 3);
    menu->add(textButton(Sign::Yes, texts["confirm"], textSize, [this](MenuItem* item) { menuConfirmCallback(item); }), {619, 136});
    menu->add(textButton(Sign::No, texts["cancel"], textSize, [this](MenuItem* item) { menuCancelCallback(item); }), {404, 136});
}

void SelectCharacterLayer::menuConfirmCallback(MenuItem*) {
    storeTheme(currentTheme() == Theme::Mirel ? 1 : 0);
    answer(Confirmed);
}

void SelectCharacterLayer::menuCancelCallback(MenuItem*) { answer(Cancelled); }

void SelectCharacterLayer::answer(Answer which) {
    tag = which;
    delegate->characterLayerCallback(this);
}
