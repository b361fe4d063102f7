#pragma once
#include "driver/Driver.h"

// What finish() does in the shared layers, for games that have such a puzzle of their own.
using Holds = std::function<bool()>;
void compare(Driver&, const Holds& isInPlay);        // taps the differences between the picture's halves
void search(Driver&, const Holds& isInPlay);         // finds all that the bar below the picture shows
void puzzle(Driver&, const Holds& isInPlay);         // drags each piece of a jigsaw to its place in the picture
