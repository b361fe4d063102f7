#pragma once
#include "draw/Canvas.h"

// What a finger wipes away, or lays on, where all within `reach` of it counts. It is less than counts: so what looks done is done,
// and where a point is left, a child still sees something to rub.
inline void rubOn(Canvas* canvas, Point from, Point to, float reach, Blend blend) { canvas->stroke(from, to, 1.6f * reach, white, blend); }
