#pragma once
#include "scene/Scene.h"

// The road from the launch to the hub: consent, theme, login, resources.
class LogoScene : public Layer {
public:
    static Ref<Scene> createScene();
};
