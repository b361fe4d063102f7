#include "Mirel/job/GameFire.h"
#include "Walk.h"
#include <set>

namespace {
const Walk walk{"firefighter", {Theme::Mirel, 2, 0}, [](Child& child) {
    child.wait(2.2f).look("little flames").until([&] { return child.sees("b_*.png"); }).wait(2.6f).look("calls for help");
    child.down({60, 300}).wait(0.5f);
    EXPECT_FALSE(child.sees("water.png")) << "behind the nozzle";
    child.up({60, 300}).wait(0.2f);
    for (int tries = 0; tries < 60 && !child.game()->isNarrationPending; tries++) {
        child.until([&] { return child.sees("b_*.png"); }, 30);
        Ref<Node> animal = child.thing("b_*.png");
        child.wait(0.6f);
        if (!animal->isRunning()) continue;
        Point window = Aim(animal).at();
        child.down(window).wait(1.2f);
        if (tries == 0) child.look("water");
        child.until([&] { return !animal->isRunning(); }, 10).up(window).wait(0.6f);
        if (tries == 1) child.look("safe");
        child.wait(2);                                // its card hides the others
    }
    child.wait(1.5f);
    EXPECT_EQ(std::set(child.game()->cardValues.begin(), child.game()->cardValues.end()).size(), 10u);
}};
}
