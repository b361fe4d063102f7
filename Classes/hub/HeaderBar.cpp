#include "hub/HeaderBar.h"
#include "Sounds.h"
#include "common/MyMenuItem.h"
#include "common/Popup.h"
#include "hub/ThemeScene.h"
#include "room/Guide.h"

namespace {
constexpr float barAbove = 110, hangingAbove = 100;   // how far the bar, and what hangs below it, wait above
constexpr float buttonsBelowTop = 49;
constexpr float belowHeader = 500;
}

HeaderBar::HeaderBar(ThemeScene* hub) : hub(hub) {
    float W = size.width, H = size.height;
    auto themed = [](const char* name) { return RSC::getCharacterImageFile(name); };
    auto leadTo = [hub](void (ThemeScene::*door)(MenuItem*)) { return [=](MenuItem* item) { (hub->*door)(item); }; };

    cornerMenu = add(Menu::create());
    auto opener = cornerMenu->add(MyMenuItem::create(themed("header_menu"), [this](MenuItem*) { menuMenuCallback(); }), {W - 55, H - 55});
    breathe(opener, 1.06f);

    bar = add(Layer::create(), {0, barAbove});
    bar->onTouch([=, this](const Touch& touch) {   // a touch below the open bar puts it away, and does nothing else
        if (!headerOpen || hub->paused) return false;
        if (touch.at.y < belowHeader) menuCancelCallback();
        return true;
    });
    upperMenu = bar->add(Menu::create(), {0, hangingAbove});
    upperMenu->add(MyMenuItem::create("ch_theme.png", leadTo(&ThemeScene::menuChangeThemeCallback)), {974, H - 145});
    bar->add(Sprite::frame(themed("bar")), {0, H})->anchor = {0, 1};

    headerMenu = bar->add(Menu::create());
    headerMenu->add(MyMenuItem::create("cancel.png", [this](MenuItem*) { menuCancelCallback(); }), {972, H - buttonsBelowTop});
    struct { std::string picture; float x; void (ThemeScene::*door)(MenuItem*); } buttons[] = {
        {"option.png", 896, &ThemeScene::menuOptionCallback},
        {themed("character"), 69, &ThemeScene::menuCharacterChangeCallback},
        {"header_room.png", 194, &ThemeScene::menuMyRoomCallback},
        {"header_shop.png", 281, &ThemeScene::menuShopCallback},
        {"header_game.png", 406, &ThemeScene::menuGameCallback},
        {"header_story.png", 510, &ThemeScene::menuStoryCallback},
        {"header_photo.png", 617, &ThemeScene::menuPhotoCallback},
    };
    for (auto& [picture, x, door] : buttons) headerMenu->add(MyMenuItem::create(picture, leadTo(door)), {x, H - buttonsBelowTop});
    enable();
}

// Not above the screen, nor behind another one.
void HeaderBar::enable() {
    cornerMenu->visible = !headerOpen;
    cornerMenu->enabled = !hub->paused;
    upperMenu->enabled = headerMenu->enabled = headerOpen && !hub->paused;
}

void HeaderBar::menuMenuCallback() {
    if (Util::isTutorial && headerOpen) return;
    if (Util::isTutorial) hub->showTutorial(Guide::TapRoom);
    playThemeEffect("ui_base_3.mp3");
    slide(true);
}

void HeaderBar::menuCancelCallback() {
    if (Util::isTutorial) return;
    playThemeEffect("ui_base_2.mp3");
    slide(false);
    if (hub->options) hub->options->remove();
}

void HeaderBar::slide(bool open) {
    headerOpen = open;
    enable();
    bar->stopActions();
    bar->run(open ? moveTo(0.3f, {}).sineOut() : moveTo(0.3f, {0, barAbove}).sineInOut());
    upperMenu->stopActions();
    upperMenu->run(open ? sequence(wait(0.2f), moveTo(0.2f, {}).backOut()) : moveTo(0.2f, {0, hangingAbove}));
}
