#pragma once
#include "scene/Node.h"

// Small steps at random, for ever, turning round at the edges of an area. Whoever wanders is drawn looking to the left.
void wander(Node*, Rect area, float secondsAStep);
