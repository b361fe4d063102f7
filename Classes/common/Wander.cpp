#include "common/Wander.h"
#include "base/Random.h"

void wander(Node* node, Rect area, float secondsAStep) {
    bool toLeft = coin();
    Point step{20 + 5 * dice(5), 4 * dice(11) - 20}, at = node->position;
    if (toLeft) step.x = -step.x;
    if (at.x + step.x < area.x || at.x + step.x > area.right()) step.x = -step.x;
    else if (at.y + step.y > area.top() || at.y + step.y < area.y) step.y = -step.y;
    node->scale.x = step.x < 0 ? 1 : -1;
    node->run(sequence(moveBy(secondsAStep, step), [=] { wander(node, area, secondsAStep); }));
}
