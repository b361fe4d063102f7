#include "App.h"
#include "Host.h"
#include "Sounds.h"
#include "common/TextButton.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"
#include "widget/Blocker.h"

// The options, and the check that lets only grown-ups write letters.

namespace {
enum Page { News = 0, Help = 2, KoreanHelp = 3 };
constexpr int boardZ = 50, boxZ = 100;
constexpr int switchedOff = 100;           // the opacity of a button
constexpr int lockNeeded = 3;              // taps
}

// A board over the dimmed hub. A tap beside it closes it.
Node* ThemeScene::addBoard(Size size, std::function<void()> close) {
    auto dim = add(Blocker::create({0, 0, 0, 100}), {}, boardZ);
    dim->onTap = std::move(close);
    auto board = dim->add(NineSlice::frame("box_4.png", size), dim->middle());
    board->onTouch([board](const Touch& touch) { return board->covers(touch.at); });
    board->scale = 0.7f;
    board->run(scaleTo(0.3f, 1).backOut());
    return board;
}

void ThemeScene::showOptionPopup() {
    playThemeEffect("ui_base_1.mp3");
    optionsOpen = true;
    enableHeader();
    auto close = [this] {
        playThemeEffect("ui_base_2.mp3");
        closeOptions();
    };
    auto board = addBoard({600, 430}, close);
    optionLayer = board->parent();
    board->add(Sprite::frameNamed(RSC::getCharacterImageFile("option_friend")), {498, 230});
    auto menu = board->add(Menu::create(), {}, 3);
    auto addOption = [&](const char* picture, Point at, std::function<void()> chosen) {
        return menu->add(MyMenuItem::create(picture, [chosen](MenuItem*) {
            playThemeEffect("ui_base_1.mp3");
            chosen();
        }), at);
    };
    addOption("option_notice.png", {127, 315}, [this] { visitPage(News); });
    addOption("option_lang.png", {244, 315}, [this] { menuLangCallback(); });
    addOption("option_contact.png", {361, 315}, [this] { menuMailCallback(); });
    screenOption = addOption("option_screen.png", {127, 176}, [this] { menuScreenCallback(); });
    addOption("option_privacy.png", {361, 176}, [this] { visitPage(isKorean() ? KoreanHelp : Help); });
    menu->add(textButton(Sign::Yes, "OK", 30, [close](MenuItem*) { close(); }), {300, 70});

    Util::isFullScreen = store::get("isFullScreen", true);
    fitScreen();
}

void ThemeScene::closeOptions() {
    optionLayer->remove();
    optionsOpen = false;
    enableHeader();
}

// The app rests while a page outside is in front of it.
void ThemeScene::visitPage(int page) {
    if (host->showBoard(page)) engine().pause();
}

void ThemeScene::menuScreenCallback() {
    Util::change(Util::isFullScreen, "isFullScreen", !Util::isFullScreen);
    fitScreen();
}

void ThemeScene::fitScreen() {
    App::fitView();
    screenOption->opacity = Util::isFullScreen ? 255 : switchedOff;
}

void ThemeScene::menuLangCallback() {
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
    auto board = addBoard({600, 300}, [this] { closeLock(); });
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

void ThemeScene::closeLock() {
    kidsLayer->remove();
    lockOpen = false;
}

void ThemeScene::menuLockCallback(int button) {
    playThemeEffect("ui_base_2.mp3");
    if (button == lockTarget) lockHits++;
    if (++lockTaps < lockNeeded) return;
    closeLock();
    if (lockHits == lockNeeded) {
        playThemeEffect("ui_base_1.mp3");
        if (host->sendMail()) engine().pause();
    } else {
        addBox("failed_lock", "confirm", "", Notice, boxZ);
        menuCancelCallback();
    }
}
