#pragma once
#include "widget/Menu.h"

// What a button means, for those who can't read.
enum class Sign { Yes, No, Play, Home, Bin };
Ref<Sprite> signPicture(Sign);

// The app's button for boxes and pages: a sign, and a text that gets smaller until it fits beside it.
Ref<MenuItem> textButton(Sign, const std::string& text, float textSize, MenuItem::Pressed);
