#include "action/Play.h"
#include "scene/Node.h"
#include <cmath>

// Changes of a node over time.

namespace {
struct Change : Action::Plan {
    double length;
    std::function<Course(Node&)> begin;
    Change(float seconds, std::function<Course(Node&)> begin) : length(std::max(0.0f, seconds)), begin(std::move(begin)) {}
    double seconds() const override { return length; }

    struct Changing : Player {
        const Change& plan;
        Course course;
        explicit Changing(const Change& plan) : plan(plan) {}
        void begin(Running& running) override { course = plan.begin(*running.node()); }
        void to(Running&, double time) override { course(plan.length > 0 ? float(time / plan.length) : 1); }
    };
    std::unique_ptr<Player> player() const override { return std::make_unique<Changing>(*this); }
};

int mixed(int from, int to, float share) { return std::clamp(int(std::lround(between(float(from), float(to), share))), 0, 255); }
float shortWay(float from, float to) { return from + std::remainder(to - from, 360.0f); }

Point hop(float share, float height, int jumps) {
    float part = share * jumps - std::floor(share * jumps);
    return {0, height * 4 * part * (1 - part)};
}

Point bezier(const Point& from, const Bezier& b, float t) {
    float s = 1 - t;
    return from * (s * s * s) + b.control1 * (3 * s * s * t) + b.control2 * (3 * s * t * t) + b.end * (t * t * t);
}

// A cardinal spline through all points, with the same time between any two; tension 1 makes it straight.
Point smooth(const std::vector<Point>& points, float tension, float share) {
    int last = int(points.size()) - 1;
    if (last < 1 || share >= 1) return points.back();
    int i = std::clamp(int(std::floor(share * last)), 0, last - 1);
    float t = share * last - i;
    auto at = [&](int k) { return points[std::clamp(k, 0, last)]; };
    Point leaving = (at(i + 1) - at(i - 1)) * ((1 - tension) / 2), arriving = (at(i + 2) - at(i)) * ((1 - tension) / 2);
    float t2 = t * t, t3 = t2 * t;
    return at(i) * (2 * t3 - 3 * t2 + 1) + leaving * (t3 - 2 * t2 + t) + at(i + 1) * (3 * t2 - 2 * t3) + arriving * (t3 - t2);
}

// Changes one value of the node: `now(from, share)` tells what it is after a share of the time, `from` being what it was at first.
template <class Value, class Now> Action lead(float seconds, Value Node::* value, Now now) {
    return change(seconds, [=](Node& node) -> Course {
        return [=, &node, from = node.*value](float share) { node.*value = now(from, share); };
    });
}

// The same for its position, but adds to what others (actions or the game) do to it meanwhile.
template <class Now> Action travel(float seconds, Now now) {
    return change(seconds, [=](Node& node) -> Course {
        return [=, &node, from = node.position, last = node.position, byOthers = Point()](float share) mutable {
            byOthers += node.position - last;
            last = node.position = now(from, share) + byOthers;
        };
    });
}
}

Action change(float seconds, std::function<Course(Node&)> begin) {
    return Action(std::make_shared<Change>(seconds, std::move(begin)));
}

Action moveTo(float seconds, Point to) {
    return travel(seconds, [=](Point from, float share) { return between(from, to, share); });
}
Action moveBy(float seconds, Point by) {
    return travel(seconds, [=](Point from, float share) { return from + by * share; });
}
Action jumpTo(float seconds, Point to, float height, int jumps) {
    return travel(seconds, [=](Point from, float share) { return between(from, to, share) + hop(share, height, jumps); });
}
Action jumpBy(float seconds, Point by, float height, int jumps) {
    return travel(seconds, [=](Point from, float share) { return from + by * share + hop(share, height, jumps); });
}
Action bezierTo(float seconds, Bezier curve) {
    return travel(seconds, [=](Point from, float share) { return bezier(from, curve, share); });
}
Action pathTo(float seconds, std::vector<Point> points, float tension) {
    if (points.empty()) return wait(seconds);
    return travel(seconds, [=](Point, float share) { return smooth(points, tension, share); });
}
Action pathBy(float seconds, std::vector<Point> points, float tension) {
    if (points.empty()) return wait(seconds);
    return travel(seconds, [=](Point from, float share) { return from + smooth(points, tension, share); });
}
Action place(Point at) {
    return lead(0, &Node::position, [=](Point, float) { return at; });
}

Action scaleTo(float seconds, Axes to) {
    return lead(seconds, &Node::scale, [=](Axes from, float share) { return between(from, to, share); });
}
Action scaleBy(float seconds, Axes by) {
    return lead(seconds, &Node::scale, [=](Axes from, float share) { return between(from, {from.x * by.x, from.y * by.y}, share); });
}
Action rotateTo(float seconds, Axes to) {
    return lead(seconds, &Node::rotation, [=](Axes from, float share) {
        return share == 1 ? to : between(from, {shortWay(from.x, to.x), shortWay(from.y, to.y)}, share);
    });
}
Action rotateBy(float seconds, Axes by) {
    return lead(seconds, &Node::rotation, [=](Axes from, float share) { return between(from, {from.x + by.x, from.y + by.y}, share); });
}
Action skewTo(float seconds, Point to) {
    return lead(seconds, &Node::skew, [=](Point from, float share) { return between(from, to, share); });
}

Action fadeTo(float seconds, int opacity) {
    return lead(seconds, &Node::opacity, [=](int from, float share) { return mixed(from, opacity, share); });
}
Action fadeIn(float seconds) { return fadeTo(seconds, 255); }
Action fadeOut(float seconds) { return fadeTo(seconds, 0); }
Action tintTo(float seconds, Color to) {
    return change(seconds, [=](Node& node) -> Course {
        return [=, &node, from = node.color](float share) {   // the tint's own opacity stays
            node.color = {mixed(from.r, to.r, share), mixed(from.g, to.g, share), mixed(from.b, to.b, share), node.color.a};
        };
    });
}

Action blink(float seconds, int times) {
    return lead(seconds, &Node::visible, [=](bool before, float share) {
        float turn = share * times;
        return share >= 1 ? before : turn - std::floor(turn) > 0.5f;
    });
}
Action show() { return lead(0, &Node::visible, [](bool, float) { return true; }); }
Action hide() { return lead(0, &Node::visible, [](bool, float) { return false; }); }

Action onValue(float seconds, float from, float to, std::function<void(float)> value) {
    return change(seconds, [=](Node&) -> Course { return [=](float share) { value(between(from, to, share)); }; });
}
Action onValue(float seconds, Point from, Point to, std::function<void(Point)> value) {
    return onValue(seconds, 0, 1, [=](float share) { value(between(from, to, share)); });
}
