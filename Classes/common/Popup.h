#pragma once
#include "scene/Node.h"

// Boards and pages that open over a screen
void popIn(Node*, float scale = 1);        // it grows to that size
void breathe(Node*, float large);          // for ever: it waits for a tap
Node* addPopupBox(Node* to, Size);         // a board, in the middle; no tap on it reaches what lies below
