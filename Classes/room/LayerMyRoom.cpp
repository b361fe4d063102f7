#include "room/LayerMyRoom.h"
#include "Sounds.h"
#include "hub/ThemeScene.h"
#include "room/CardRow.h"
#include "room/LayerMyRoomChar.h"
#include "room/LayerMyRoomTheme.h"
#include "room/LayerMyStatus.h"
#include "room/LayerMyThemeStatus.h"

namespace {
constexpr int tabZ = 10, iconTag = 3;
constexpr float headerHeight = 100;
constexpr Color headerColours[] = {{255, 143, 181}, {255, 181, 46}};   // by theme
}

LayerMyRoom::LayerMyRoom(ThemeScene* hub) : texts(Dictionary::read("strings_theme_myroom.xml")), hub(hub), themeAtOpen(chosenTheme()) {
    sheets::load(commonSheet("room/common_room"));
    sheets::load(commonSheet("room/common_character"));
    addBackdrop(this, "back.jpg", headerColours[int(currentTheme())]);
    add(Sprite::frame("under.png"))->anchor = {};

    tabMenu = add(Menu::create());
    auto addTab = [this](int number, const char* icon, void (LayerMyRoom::*call)()) {
        auto tab = tabMenu->add(MenuItem::area({}, [this, call](MenuItem*) { (this->*call)(); }), {220 + 160 * number, size.height - 101.5f});
        tab->anchor = {0.5f, 0};
        tab->tag = number;
        tab->setNormal(Sprite::frame("iconback_basic.png"));
        tab->add(Sprite::fileNamed(RSC(RSC::Image).getCommonAllLangPath(icon)), tab->middle() + Point(0, 10), 2)->tag = iconTag;
    };
    addTab(0, "room/char.png", &LayerMyRoom::menuCharCallback);
    addTab(1, "room/theme.png", &LayerMyRoom::menuThemeCallback);
    characterTab = add(make<LayerMyRoomChar>(this), {}, tabZ);
    showTab(true);
}

// A wall, and an awning above it. Its colour is the child named "header".
void LayerMyRoom::addBackdrop(Node* to, const char* picture, Color header) const {
    to->add(Sprite::fileNamed(RSC(RSC::Image).getThemeCommonPath(fmt::format("room/{}", picture))), middle());
    to->add(ColorLayer::create(header, {size.width, headerHeight}), {0, size.height - headerHeight})->name = "header";
    to->add(Sprite::frame("header_bar.png"), {0, size.height})->anchor = {0, 1};
}

void LayerMyRoom::menuCharCallback() {
    if (isCharacterTab) return;
    playThemeEffect("ui_base_1.mp3");
    showTab(true);
}

void LayerMyRoom::menuThemeCallback() {
    if (!isCharacterTab) return;
    playThemeEffect("ui_base_1.mp3");
    if (!themeTab) themeTab = add(make<LayerMyRoomTheme>(this), {}, tabZ);
    showTab(false);
}

void LayerMyRoom::showTab(bool characters) {
    characterTab->visible = isCharacterTab = characters;
    if (themeTab) themeTab->visible = !characters;
    backType = Nothing;
    for (int number : {0, 1}) {
        auto tab = tabMenu->child<MenuItem>(number);
        bool isChosen = characters == (number == 0);
        tab->normalPicture()->showFrame(isChosen ? "iconback_pick.png" : "iconback_basic.png");
        tab->z = isChosen ? 2 : 1;
        tab->scale = isChosen ? 1 : 0.8f;
        tab->child(iconTag)->opacity = isChosen ? 255 : 150;
    }
}

void LayerMyRoom::enableMenus(bool on) { buttonMenu->enabled = tabMenu->enabled = on; }

void RoomTab::setPause() {
    row->visible = !row->visible;
    room->enableMenus(row->visible);
}

void LayerMyRoom::menuHomeCallback(MenuItem* sender) {
    if (isCharacterTab && characterTab->status) return characterTab->status->menuHomeCallback();
    if (!isCharacterTab && themeTab->placement) return themeTab->placement->menuHomeCallback();
    if (backType != Nothing || Util::isTutorial) return;
    BaseLayer::menuHomeCallback(sender);
    if (Util::isThemeChanged || chosenTheme() != themeAtOpen) return hub->refreshTheme();   // which takes this screen away, too
    if (Util::isCharChanged) hub->refreshChar();
    close();
}

void LayerMyRoom::close() {
    hub->setPause();
    hub->after(0.1f, Texture::forgetUnused);
    remove();
}

void LayerMyRoom::clickedButtonAtIndex(ToastBox* box, int button) {
    BaseLayer::clickedButtonAtIndex(box, button);
    if (box->tag == NotYet) backType = Nothing;
    if (button != 1) return;
    if (box->tag == ConfirmDeleteChar || box->tag == AtLeastOne) characterTab->deleteCharacter(box->tag == AtLeastOne);
    if (box->tag == ConfirmDeleteTheme) themeTab->deleteTheme();
}

void LayerMyRoom::enterShop(int /*character*/, int /*subject*/) { showPopup(NotYet); }
void LayerMyRoom::refreshData() { isCharacterTab ? characterTab->refreshData() : themeTab->refreshData(); }
void LayerMyRoom::setCharStatus(int listIndex) { characterTab->setCharStatus(listIndex); }
void LayerMyRoom::showTutorial(int step) { hub->showTutorial(step); }

void LayerMyRoom::endTutorial() {
    hub->refreshChar();
    close();
}
