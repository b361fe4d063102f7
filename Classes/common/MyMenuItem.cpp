#include "common/MyMenuItem.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Files.h"

namespace {
constexpr float grownUnderFinger = 1.1f;
constexpr float fingertip = 30;
}

Ref<MyMenuItem> MyMenuItem::create(const std::string& picture, Pressed callback) {
    auto item = make<MyMenuItem>();
    item->wear(picture, std::move(callback));
    return item;
}

void MyMenuItem::wear(const std::string& name, Pressed callback) {
    bool isFrame = sheets::has(name);
    if (!isFrame && !files::exists(name)) {
        missing("____ MyMenuItem, IMAGE IS NOT CONSIST ::", name);
        enabled = false;
        return;
    }
    auto picture = [&] { return isFrame ? Sprite::frame(name) : Sprite::file(name); };
    setNormal(picture());
    setPressed(picture());
    onPress = std::move(callback);
    pressed->scale = grownUnderFinger;
}

Ref<MyMenuItem> MyMenuItem::create(const std::string& frame, Pressed callback, Point anchor) {
    auto item = create(frame, std::move(callback));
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

Touch AnswerMenu::onAnswer(Touch touch) const {
    if (!held || itemAt(touch.at)) return touch;
    bool isAsked = question == Rect() ? touch.at.y > held->worldBox().top() : question.has(touch.at);
    if (isAsked) touch.at = held->worldBox().middle();
    return touch;
}
