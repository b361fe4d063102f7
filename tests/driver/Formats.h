#pragma once
#include "driver/Driver.h"

// What finish() does in the layers that many games share, for a game that has such a picture of its own.
using Holds = std::function<bool()>;
void compare(Driver&, const Holds& isInPlay);        // taps whatever is another one in the picture's right half
void search(Driver&, const Holds& isInPlay);         // for all that the bar below the picture shows
void puzzle(Driver&, const Holds& isInPlay);         // puts each piece where the picture goes on in it
