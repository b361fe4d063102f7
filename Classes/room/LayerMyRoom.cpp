#include "room/LayerMyRoom.h"
#include "common/CardRow.h"
#include "common/HeaderTab.h"
#include "common/Home.h"
#include "common/KidsLock.h"
#include "room/LayerMyRoomChar.h"
#include "room/LayerMyRoomTheme.h"
#include "room/LayerMyStatus.h"
#include "room/LayerMyThemeStatus.h"
#include "shop/LayerShop.h"

namespace {
constexpr int tabZ = 10, shopZ = 20;
constexpr float headerHeight = 100;
constexpr Color headerColours[] = {{255, 143, 181}, {255, 181, 46}};   // by theme
}

LayerMyRoom::LayerMyRoom(Home* hub) : texts(Dictionary::read("strings_theme_myroom.xml")), hub(hub), themeAtOpen(chosenTheme()) {
    sheets::load(commonSheet("room/common_room"));
    sheets::load(commonSheet("room/common_character"));
    addBackdrop(this, "back.jpg", headerColours[int(currentTheme())], "header_bar.png");
    add(Sprite::frame("under.png"))->anchor = {};

    tabMenu = add(Menu::create());
    addHeaderTab(tabMenu, 0, "room/char.png", [this] { showTab(true); });
    addHeaderTab(tabMenu, 1, "room/theme.png", [this] { showTab(false); });
    characterTab = add(make<LayerMyRoomChar>(this), {}, tabZ);
    showTab(true);
}

// A wall, and an awning above it. Its colour is the child named "header".
void LayerMyRoom::addBackdrop(Node* to, const char* picture, Color header, const char* awning) const {
    to->add(Sprite::file(RSC(RSC::Image).getThemeCommonPath(fmt::format("room/{}", picture))), middle());
    to->add(ColorLayer::create(header, {size.width, headerHeight}), {0, size.height - headerHeight})->name = "header";
    to->add(Sprite::frame(awning), {0, size.height})->anchor = {0, 1};
}

void LayerMyRoom::showTab(bool characters) {
    if (!characters && !themeTab) themeTab = add(make<LayerMyRoomTheme>(this), {}, tabZ);
    characterTab->visible = isCharacterTab = characters;
    if (themeTab) themeTab->visible = !characters;
    backType = Nothing;
    for (int number : {0, 1}) showHeaderTab(tabMenu->child<MenuItem>(number), characters == (number == 0));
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
    if (button != 1) return;
    if (box->tag == ConfirmDeleteChar || box->tag == AtLeastOne)   // its photo and its voice are gone for good
        askGrownUp([this, isOnly = box->tag == AtLeastOne](bool isOne) { if (isOne) characterTab->deleteCharacter(isOnly); });
    if (box->tag == ConfirmDeleteTheme) themeTab->deleteTheme();
}

void LayerMyRoom::enterShop(int character, int subject) {
    auto closed = [this](bool hasDownloaded) {
        if (hasDownloaded) refreshData();
        after(LayerShop::lingers, [this] { if (isShopping()) backType = Nothing; });   // else the child has been quick, and opened something
    };
    add(make<LayerShop>(LayerShop::Visit{isCharacterTab, true, character, subject, closed}), {}, shopZ)->name = "shop_layer";
}

void LayerMyRoom::refreshData() { isCharacterTab ? characterTab->refreshData() : themeTab->refreshData(); }
void LayerMyRoom::setCharStatus(int listIndex) { characterTab->setCharStatus(listIndex); }
void LayerMyRoom::showTutorial(int step) { hub->showTutorial(step); }

void LayerMyRoom::endTutorial() {
    hub->refreshChar();
    close();
}
