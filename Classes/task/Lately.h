#pragma once
#include "scene/Engine.h"

// Whether something has just happened: a finger that rubs doesn't move in each step, and is felt all the same.
//
//     Lately isTickled;
//     isTickled.note();
//     if (isTickled) laugh();
class Lately {
public:
    void note() { last = engine().steps(); }
    explicit operator bool() const { return engine().steps() - last < 12; }

private:
    int last = -12;
};
