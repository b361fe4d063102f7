/*
 * Turns one finger's touches into presses. A touch enters through began, which picks the front
 * item and keeps it in the menu's `held`; moved lights that item or puts it out, and ended or
 * cancelled empties `held`, ended alone going on to press(). An item picks its picture from
 * `enabled`, its own `held` and the pictures it has. A toggle passes `held` on to its two items
 * and switches between them before it tells.
 */
#include "widget/Menu.h"
#include "base/Tell.h"

MenuItem::MenuItem() {
    anchor = {0.5f, 0.5f};
    sharesLook = true;
}

Ref<MenuItem> MenuItem::create(Ref<Sprite> normal, Ref<Sprite> pressed, Pressed onPress, Ref<Sprite> disabled) {
    auto item = make<MenuItem>();
    item->setNormal(normal);
    item->setPressed(pressed);
    item->setDisabled(disabled);
    item->onPress = std::move(onPress);
    return item;
}

Ref<MenuItem> MenuItem::area(Size size, Pressed onPress) {
    auto item = make<MenuItem>();
    item->size = size;
    item->onPress = std::move(onPress);
    return item;
}

void MenuItem::put(Ref<Sprite>& place, Ref<Sprite> picture) {
    auto old = std::exchange(place, picture);
    // One sprite may fill several places, so the old one is taken out only when none of the three
    // holds it any more. `place` must have its new value before this check.
    if (old && old != normal && old != pressed && old != disabled) old->remove();
    if (picture) {
        if (picture->parent() != this) add(picture);
        picture->position = {size.width * picture->anchor.x, size.height * picture->anchor.y};
        picture->sharesLook = true;
    }
    showPicture();
}

void MenuItem::setNormal(Ref<Sprite> picture) {
    // Size first: put() places the picture by it, and pictures set later are placed by it too.
    if (picture) size = picture->size;
    put(normal, picture);
}
void MenuItem::setPressed(Ref<Sprite> picture) { put(pressed, picture); }
void MenuItem::setDisabled(Ref<Sprite> picture) { put(disabled, picture); }

void MenuItem::showPicture() {
    // Without a disabled picture a disabled item looks as it would enabled.
    Sprite* now = !enabled && disabled ? disabled : held && pressed ? pressed : normal;
    for (Sprite* picture : {normal.get(), pressed.get(), disabled.get()})
        if (picture) picture->visible = picture == now;
}

void MenuItem::setHeld(bool on) {
    held = on;
    showPicture();
}

void MenuItem::press() {
    if (enabled) tell(onPress, this);
}

void MenuItem::visit(Painter& painter, const Affine& parent, Color look) {
    // `enabled` is a plain public field, so a change of it shows only because the picture is
    // chosen anew here.
    showPicture();
    Node::visit(painter, parent, look);
}

Ref<ToggleItem> ToggleItem::create(Ref<MenuItem> off, Ref<MenuItem> on, Pressed onPress) {
    auto toggle = make<ToggleItem>();
    toggle->items = {off, on};
    toggle->onPress = std::move(onPress);
    for (auto& item : toggle->items) toggle->add(item);
    toggle->choose(0);
    return toggle;
}

// `which` must be 0 or 1, as it is used as an index unchecked.
void ToggleItem::choose(int which) {
    index = which;
    size = items[index]->size;
    for (auto& item : items) {
        item->visible = item == items[index];
        item->position = middle();
    }
}

void ToggleItem::setHeld(bool on) {
    held = on;
    for (auto& item : items) item->setHeld(on);
}

void ToggleItem::press() {
    if (!enabled) return;
    // Switched first, so that onPress already finds the new chosen(): after 0 it reads 1.
    choose(1 - index);
    MenuItem::press();
}

Menu::Menu() {
    sharesLook = true;
    listener = onTouch([this](const Touch& t) { return began(t); }, [this](const Touch& t) { moved(t); }, [this](const Touch& t) { ended(t); });
    listener->cancelled = [this](const Touch& t) { cancelled(t); };
}

Ref<Menu> Menu::with(std::vector<Ref<MenuItem>> items) {
    auto menu = create();
    for (auto& item : items) menu->add(item);
    return menu;
}

void Menu::leave() {
    // If the finger is lifted later, ended finds `held` empty and presses nothing.
    if (auto item = std::exchange(held, nullptr)) item->setHeld(false);
    Layer::leave();
}

// The one in front. What can't be seen or is disabled leaves the finger to what lies behind.
MenuItem* Menu::itemAt(Point world) const {
    MenuItem* front = nullptr;
    for (auto& kid : kids) {
        auto item = dynamic_cast<MenuItem*>(kid.get());
        // With equal z the later kid wins.
        if (item && item->visible && item->enabled && (!front || item->z >= front->z) && item->covers(world)) front = item;
    }
    return front;
}

bool Menu::began(const Touch& touch) {
    if (held || !enabled) return false;
    held = itemAt(touch.at);
    if (held) held->setHeld(true);
    return held;
}

// A tap may end beside the item.
bool Menu::isOnHeld(const Touch& touch) const { return itemAt(touch.at) == held || (touch.isTap() && itemAt(touch.start) == held); }

void Menu::moved(const Touch& touch) {
    // Sliding off puts the item out but leaves it in the menu's `held`, so that sliding back
    // lights it again.
    if (held && held->isHeld() != isOnHeld(touch)) held->setHeld(!held->isHeld());
}

void Menu::ended(const Touch& touch) {
    if (!held) return;
    // Worked out while `held` is still set, as isOnHeld compares with it. `item` then keeps the
    // item alive, whatever its handler removes.
    bool isPress = enabled && isShown() && isOnHeld(touch);
    auto item = std::exchange(held, nullptr);
    item->setHeld(false);
    if (isPress) item->press();
}

void Menu::cancelled(const Touch&) {
    if (auto item = std::exchange(held, nullptr)) item->setHeld(false);
}
