/*
 * Shows one theme's picture with a row of cards for its characters, and keeps which of them are
 * placed. A tap flips the flag in `characters`, redraws that card and writes the whole flag file
 * at once, so nothing is left to save on the way out. Both exits end in menuHomeCallback: the home
 * button directly, deleteTheme once the folder is gone.
 */
#include "room/LayerMyThemeStatus.h"
#include "Engine.h"
#include "Sounds.h"
#include "Util.h"
#include "common/CardRow.h"
#include "common/MyMenuItem.h"

namespace {
// Vehicles need wider cards than animals.
struct Measures {
    float cell, card, raised;
    int inSight;
};
Measures measures() { return currentTheme() == Theme::Mirel ? Measures{136, 171, 0, 7} : Measures{202, 271, 10, 5}; }
}

LayerMyThemeStatus::LayerMyThemeStatus(LayerMyRoomTheme* themeList, const std::string& name)
    : themeList(themeList), themeFolder(themeFolderOf(name)), characters(LayerMyRoomTheme::getThemeData(name)) {
    sheets::load(commonSheet("shop/character_shop"));
    add(Sprite::file(themeFolder + "shop_theme.jpg"))->anchor = {};
    auto menu = add(Menu::create());
    menu->add(MyMenuItem::create("home.png", [this](MenuItem*) { menuHomeCallback(); }), {60, size.height - 49});
    // deleteTheme falls back on the first theme, so that one gets no trash button.
    if (name != firstTheme) menu->add(MyMenuItem::create("trash.png", [this](MenuItem*) { menuTrashCallback(); }), {964, size.height - 49});

    float cell = measures().cell;
    int count = int(characters.size()), beyond = count - measures().inSight;
    row = add(make<CardRow>(CardRow::Plan{
        .cell = {cell, 194},
        .count = [count] { return count; },
        .fill = [this](Node* card, int index) { fill(card, characters[index]); },
        .onTap = [this](int index) { tableCellTouched(index); },
        .arrows = {.left = {30, 130}, .right = {size.width - 30, 130}, .scale = 0.7f},
    }));
    // Three cards of 202 make a row of 606, set in the middle; a sixth card exceeds the five in
    // sight, and the row takes the whole width.
    float width = beyond > 0 ? size.width : cell * float(count);
    row->reload({(size.width - width) / 2, 10, width, 240}, false);
}

void LayerMyThemeStatus::fill(Node* card, const ThemeJsonData& who) {
    auto figure = skeletonIfThere(themeFolder + who.name, who.scale);
    if (!figure) figure = skeletonIfThere(themeFolder + who.name + "_left", who.scale);
    card->scale = 0.7f;
    card->position.y = measures().raised;
    fillCard(card, {.frame = "box_3.png", .width = measures().card, .name = who.label, .figure = figure, .feet = -64, .isOnHub = who.placed});
}

void LayerMyThemeStatus::tableCellTouched(int index) {
    auto& placed = characters[index].placed;
    playThemeEffect(placed ? "ui_base_2.mp3" : "ui_base_1.mp3");
    placed = !placed;
    row->refill(index);
    std::string flags;
    // One raw byte per character, 0 or 1 and not a digit, in the order of `characters`.
    for (auto& who : characters) flags += char(who.placed);
    files::write(themeFolder + "chardata.dat", flags);
    Util::isThemeChanged = true;
}

void LayerMyThemeStatus::menuTrashCallback() {
    playThemeEffect("ui_base_1.mp3");
    themeList->room->showPopup(BaseLayer::ConfirmDeleteTheme);
}

void LayerMyThemeStatus::deleteTheme() {
    Util::destroyDirectory(themeFolder);
    chooseTheme(firstTheme);
    menuHomeCallback();
}

void LayerMyThemeStatus::menuHomeCallback() {
    playThemeEffect("ui_base_2.mp3");
    Texture::forget(themeFolder + "shop_theme.jpg");
    themeList->placement = nullptr;
    themeList->setPause();
    remove();
}
