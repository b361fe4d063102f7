#include "task/Motions.h"
#include "draw/Sheet.h"

Action pulse(float large, float seconds, Axes small) { return sequence(scaleTo(seconds, large), scaleTo(seconds, small)).forever(); }

Action pulseInTurn(float place, float large, float seconds, Axes small) {
    float later = 0.1f * place;
    return sequence(wait(3 + later), scaleTo(seconds, large), scaleTo(seconds, small), wait(std::max(0.0f, 2 - later))).forever();
}

Action beckon() { return jumpBy(0.5f, {}, 10).forever(); }

Action bob(Point by, float there, float back) { return sequence(moveBy(there, by), moveBy(back, -by)).forever(); }

Action flipBook(const std::string& frames, const std::vector<int>& numbers, float seconds) {
    return animate(FrameAnimation::numbered(frames, numbers, seconds, FrameAnimation::endless));
}

Action flipBook(const std::vector<std::string>& frames, float seconds) {
    return animate(FrameAnimation::named(frames, seconds, FrameAnimation::endless));
}

Action fillHint(float fill, float full, float empty) {
    return sequence(progressFromTo(fill, 0, 100), wait(full), progressFromTo(empty, 0, 0)).forever();
}

Action hops(const std::vector<Hop>& each) {
    std::vector<Action> jumps;
    for (auto hop : each) jumps.push_back(jumpBy(hop.seconds, {}, hop.height));
    return sequence(jumps);
}

Action shake(Point by, float seconds, int times) {
    return sequence(moveBy(seconds, by), moveBy(2 * seconds, by * -2), moveBy(seconds, by)).times(times);
}

Action tremble(Point by, float seconds, int times) { return sequence(moveBy(seconds, by), moveBy(seconds, -by)).times(times); }

Action leapAway(float height, float seconds) {
    return sequence(together(jumpBy(seconds, {}, height), fadeOut(0.75f * seconds)), removeSelf());
}
