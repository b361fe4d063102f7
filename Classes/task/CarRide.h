#pragma once
#include "draw/Sprite.h"

// A car on an endless road, with its shadow. It jumps at a tap and bounces as it comes down; the next jump may begin meanwhile.
//
//     ride = {.car = car, .shadow = shadow, .road = car->position};
//     onTap([this](Point) { if (!ride.isJumping) ride.jump(); });
struct CarRide {
    Ref<Sprite> car, shadow;
    Point road;                                       // where the car stands
    float shadowSize = 1;
    bool isJumping = false, isComingDown = false;

    void jump();
    void leap(Action flight);                         // the same, by another way
    void endJump();
    void fallBack();                                  // out of any jump, and onto the road
    static constexpr int jumping = 1;                 // the car's action
};

Action knockedAway();                                 // what a car in a fever hits flies off, head over heels
