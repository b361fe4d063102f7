#pragma once
#include "common/BlingBling.h"

// Stars fly out of a point at once, without a sound, and are gone after two seconds.
inline void burstStars(Node* on, Point at, Size area, int z = 199) {
    auto stars = on->add(BlingBling::create(area), at, z);
    stars->anchor = {0.5f, 0.5f};
    stars->setIdx(BlingBling::Stars);
    stars->setImg();
    stars->blingAction();
    stars->run(sequence(wait(2), removeSelf()));
}
