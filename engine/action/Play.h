#pragma once
#include "action/Action.h"

// How actions are made. A Plan says what shall happen and can be shared; each start on a node makes a
// Player of it, which knows how far it has come.
struct Player {
    virtual ~Player() = default;
    virtual void begin(Node&) {}
    // Time moves by `dt`. What is left over when it ends goes to the next one in a sequence.
    // Negative: still at it.
    virtual float advance(Node&, float dt) = 0;
    virtual void setSeconds(float) {}
    virtual float seconds() const { return 0; }
};

struct Action::Plan {
    virtual ~Plan() = default;
    virtual std::unique_ptr<Player> player() const = 0;
    virtual float seconds() const { return 0; }
    // Plans whose course is a function of how much is done (0 to 1) can be eased; a sequence can, too.
    virtual std::shared_ptr<const Plan> eased(std::function<float(float)> curve) const = 0;
};
