#include "start/LogoScene.h"
#include "hub/ThemeScene.h"

Ref<Scene> LogoScene::createScene() { return ThemeScene::createScene(); }
