#include "App.h"
#include "Host.h"
#include "Sounds.h"
#include "common/Popup.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"
#include "widget/Blocker.h"

// The options, and the check that lets only grown-ups write letters.

namespace {
enum Page { News = 0, Help = 2, KoreanHelp = 3 };
enum Option { NoticeOption = 101, LangOption = 102, MailOption = 103, ScreenOption = 105, HelpOption = 107 };
constexpr int boardZ = 50, boxZ = 100;
constexpr int switchedOff = 100;           // the opacity of a button
constexpr int lockNeeded = 3;              // taps
}

// A board over the dimmed hub. A tap beside it closes it.
Node* ThemeScene::addBoard(Size size, std::function<void()> close) {
    auto dim = add(Blocker::create({0, 0, 0, 100}), {}, boardZ);
    dim->onTap = std::move(close);
    auto board = addPopupBox(dim, size);
    board->onTouch([board](const Touch& touch) { return board->covers(touch.at); });
    return board;
}

void ThemeScene::showOptionPopup() {
    playThemeEffect("ui_base_1.mp3");
    optionsOpen = true;
    enableHeader();
    auto board = addBoard({600, 430}, [this] { menuCancelLockCallback(); });
    optionLayer = board->parent();
    board->add(Sprite::frame("option_gears.png"), board->middle());
    auto menu = board->add(Menu::create(), {}, 3);
    auto addOption = [&](const char* picture, Point at, Option option) {
        auto button = menu->add(MyMenuItem::create(picture, [this](MenuItem* item) { menuOptionSubCallback(item); }), at);
        button->tag = option;
        return button;
    };
    addOption("option_notice.png", {127, 315}, NoticeOption);
    addOption("option_lang.png", {244, 315}, LangOption);
    addOption("option_contact.png", {361, 315}, MailOption);
    screenOption = addOption("option_screen.png", {127, 176}, ScreenOption);
    addOption("option_privacy.png", {361, 176}, HelpOption);
    menu->add(textButton(Sign::Yes, "OK", 30, [this](MenuItem*) { menuCancelLockCallback(); }), {300, 70});

    Util::isFullScreen = store::get("isFullScreen", true);
    fitScreen();
}

void ThemeScene::menuOptionSubCallback(MenuItem* button) {
    switch (button->tag) {
    case NoticeOption: return menuNoticeCallback();
    case LangOption: return menuLangCallback();
    case MailOption: return menuMailCallback();
    case ScreenOption: return menuScreenCallback();
    case HelpOption: return menuHelpCallback();
    }
}

// Closes the board in front: the check for grown-ups, or the options.
void ThemeScene::menuCancelLockCallback() {
    if (std::exchange(lockOpen, false)) kidsLayer->remove();
    else closeOptions();
}

void ThemeScene::closeOptions() {
    optionLayer->remove();
    optionsOpen = false;
    enableHeader();
}

// The app rests while a page outside is in front of it.
void ThemeScene::visitPage(int page) {
    playThemeEffect("ui_base_1.mp3");
    if (host->showBoard(page)) engine().pause(Engine::Page);
}

void ThemeScene::menuNoticeCallback() { visitPage(News); }
void ThemeScene::menuHelpCallback() { visitPage(isKorean() ? KoreanHelp : Help); }

void ThemeScene::menuScreenCallback() {
    playThemeEffect("ui_base_1.mp3");
    Util::change(Util::isFullScreen, "isFullScreen", !Util::isFullScreen);
    fitScreen();
}

void ThemeScene::fitScreen() {
    App::fitView();
    screenOption->opacity = Util::isFullScreen ? 255 : switchedOff;
}

void ThemeScene::menuLangCallback() {
    if (Util::isDownloading) return showCannotExecutePopup();
    add(ToastBox::create({.message = texts["change_language"], .first = texts["cancel"], .second = texts["confirm"]}, [this](ToastBox*, int button) {
        if (button == 0) return;
        store::set("langSw", store::get("langSw", 0) == 1 ? 2 : 1);
        store::flush();
        leaveForStart();
    }), {}, boxZ);
}

// Letters

void ThemeScene::menuMailCallback() {
    add(ToastBox::create({texts["info_email_title"], texts["info_email_contents"], texts["cancel"], texts["email_request"]}, [this](ToastBox*, int button) {
        if (button == 1) showKidsLock();
    }), {}, boxZ);
}

// One of three buttons is to be tapped three times. Only who can read knows which.
void ThemeScene::showKidsLock() {
    lockOpen = true;
    lockHits = lockTaps = 0;
    lockTarget = dice(3);
    auto board = addBoard({600, 300}, [this] { menuCancelLockCallback(); });
    kidsLayer = board->parent();
    auto sentence = fmt::format("{}{} {}{}", texts["lock_start"], texts[fmt::format("lock_{}", lockTarget + 1)], lockNeeded, texts["lock_end"]);
    board->add(Label::create(sentence, 30, {100, 100, 100}), {300, 270}, 2)->anchor = {0.5f, 1};
    auto menu = board->add(Menu::create(), {}, 3);
    int number = 0;
    for (auto picture : {"kids_red.png", "kids_yellow.png", "kids_green.png"}) {
        menu->add(MyMenuItem::create(picture, [this, number](MenuItem*) { menuLockCallback(number); }), {180 + 120 * number, 100});
        number++;
    }
}

void ThemeScene::menuLockCallback(int button) {
    playThemeEffect("ui_base_2.mp3");
    if (button == lockTarget) lockHits++;
    if (++lockTaps < lockNeeded) return;
    menuCancelLockCallback();
    if (lockHits == lockNeeded) {
        playThemeEffect("ui_base_1.mp3");
        if (host->sendMail()) engine().pause(Engine::Page);
    } else {
        addBox("failed_lock", "confirm", "", Notice, boxZ);
        menuCancelCallback();
    }
}
