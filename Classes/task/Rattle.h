#pragma once
#include "action/Action.h"

Action jolts(Point around, std::vector<Point> offsets);   // to each of them once, in any order
Action rattle(Point hub);                                 // a wheel settles on its hub
