#include "Bexa/play/GameGarden.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const Walk walk{"garden", {Theme::Bexa, 2, 9}, [](Child& child) {
    child.wait(1).look("five buds");
    child.down({100, 300}).move(Aim("flower_2_*").at()).wait(2).up({100, 300});   // a stroke from behind the hose gives no water
    for (auto& bud : child.things("flower_2_*")) EXPECT_EQ(bud->scale.x, 1);
    for (int bed = 0; bed < 6; bed++) {
        auto buds = child.things("flower_2_*");
        ASSERT_EQ(buds.size(), 5u);
        for (auto& bud : buds) {
            Point at = Aim(bud).at();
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
