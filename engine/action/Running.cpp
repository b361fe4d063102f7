/*
 * Plays one action on a node: begin() starts its player once, and advance() moves the time on and
 * stops the action at the end.
 */
#include "action/Play.h"
#include "scene/Engine.h"

Running::Running(Node& node, Action action, int tag)
    : tag(tag), on(&node), action(std::move(action)), player(this->action.plan->player()), born(engine().steps()) {}

Running::~Running() = default;

void Running::begin() {
    if (!std::exchange(begun, true)) player->begin(*this);
}

void Running::advance(double dt) {
    double end = action.plan->seconds();
    time = std::min(time + dt * speed * pace, end);
    player->to(*this, time);
    if (time >= end && player->over()) stop();
}

float Running::seconds() const { return float(action.plan->seconds() / pace); }

void Running::setSeconds(float seconds) {
    constexpr double atOnce = 1e9;
    // Half pace makes a plan of 2 seconds last 4; an endless plan keeps its pace.
    if (std::isfinite(action.plan->seconds())) pace = seconds > 0 ? action.plan->seconds() / seconds : atOnce;
}
