#pragma once
#include "widget/Menu.h"

// The tabs in the header of my room and of the shop. The icon is a file of the language; the number is the tab's tag and place.
MenuItem* addHeaderTab(Menu*, int number, const char* icon, std::function<void()> pressed);
void showHeaderTab(MenuItem*, bool isChosen);   // the chosen one takes no taps
