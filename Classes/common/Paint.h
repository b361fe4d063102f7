#pragma once
#include "scene/Node.h"

// Whether a fingertip there meets what is drawn of a thing, and not only the box around it, much of which may be clear.
bool isPaintedAt(Node* thing, Point finger, int fingertip = 16);
