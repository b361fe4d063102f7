#include "task/Rattle.h"
#include "base/Random.h"

Action jolts(Point around, std::vector<Point> offsets) {
    shuffle(offsets);
    std::vector<Action> moves;
    for (Point by : offsets) moves.push_back(moveTo(0.03f, around + by));
    return sequence(moves);
}

Action rattle(Point hub) {
    return sequence(jolts(hub, {{-5, -5}, {-5, 0}, {-5, 5}, {0, -5}, {0, 5}, {5, -5}, {5, 0}, {5, 5}}).times(2), moveTo(0.03f, hub));
}
