#pragma once
#include "common/BlingBling.h"
#include "draw/Particles.h"

// Stars fly out of a point at once, or twinkle there, without a sound, and are gone after two seconds.
inline BlingBling* burstStars(Node* on, Point at, Size area, int z = 199, int kind = BlingBling::Stars) {
    auto stars = on->add(BlingBling::create(area), at, z);
    stars->anchor = {0.5f, 0.5f};
    stars->setIdx(kind);
    stars->setImg();
    stars->blingAction();
    stars->run(sequence(wait(2), removeSelf()));
    return stars;
}

// A fever: for some seconds gold stars whirl around a car, in a ring that is `scale` times as wide as their own.
inline void whirlStars(Node* car, float scale) {
    auto stars = car->add(Particles::flower(200), car->middle(), -1);
    stars->picture = Frame::file("stars.png");
    stars->startLook = {{255, 205, 70}, 0, 45, 60};
    stars->scale = scale;
    stars->duration = 3;
    stars->life = {3};
    stars->speed = {110};
    stars->rate = 10000;
    stars->free = false;
    stars->removeWhenDone = true;
}
