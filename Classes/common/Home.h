#pragma once
#include "scene/Scene.h"

// The hub, as the games and the screens in front of it know it: the way home, and who is told of what has changed.
class Home : public Layer {
public:
    static Ref<Scene> createScene() { return create(); }
    static inline Ref<Scene> (*create)() = nullptr;   // ThemeScene puts itself here

    virtual void setPause() = 0;           // by each screen, when it opens and when it closes
    virtual void refreshChar() = 0;        // the child's figures have changed
    virtual void refreshTheme() = 0;       // the decoration has, or who lives in it
    virtual void showTutorial(int step) = 0;
};
