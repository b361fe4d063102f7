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

// Leads a node along a way, which goes from where it stands. What others move it meanwhile is kept.
using Way = std::function<Point(float share)>;
Action along(float seconds, std::function<Way(Point from)> way) {
    return change(seconds, [way](Node& node) -> Course {
        return [&node, way = way(node.position), last = node.position, byOthers = Point()](float share) mutable {
            byOthers += node.position - last;
            last = node.position = way(share) + byOthers;
        };
    });
}

Point hop(float share, float height, int jumps) {
    float part = share * jumps - std::floor(share * jumps);
    return {0, height * 4 * part * (1 - part)};
}

Point bezier(const Point& from, const Bezier& b, float t) {
    float s = 1 - t;
    return from * (s * s * s) + b.control1 * (3 * s * s * t) + b.control2 * (3 * s * t * t) + b.end * (t * t * t);
}

// A smooth line through all points, evenly long in time; tension 1 makes it straight.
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

// Leads a value of the node from where it is.
template <class Value, class Goal> Action lead(float seconds, Value Node::* value, Goal goal) {
    return change(seconds, [value, goal](Node& node) -> Course {
        return [&node, value, from = node.*value, to = Value(goal(node.*value))](float share) { node.*value = between(from, to, share); };
    });
}

float shortWay(float from, float to) { return from + std::remainder(to - from, 360.0f); }
}

Action change(float seconds, std::function<Course(Node&)> begin) {
    return Action(std::make_shared<Change>(seconds, std::move(begin)));
}

Action moveTo(float seconds, Point to) {
    return along(seconds, [to](Point from) -> Way { return [from, to](float share) { return between(from, to, share); }; });
}
Action moveBy(float seconds, Point by) {
    return along(seconds, [by](Point from) -> Way { return [from, by](float share) { return from + by * share; }; });
}
Action jumpTo(float seconds, Point to, float height, int jumps) {
    return along(seconds, [=](Point from) -> Way {
        return [=](float share) { return between(from, to, share) + hop(share, height, jumps); };
    });
}
Action jumpBy(float seconds, Point by, float height, int jumps) {
    return along(seconds, [=](Point from) -> Way {
        return [=](float share) { return from + by * share + hop(share, height, jumps); };
    });
}
Action bezierTo(float seconds, Bezier b) {
    return along(seconds, [b](Point from) -> Way { return [from, b](float share) { return bezier(from, b, share); }; });
}
Action bezierBy(float seconds, Bezier b) {
    return along(seconds, [b](Point from) -> Way { return [from, b](float share) { return from + bezier({}, b, share); }; });
}
Action pathTo(float seconds, std::vector<Point> points, float tension) {
    if (points.empty()) return wait(seconds);
    return along(seconds, [points, tension](Point) -> Way { return [points, tension](float share) { return smooth(points, tension, share); }; });
}
Action pathBy(float seconds, std::vector<Point> points, float tension) {
    if (points.empty()) return wait(seconds);
    return along(seconds, [points, tension](Point from) -> Way {
        return [points, tension, from](float share) { return from + smooth(points, tension, share); };
    });
}
Action place(Point at) {
    return change(0, [at](Node& node) -> Course { return [&node, at](float) { node.position = at; }; });
}

Action scaleTo(float seconds, Axes to) { return lead(seconds, &Node::scale, [to](Axes) { return to; }); }
Action scaleBy(float seconds, Axes by) { return lead(seconds, &Node::scale, [by](Axes from) { return Axes(from.x * by.x, from.y * by.y); }); }
Action rotateTo(float seconds, Axes to) {
    return change(seconds, [to](Node& node) -> Course {
        Axes from = node.rotation, way{shortWay(from.x, to.x), shortWay(from.y, to.y)};
        return [&node, from, way, to](float share) { node.rotation = share == 1 ? to : between(from, way, share); };
    });
}
Action rotateBy(float seconds, Axes by) { return lead(seconds, &Node::rotation, [by](Axes from) { return Axes(from.x + by.x, from.y + by.y); }); }
Action skewTo(float seconds, Point to) { return lead(seconds, &Node::skew, [to](Point) { return to; }); }
Action skewBy(float seconds, Point by) { return lead(seconds, &Node::skew, [by](Point from) { return from + by; }); }

Action fadeTo(float seconds, int opacity) {
    return change(seconds, [opacity](Node& node) -> Course {
        return [&node, from = node.opacity, opacity](float share) {
            node.opacity = std::clamp(int(std::lround(between(float(from), float(opacity), share))), 0, 255);
        };
    });
}
Action fadeIn(float seconds) { return fadeTo(seconds, 255); }
Action fadeOut(float seconds) { return fadeTo(seconds, 0); }
Action tintTo(float seconds, Color to) {
    return change(seconds, [to](Node& node) -> Course {
        return [&node, from = node.color, to](float share) {
            auto mix = [share](int a, int b) { return std::clamp(int(std::lround(between(float(a), float(b), share))), 0, 255); };
            node.color = {mix(from.r, to.r), mix(from.g, to.g), mix(from.b, to.b), node.color.a};
        };
    });
}
Action blink(float seconds, int times) {
    return change(seconds, [times](Node& node) -> Course {
        return [&node, times, was = node.visible](float share) {
            float turn = share * times;
            node.visible = share >= 1 ? was : turn - std::floor(turn) > 0.5f;
        };
    });
}

Action show() { return change(0, [](Node& node) -> Course { return [&node](float) { node.visible = true; }; }); }
Action hide() { return change(0, [](Node& node) -> Course { return [&node](float) { node.visible = false; }; }); }

Action onValue(float seconds, float from, float to, std::function<void(float)> value) {
    return change(seconds, [=](Node&) -> Course { return [=](float share) { value(between(from, to, share)); }; });
}
