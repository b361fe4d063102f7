#include "Bexa/play/GameGarden.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const Walk walk{"garden", {Theme::Bexa, 2, 9}, [](Child& child) {
    child.wait(1).look("five buds");
    Ref<Node> first = child.thing("flower_2_*");
    child.down({100, 300}).wait(1);                                 // behind the nozzle there is no water
    EXPECT_EQ(first->scale.x, 1);
    Point bud = Aim(first).at();
    child.move(bud).until([&] { return first->scale.x > 1; }, 3).up(bud);   // but the hose can be pulled to where it is wanted
    for (int bed = 0; bed < 6; bed++) {
        auto buds = child.things("flower_2_*");
        ASSERT_GE(buds.size(), bed == 0 ? 4u : 5u);                     // the first may be in bloom, with whoever is slow
        for (auto& bud : buds) {
            Point at = Aim(bud).at();
            if (bed == 2) at.y = bud->worldBox().y - 60;                    // at its foot
            child.down(at).until([&] { return sight::nameOf(bud).starts_with("flower_1"); }, 20);
            if (bed % 3 == 1 && bud == buds[3]) child.look("watering");
            child.up(at);
        }
        if (bed == 0) child.wait(0.9f).look("a card").wait(5.2f);
        else if (bed < 5) child.wait(6.1f);
    }
    child.wait(2.5f).look("all in bloom");
    EXPECT_EQ(child.game()->cardCount, 6);
}};
}
