#include "hub/OptionBoard.h"
#include "App.h"
#include "Host.h"
#include "Sounds.h"
#include "common/MyMenuItem.h"
#include "common/Popup.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"

namespace {
enum Page { News = 0, Help = 2, KoreanHelp = 3 };
constexpr int boxZ = 100;
constexpr int switchedOff = 100;           // the opacity of a button
}

OptionBoard::OptionBoard(ThemeScene* hub) : hub(hub) {
    dim = {0, 0, 0, 100};
    onTap = [this] { remove(); };
    auto board = addPopupBox(this, {600, 430});
    board->add(Sprite::frame("option_gears.png"), board->middle());
    auto menu = board->add(Menu::create(), {}, 3);
    auto addOption = [&](const char* picture, Point at, void (OptionBoard::*call)()) {
        return menu->add(MyMenuItem::create(picture, [this, call](MenuItem*) { (this->*call)(); }), at);
    };
    addOption("option_notice.png", {127, 315}, &OptionBoard::menuNoticeCallback);
    addOption("option_lang.png", {244, 315}, &OptionBoard::menuLangCallback);
    addOption("option_contact.png", {361, 315}, &OptionBoard::menuMailCallback);
    screenOption = addOption("option_screen.png", {127, 176}, &OptionBoard::menuScreenCallback);
    addOption("option_privacy.png", {361, 176}, &OptionBoard::menuHelpCallback);
    menu->add(textButton(Sign::Yes, "OK", 30, [this](MenuItem*) { remove(); }), {300, 70});

    Util::isFullScreen = store::get("isFullScreen", true);
    fitScreen();
}

void OptionBoard::visitPage(int page) {
    playThemeEffect("ui_base_1.mp3");
    hub->showKidsLock([page] { return host->showBoard(page); });
}

void OptionBoard::menuNoticeCallback() { visitPage(News); }
void OptionBoard::menuHelpCallback() { visitPage(isKorean() ? KoreanHelp : Help); }

void OptionBoard::menuScreenCallback() {
    playThemeEffect("ui_base_1.mp3");
    Util::change(Util::isFullScreen, "isFullScreen", !Util::isFullScreen);
    fitScreen();
}

void OptionBoard::fitScreen() {
    App::fitView();
    screenOption->opacity = Util::isFullScreen ? 255 : switchedOff;
}

void OptionBoard::menuLangCallback() {
    if (Util::isDownloading) return hub->showCannotExecutePopup();
    auto& texts = hub->texts;
    add(ToastBox::create({.message = texts["change_language"], .first = texts["cancel"], .second = texts["confirm"]}, [this](ToastBox*, int button) {
        if (button == 0) return;
        store::set("langSw", store::get("langSw", 0) == 1 ? 2 : 1);
        store::flush();
        hub->leaveForStart();
    }), {}, boxZ);
}

void OptionBoard::menuMailCallback() {
    auto& texts = hub->texts;
    ToastBox::Contents question{texts["info_email_title"], texts["info_email_contents"], texts["cancel"], texts["email_request"]};
    add(ToastBox::create(question, [this](ToastBox*, int button) { if (button == 1) hub->showKidsLock([] { return host->sendMail(); }); }), {}, boxZ);
}
