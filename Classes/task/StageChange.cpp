#include "task/StageChange.h"
#include "base/Tell.h"
#include "draw/Sprite.h"

// The calls are actions of `veilOn`, and end with them at a restart. A veil that has begun to fall lifts by itself.
void changeStage(Node* veilOn, const StageChange& change) {
    if (change.to) change.to->visible = false;
    bool buildsAhead = change.buildAfter >= 0 && change.buildAfter < change.wait + change.darken;
    if (buildsAhead) veilOn->after(change.buildAfter, [build = change.build] { tell(build); });

    auto dropVeil = [veilOn, change] {
        auto veil = veilOn->add(ColorLayer::create(black), {}, change.z);
        veil->color.a = change.darkness;
        veil->opacity = change.darken > 0 ? 0 : 255;
        veil->run(sequence(fadeIn(change.darken), fadeOut(change.lighten), removeSelf()));
    };
    auto swap = [change, buildsAhead, from = Weak(change.from), to = Weak(change.to)] {
        if (from) from->remove();
        if (to) to->visible = true;
        if (!buildsAhead) tell(change.build);
        tell(change.swapped);
    };
    veilOn->run(sequence(wait(change.wait), dropVeil, wait(change.darken), swap, wait(change.lighten), [done = change.done] { tell(done); }));
}
