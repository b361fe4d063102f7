/*
 * Puts out eight fires with water, one card each. Three holds that miss come first and must leave
 * the fire at full opacity. Then each fire is found anew and held until it is no longer visible,
 * when its opacity must be 126.
 */
#include "Bexa/play/GameZoo.h"
#include "Walk.h"

namespace {
const Walk walk{"zoo", {Theme::Bexa, 2, 1}, [](Child& child) {
    child.wait(1).look("a house on fire");
    auto fire = child.thing("7_*");
    child.hold({500, 560}, 1).wait(1).hold({100, 300}, 1).hold({676, 350}, 1).wait(1);   // into the sky, behind the cannon, and over the animal
    EXPECT_EQ(fire->opacity, 255);
    for (int i = 0; i < 8; i++) {
        Ref<Node> burning = child.thing("7_*");
        Point flames = Aim(burning).at();
        child.down(flames).wait(1.2f);
        if (i == 1 || i == 4) child.look("water on");
        // The finger stays down until the fire is gone or the limit of 15 is reached, and is
        // lifted where it was put down.
        child.until([&] { return !burning->visible; }, 15).up(flames);
        EXPECT_EQ(burning->opacity, 126) << "a fire is plain to see until it is out";
        child.wait(2.8f);
        if (i == 2) child.look("saved");
        if (i < 7) child.wait(3.4f);
    }
    EXPECT_EQ(child.game()->cardCount, 8);
}};
}
