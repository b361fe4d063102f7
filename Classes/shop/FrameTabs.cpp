#include "shop/FrameTabs.h"
#include "RSC.h"
#include "Sounds.h"

namespace {
constexpr int tabs = 3;

std::string frameOf(int tab, bool isChosen) { return fmt::format("p_peopleicon0{}_{}.png", tab + 1, isChosen ? "pick" : "basic"); }
}

FrameTabs::FrameTabs(int first, std::function<void(int)> chosen) {
    auto menu = add(NineSlice::frame("p_peopleicon_back.png", {287, 71}))->add(Menu::create(), {}, 2);
    for (int tab = 0; tab < tabs; tab++) {
        auto item = MenuItem::create(Sprite::frame(frameOf(tab, false)), Sprite::frame(frameOf(tab, true)), [=, this](MenuItem*) {
            playThemeEffect("ui_base_1.mp3");
            show(tab);
            chosen(tab);
        });
        items.push_back(menu->add(item, {63.5f + 80 * float(tab), 35.5f}));
    }
    show(first);
}

void FrameTabs::show(int tab) {
    current = tab;
    for (int i = 0; i < tabs; i++) {
        items[i]->enabled = i != tab;
        items[i]->normalPicture()->showFrame(frameOf(i, i == tab));
    }
}

std::string frameFolder() { return themeWord() + "/photo/"; }
Point framePlace(int index) { return {242 + 270 * (index % 3), 325 - 160 * (index / 3)}; }

void addPhotoTitle(Node* screen, const char* icon) {
    auto title = screen->add(Sprite::fileNamed(commonImage("g_icon_pick_n.png")), {144, screen->size.height - 100.5f}, 3);
    title->anchor = {0.5f, 0};
    title->add(Sprite::fileNamed(RSC(RSC::Image).getThemeLangPath(icon)), title->middle() + Point(0, 1));
}
