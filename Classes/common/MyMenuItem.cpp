#include "common/MyMenuItem.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Files.h"

namespace {
constexpr float grownUnderFinger = 1.1f;
constexpr float fingertip = 30;
}

Ref<MyMenuItem> MyMenuItem::create(const std::string& name, Pressed callback, bool fromFrameCache) {
    auto item = make<MyMenuItem>();
    item->wear(name, std::move(callback), fromFrameCache);
    return item;
}

void MyMenuItem::wear(const std::string& name, Pressed callback, bool fromFrameCache) {
    if (!(fromFrameCache ? sheets::has(name) : files::exists(name))) {
        missing("____ MyMenuItem, IMAGE IS NOT CONSIST ::", name);
        enabled = false;
        return;
    }
    auto picture = [&] { return fromFrameCache ? Sprite::frameNamed(name) : Sprite::fileNamed(name); };
    setNormal(picture());
    setPressed(picture());
    onPress = std::move(callback);
    pressed->scale = grownUnderFinger;
    pressed->anchor = {0.5f, 0.5f};
    pressed->position = middle();
}

Ref<MyMenuItem> MyMenuItem::create(const std::string& frame, Pressed callback, Point anchor) {
    auto item = create(frame, std::move(callback), true);
    if (item->pressedPicture()) item->pressedPicture()->anchor = {anchor.x, 0.45f};
    return item;
}

ScrollMenu::ScrollMenu() { listener->swallows = false; }

Ref<ScrollMenu> ScrollMenu::createWithArray(const std::vector<Ref<MenuItem>>& items) {
    auto menu = create();
    for (size_t i = 0; i < items.size(); i++) menu->add(items[i], items[i]->position, int(i));
    return menu;
}

void ScrollMenu::ended(const Touch& touch) {
    auto moved = touch.at - touch.start;
    bool scrolled = std::abs(moved.x) > fingertip || std::abs(moved.y) > fingertip;
    scrolled ? cancelled(touch) : Menu::ended(touch);
}
