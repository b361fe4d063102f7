#include "task/Hold.h"
#include "base/Tell.h"
#include "draw/Sprite.h"

static float& valueOf(Node& thing, Hold::What what) {
    if (what == Hold::Percent) return dynamic_cast<ProgressBar&>(thing).percent;
    return what == Hold::Height ? thing.position.y : thing.rotation.x;
}

void Hold::press() {
    if (!thing) return;
    float now = valueOf(*thing.get(), settings.what);
    if (now == settings.to) return;
    auto set = [node = thing.get(), what = settings.what](float value) {
        valueOf(*node, what) = value;
        if (what == Rotation) node->rotation = value;   // both axes
    };
    auto move = [set, moved = settings.moved](float value) { set(value); tell(moved, value); };
    auto arrive = [set, to = settings.to, done = settings.done] { set(to); tell(done); };
    float left = std::abs((settings.to - now) / (settings.to - settings.from));
    thing->stopActions();
    motion = thing->run(sequence(onValue(left * settings.seconds, now, settings.to, move), arrive));
}

void Hold::release() {
    if (motion) motion->stop();
}
