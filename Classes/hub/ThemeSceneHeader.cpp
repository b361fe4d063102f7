#include "Sounds.h"
#include "common/Loading.h"
#include "common/Popup.h"
#include "device/Store.h"
#include "hub/LayerGame.h"
#include "hub/Playground.h"
#include "hub/ThemeScene.h"
#include "room/LayerMyRoomTheme.h"
#include "shop/LayerPhotoZone.h"
#include "shop/LayerShop.h"
#include "story/LayerStory.h"

// The bar at the top: it slides in from above, and its buttons lead to all other screens.

namespace {
constexpr int headerZ = 21, screenZ = 102, questionZ = 700;
constexpr float barAbove = 110, hangingAbove = 100;   // how far the bar, and what hangs below it, wait above
constexpr float buttonsBelowTop = 49;
constexpr float belowHeader = 500;
constexpr int startsBetweenReviews = 5;
}

void ThemeScene::makeHeader() {
    float W = size.width, H = size.height;
    auto themed = [](const char* name) { return RSC::getCharacterImageFile(name); };
    auto pressed = [this](void (ThemeScene::*call)(MenuItem*)) { return [this, call](MenuItem* item) { (this->*call)(item); }; };

    headerLayer = add(Layer::create(), {0, barAbove}, headerZ);
    headerLayer->onTouch([this](const Touch& touch) {   // a touch below the open bar puts it away, and does nothing else
        if (!headerOpen || paused) return false;
        if (touch.at.y < belowHeader) menuCancelCallback();
        return true;
    });
    upperMenu = headerLayer->add(Menu::create(), {0, hangingAbove});
    upperMenu->add(MyMenuItem::create("ch_theme.png", pressed(&ThemeScene::menuChangeThemeCallback)), {974, H - 145});
    headerLayer->add(Sprite::frame(themed("bar")), {0, H})->anchor = {0, 1};

    headerMenu = headerLayer->add(Menu::create());
    struct { std::string picture; float x; void (ThemeScene::*call)(MenuItem*); } buttons[] = {
        {"cancel.png", 972, &ThemeScene::menuCancelCallback},
        {"option.png", 896, &ThemeScene::menuOptionCallback},
        {themed("character"), 69, &ThemeScene::menuCharacterChangeCallback},
        {"header_room.png", 194, &ThemeScene::menuMyRoomCallback},
        {"header_shop.png", 281, &ThemeScene::menuShopCallback},
        {"header_game.png", 406, &ThemeScene::menuGameCallback},
        {"header_story.png", 510, &ThemeScene::menuStoryCallback},
        {"header_photo.png", 617, &ThemeScene::menuPhotoCallback},
    };
    for (auto& [picture, x, call] : buttons) headerMenu->add(MyMenuItem::create(picture, pressed(call)), {x, H - buttonsBelowTop});

    cornerMenu = add(Menu::create(), {}, headerZ - 1);
    headerMenuButton = MyMenuItem::create(themed("header_menu"), pressed(&ThemeScene::menuMenuCallback));
    cornerMenu->add(headerMenuButton, {W - 55, H - 55});
    breathe(headerMenuButton, 1.06f);
    enableHeader();
}

// Only where the child sees it: not above the screen, nor behind another one.
void ThemeScene::enableHeader() {
    cornerMenu->visible = !headerOpen;
    cornerMenu->enabled = !paused;
    upperMenu->enabled = headerMenu->enabled = headerOpen && !paused && !optionsOpen;
}

void ThemeScene::menuMenuCallback(MenuItem*) {
    if (Util::isTutorial && headerOpen) return;
    if (Util::isTutorial) showTutorial(Guide::TapRoom);
    headerOpen = true;
    playThemeEffect("ui_base_3.mp3");
    enableHeader();
    headerLayer->stopActions();
    headerLayer->run(moveTo(0.3f, {}).sineOut());
    upperMenu->stopActions();
    upperMenu->run(sequence(wait(0.2f), moveTo(0.2f, {}).backOut()));
}

void ThemeScene::menuCancelCallback(MenuItem*) {
    if (Util::isTutorial) return;
    headerOpen = false;
    playThemeEffect("ui_base_2.mp3");
    enableHeader();
    headerLayer->stopActions();
    headerLayer->run(moveTo(0.3f, {0, barAbove}).sineInOut());
    upperMenu->stopActions();
    upperMenu->run(moveTo(0.2f, {0, hangingAbove}));
    if (optionsOpen) closeOptions();
}

// The doors

bool ThemeScene::mayOpen(MenuItem* sender) {
    if (Util::isTutorial) return false;
    if (sender) playThemeEffect("ui_base_1.mp3");
    if (Util::isDownloading) showCannotExecutePopup();
    return !Util::isDownloading;
}

void ThemeScene::showCannotExecutePopup() {
    add(ToastBox::create({.message = texts["cannot_execute"], .first = texts["confirm"], .asksToWait = true}, this), {}, 103)->tag = Notice;
}

void ThemeScene::menuGameCallback(MenuItem* sender) {
    if (!mayOpen(sender)) return;
    Util::allowMobileData = false;
    setPause();
    gameList = add(make<LayerGame>(this), {}, screenZ);
}

// The lists look into Util for the category they begin with.
void ThemeScene::openList(Util::List list, int category) {
    Util::reopenList = list;
    Util::listCategory = std::max(0, category);
    list == Util::GameList ? menuGameCallback() : menuStoryCallback();
    Util::reopenList = Util::NoList;
}

void ThemeScene::menuStoryCallback(MenuItem* sender) {
    if (storyList) {
        if (sender) playThemeEffect("ui_base_1.mp3");
        if (!std::exchange(storyList->visible, true)) setPause();
    } else if (mayOpen(sender)) {
        setPause();
        storyList = add(make<LayerStory>(this), {}, screenZ);
    }
}

void ThemeScene::menuShopCallback(MenuItem* sender) {
    if (mayOpen(sender)) openShop(true);
}

void ThemeScene::openShop(bool clothesTab) {
    setPause();
    add(make<LayerShop>(LayerShop::Visit{clothesTab, false, 0, 0, [this](bool) { setPause(); }}), {}, screenZ);
}

void ThemeScene::menuPhotoCallback(MenuItem* sender) {
    if (!mayOpen(sender)) return;
    setPause();
    add(make<LayerPhotoZone>(this), {}, screenZ)->name = "photozone";
}

LayerMyRoom* ThemeScene::openRoom() {
    setPause();
    return room = add(make<LayerMyRoom>(this), {}, headerZ);
}

// The one door that the guide leads through
void ThemeScene::menuMyRoomCallback(MenuItem*) {
    playThemeEffect("ui_base_1.mp3");
    if (Util::isDownloading) return showCannotExecutePopup();
    openRoom();
    if (Util::isTutorial) showTutorial(Guide::ChooseFigure);
}

// Once, for the first figure that is tapped and has no voice yet
void ThemeScene::askForVoice(int who) {
    if (store::get("isVoicePopup", false)) return;
    voicePromptIndex = who;
    store::set("isVoicePopup", true);
    store::flush();
    addBox("set_voice", "not_like", "like", Voice);
}

void ThemeScene::showVoicePopup() { openRoom()->setCharStatus(voicePromptIndex); }

void ThemeScene::menuCharacterChangeCallback(MenuItem* sender) {
    if (mayOpen(sender)) add(SelectCharacterLayer::create(true, this), {}, questionZ)->name = "themeChoice";
}

void ThemeScene::menuOptionCallback(MenuItem* sender) {
    if (Util::isTutorial) return;
    if (!optionsOpen) return showOptionPopup();
    if (sender) playThemeEffect("ui_base_2.mp3");
    closeOptions();
}

// The decoration after the present one, of those that the child owns; nothing when there is no other.
std::string ThemeScene::findThemeList() {
    auto names = files::list(allThemes());
    std::erase_if(names, [](auto& name) { return name.find('.') != std::string::npos || name.find("theme") == std::string::npos; });
    if (names.size() < 2) return "";
    auto now = std::find(names.begin(), names.end(), chosenTheme());
    return now == names.end() || now + 1 == names.end() ? names.front() : *(now + 1);
}

void ThemeScene::menuChangeThemeCallback(MenuItem*) {
    if (Util::isTutorial) return;
    playThemeEffect("ui_base_1.mp3");
    auto next = findThemeList();
    if (next.empty()) return addBox("cannot_change_theme", "confirm", "", Notice, 100);
    chooseTheme(next);
    playground->pause();
    addLoading(headerLayer)->run(sequence(wait(0.2f), [this] { refreshTheme(); }, removeSelf()));
}

// Parents who start the app often are asked for a review, until one of them says yes.
void ThemeScene::askForReview() {
    if (store::get("isReview", false)) return;
    int starts = store::get("reviewCnt", 1);
    if (starts % startsBetweenReviews == 0) addBox("input_review", "not_like", "like", Review);
    store::set("reviewCnt", starts + 1);
    store::flush();
}
