#pragma once
#include "scene/Node.h"

class Menu;
class ThemeScene;

// The bar at the top of the hub: it slides in from above, and its buttons lead to all other screens.
class HeaderBar : public Layer {
public:
    explicit HeaderBar(ThemeScene* hub);
    void menuMenuCallback();               // in
    void menuCancelCallback();             // and out
    void enable();                         // its buttons, as far as the child sees them
    bool headerOpen = false;

private:
    void slide(bool open);
    ThemeScene* const hub;
    Layer* bar;
    Menu *upperMenu, *headerMenu, *cornerMenu;
};
