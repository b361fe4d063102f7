#pragma once
#include "scene/Scene.h"

// The hub of the chosen theme: where the child comes back to.
class ThemeScene : public Layer {
public:
    static Ref<Scene> createScene();
    void setPause() {}
};
