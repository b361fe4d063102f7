#pragma once
#include "Walk.h"
#include "hub/Playground.h"
#include "hub/ThemeScene.h"

// Through one of the doors in the hub's header. A touch beside it puts the header away, and then the child opens it again.
inline Driver& enterBy(Driver& child, const std::string& door, const std::function<bool()>& isIn) {
    for (int tries = 0; !isIn(); tries++) {
        if (tries > 60) throw std::runtime_error(door + " leads nowhere");
        child.tap(child.sees(door) ? door : RSC::getCharacterImageFile("header_menu")).wait(0.5f);
    }
    return child;
}
inline Driver& enterBy(Driver& child, const std::string& door) {
    return enterBy(child, door, [hub = child.first<ThemeScene>()] { return hub->paused; });
}
