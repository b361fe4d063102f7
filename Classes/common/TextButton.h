#pragma once
#include "widget/Menu.h"

// The app's button for boxes and pages. Its text gets smaller until it fits.
Ref<MenuItem> textButton(const std::string& text, float textSize, MenuItem::Pressed);
