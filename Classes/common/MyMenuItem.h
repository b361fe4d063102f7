#pragma once
#include "widget/Menu.h"

// A picture button made of one picture, which grows a little under the finger.
class MyMenuItem : public MenuItem {
public:
    static Ref<MyMenuItem> create(const std::string& picture, Pressed callback);   // a frame of the sheets, or else a file
    static Ref<MyMenuItem> create(const std::string& frame, Pressed callback, Point anchor);  // the pressed picture's; its y is always 0.45

protected:
    void wear(const std::string& picture, Pressed callback);
};

// A menu within a list that scrolls: a finger that has moved further than a fingertip scrolls the list and
// presses nothing.
class ScrollMenu : public Menu {
public:
    static Ref<ScrollMenu> create() { return make<ScrollMenu>(); }
    static Ref<ScrollMenu> createWithArray(const std::vector<Ref<MenuItem>>& items);
    ScrollMenu();

protected:
    void ended(const Touch&) override;
};
