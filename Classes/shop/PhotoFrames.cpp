#include "shop/PhotoFrames.h"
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

std::vector<std::string> filesOfFrame(const std::string& name) { return {name + ".json", name + ".jpg", name + "s.jpg"}; }   // unchecked
std::string frameFolder() { return themeWord() + "/photo/"; }
Point framePlace(int index) { return {242 + 270 * (index % 3), 325 - 160 * (index / 3)}; }

Ref<Sprite> rimmed(Ref<Texture> thumbnail) {
    auto sprite = Sprite::of(thumbnail);
    sprite->add(NineSlice::frame("p_rim.png", {sprite->size.width + 10, sprite->size.height + 10}), sprite->middle());
    return sprite;
}

Ref<MenuItem> frameCell(const std::function<Ref<Sprite>()>& picture, float underFinger, float delay) {
    auto cell = MenuItem::create(picture(), picture());
    cell->pressedPicture()->scale = underFinger;
    cell->scale = 0.8f;
    cell->run(sequence(wait(delay), scaleTo(0.2f, 1).backOut()));
    return cell;
}

void addPhotoTitle(Node* screen, const char* icon) {
    auto title = screen->add(Sprite::file(commonImage("g_icon_pick_n.png")), {144, screen->size.height - 100.5f}, 3);
    title->anchor = {0.5f, 0};
    title->add(Sprite::file(RSC(RSC::Image).getThemeLangPath(icon)), title->middle() + Point(0, 1));
}
