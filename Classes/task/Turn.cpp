#include "task/Turn.h"
#include "base/Tell.h"

Action rock(float degrees) {
    auto swing = sequence(rotateBy(0.25f, degrees), rotateBy(0.25f, -degrees));
    return sequence(wait(2), swing.times(2)).forever();
}

static float clockwiseFrom(Point a, Point b) { return degrees(std::atan2(a.y * b.x - a.x * b.y, a.x * b.x + a.y * b.y)); }

bool Turn::isUnder(const Touch& touch) const {
    if (!thing || !thing->parent()) return false;
    Point at = thing->parent()->toLocal(touch.at);
    return thing->box().grown(settings.around).has(at) && (settings.deadZone == 0 || at.distance(thing->position) > settings.deadZone);
}

bool Turn::began(const Touch& touch) {
    gripped = isUnder(touch);
    if (!gripped) return false;
    if (settings.tip) moved(touch);
    return true;
}

void Turn::moved(const Touch& touch) {
    if (!thing || !thing->parent() || !(settings.needsGrip ? gripped : isUnder(touch))) return;
    auto spoke = [&](Point world) { return thing->parent()->toLocal(world) - thing->position; };
    float way = settings.way;
    float step = way * clockwiseFrom(spoke(settings.tip ? thing->toWorld(*settings.tip) : touch.before), spoke(touch.at));
    if (step <= 0 || step >= settings.widestStep) return;

    float angle = way * thing->rotation + step;
    if (angle < 360) {
        thing->rotation = way * angle;
        return tell(settings.turned, angle / 360);
    }
    thing->rotation = 0;
    auto last = std::exchange(*this, {}).settings;
    tell(last.turned, 1);
    tell(last.done);
}
