#pragma once
#include "action/Action.h"

// How actions are made. A Plan says what shall happen and can be shared; each start on a node makes a
// Player of it, which knows how far it has come. The plan outlives its players.
struct Player {
    virtual ~Player() = default;
    virtual void begin(Running&) {}  // once, before the first `to`: a look at the node
    // Brings the node to this moment, in seconds since the player's beginning. Easings may go back, and
    // beyond the end.
    virtual void to(Running&, double time) = 0;
    // Asked when its time has passed: false if it wants another step.
    virtual bool over() const { return true; }
};

struct Action::Plan {
    virtual ~Plan() = default;
    virtual double seconds() const { return 0; }  // infinity for one that never ends
    virtual std::unique_ptr<Player> player() const = 0;
};

// Most actions are changes over time. `begin` looks at the node when the change begins, and answers with
// what to do at each share of it, 0 to 1.
using Course = std::function<void(float share)>;
Action change(float seconds, std::function<Course(Node&)> begin);

// Ends exactly at `to`, whatever the rounding on the way.
template <class T> T between(T from, T to, float share) { return share == 1 ? to : from + (to - from) * share; }
inline Axes between(Axes from, Axes to, float share) { return {between(from.x, to.x, share), between(from.y, to.y, share)}; }
