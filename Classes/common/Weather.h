#pragma once
#include "draw/Particles.h"

// Weather that looks after itself, from an area's upper edge to its ground. While it is paused, no new rain falls.
Ref<Node> rain(Size over, float seconds, float scale = 1);   // from drop to drop; small ones are far away
Ref<Particles> snow(Size over, int count, float across, Particles::Spread speed);
