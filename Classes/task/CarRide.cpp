#include "task/CarRide.h"
#include "base/Random.h"

void CarRide::jump() {
    isComingDown = false;
    car->rotation = -20;
    leap(together(jumpTo(0.7f, road, (car->position.y - 50) * 0.5f + 200), sequence(wait(0.3f), [this] { isComingDown = true; })));
    shadow->run(sequence(scaleTo(0.35f, 0.9f * shadowSize).expoOut(), scaleTo(0.35f, shadowSize).expoIn()));
}

void CarRide::leap(Action flight) {
    isJumping = true;
    car->stop(jumping);
    car->run(sequence(flight, [this] { endJump(); }, jumpTo(0.3f, road, 50), jumpTo(0.2f, road, 10)), jumping);
}

void CarRide::endJump() {
    isJumping = false;
    car->rotation = 0;
}

void CarRide::fallBack() {
    endJump();
    car->stop(jumping);
    car->position = road;
    shadow->stopActions();
    shadow->scale = shadowSize;
}

Action knockedAway() { return together(rotateBy(0.5f, 1440), moveTo(0.5f, {1500, 700 + dice(100)})); }
