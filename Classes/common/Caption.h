#pragma once
#include "draw/Label.h"

// What is read aloud on a story's page. It keeps its own lines, unless one of them is too wide: then all of it is wrapped anew.
Ref<Label> checkNarrationText(std::string text);
Label* addCaption(Node* page, const std::string& text, int z);   // at the lower edge, from where a long one grows upwards
