#pragma once
#include "bones/Skeleton.h"
#include <map>

// Stickers that the child has put on a large picture of a truck ride on a smaller one, and bounce with its body.
struct StickerRide {
    std::string bone;
    Point origin;                                     // of the small truck, in the large picture
    Axes spread;                                      // how much nearer together they lie
    float size = 1;
    bool turns = false;                               // with the bone
};
void stickOn(Skeleton* truck, const std::map<int, Point>& places, const StickerRide&);
