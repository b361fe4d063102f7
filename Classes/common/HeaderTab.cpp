#include "common/HeaderTab.h"
#include "RSC.h"
#include "Sounds.h"

namespace {
constexpr int iconTag = 3;
}

MenuItem* addHeaderTab(Menu* menu, int number, const char* icon, std::function<void()> pressed) {
    auto choose = [pressed](MenuItem*) {
        playThemeEffect("ui_base_1.mp3");
        pressed();
    };
    auto tab = menu->add(MenuItem::area({}, choose), {220 + 160 * number, menu->size.height - 101.5f});
    tab->anchor = {0.5f, 0};
    tab->tag = number;
    tab->setNormal(Sprite::frame("iconback_basic.png"));
    tab->add(Sprite::file(RSC(RSC::Image).getCommonAllLangPath(icon)), tab->middle() + Point(0, 10), 2)->tag = iconTag;
    return tab;
}

void showHeaderTab(MenuItem* tab, bool isChosen) {
    tab->normalPicture()->showFrame(isChosen ? "iconback_pick.png" : "iconback_basic.png");
    tab->enabled = !isChosen;
    tab->z = isChosen ? 2 : 1;
    tab->scale = isChosen ? 1 : 0.8f;
    tab->child(iconTag)->opacity = isChosen ? 255 : 150;
}
