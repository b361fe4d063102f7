#include "Host.h"
#include "Sounds.h"
#include "common/KidsLock.h"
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

// Where the header's buttons lead

namespace {
constexpr int roomZ = 21, optionsZ = 50, lockZ = 100, screenZ = 102, questionZ = 700;
constexpr int startsBetweenReviews = 5;
}

bool ThemeScene::mayOpen(MenuItem* sender) {
    if (Util::isTutorial) return false;
    if (sender) playThemeEffect("ui_base_1.mp3");
    if (Util::isDownloading) showCannotExecutePopup();
    return !Util::isDownloading;
}

void ThemeScene::showCannotExecutePopup() {
    add(ToastBox::create({.message = texts["cannot_execute"], .first = texts["confirm"], .asksToWait = true}), {}, 103);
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
    return room = add(make<LayerMyRoom>(this), {}, roomZ);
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
    store::set("isVoicePopup", true);
    store::flush();
    offer("set_voice", [this, who] { openRoom()->setCharStatus(who); });
}

void ThemeScene::menuCharacterChangeCallback(MenuItem* sender) {
    if (mayOpen(sender)) add(SelectCharacterLayer::create(true, this), {}, questionZ)->name = "themeChoice";
}

void ThemeScene::menuOptionCallback(MenuItem*) {
    if (Util::isTutorial) return;
    playThemeEffect("ui_base_1.mp3");
    options = add(make<OptionBoard>(this), {}, optionsZ);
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
    if (next.empty()) return showMessage("cannot_change_theme");
    chooseTheme(next);
    playground->pause();
    addLoading(header, 0)->run(sequence(wait(0.2f), [this] { refreshTheme(); }, removeSelf()));
}

// Parents who start the app often are asked for a review, until one of them says yes.
void ThemeScene::askForReview() {
    if (store::get("isReview", false)) return;
    int starts = store::get("reviewCnt", 1);
    store::set("reviewCnt", starts + 1);
    store::flush();
    if (starts % startsBetweenReviews != 0) return;
    offer("input_review", [this] {
        showKidsLock([] {
            store::set("isReview", true);
            store::flush();
            return host->moveGoogleStore();
        });
    });
}

void ThemeScene::showKidsLock(std::function<bool()> visit) {
    add(make<KidsLock>(texts, [=, this](bool isGrownUp) {
        if (!isGrownUp) {
            showMessage("failed_lock");
            return header->menuCancelCallback();
        }
        playThemeEffect("ui_base_1.mp3");
        if (visit()) engine().pause(Engine::Page);
    }), {}, lockZ);
}
