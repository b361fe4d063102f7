#pragma once
#include "draw/Sprite.h"

// A thing to press: it shows one picture normally, one while held, one when disabled. It may be empty, to
// make an area touchable. Its opacity and colour hold for its pictures, and for what is written on them.
class MenuItem : public Node {
public:
    using Pressed = std::function<void(MenuItem*)>;
    static Ref<MenuItem> create(Ref<Sprite> normal, Ref<Sprite> pressed, Pressed = {}, Ref<Sprite> disabled = nullptr);
    static Ref<MenuItem> area(Size, Pressed = {});
    MenuItem();

    bool enabled = true;
    Pressed onPress;
    Sprite* normalPicture() const { return normal; }
    Sprite* pressedPicture() const { return pressed; }
    void setNormal(Ref<Sprite>);           // the item is as large as this one
    void setPressed(Ref<Sprite>);
    void setDisabled(Ref<Sprite>);
    virtual void setHeld(bool);
    virtual void press();
    bool isHeld() const { return held; }
    void visit(Painter&, const Affine&, Color) override;

protected:
    void put(Ref<Sprite>& place, Ref<Sprite> picture);
    void showPicture();
    Ref<Sprite> normal, pressed, disabled;
    bool held = false;
};

// Two items in turn: sound on and off.
class ToggleItem : public MenuItem {
public:
    static Ref<ToggleItem> create(Ref<MenuItem> off, Ref<MenuItem> on, Pressed = {});
    int chosen() const { return index; }
    void choose(int);                      // silently
    void setHeld(bool) override;
    void press() override;

private:
    std::vector<Ref<MenuItem>> items;
    int index = 0;
};

// Holds items and follows one finger at a time: an item is pressed when the finger is lifted on it.
// What the menu looks like (opacity, colour) its items do, too.
class Menu : public Layer {
public:
    static Ref<Menu> create() { return make<Menu>(); }
    static Ref<Menu> with(std::vector<Ref<MenuItem>> items);
    Menu();
    bool enabled = true;
    void leave() override;

protected:
    virtual bool began(const Touch&);
    virtual void moved(const Touch&);
    virtual void ended(const Touch&);
    virtual void cancelled(const Touch&);
    MenuItem* itemAt(Point world) const;
    bool isOnHeld(const Touch&) const;
    Ref<MenuItem> held;
    TouchListener* listener;
};
