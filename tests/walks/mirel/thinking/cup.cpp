#include "Mirel/thinking/GameCup.h"
#include "Walk.h"

namespace {
const Walk walk{"cup", {Theme::Mirel, 4, 3}, [](Child& child) {
    for (int round = 1; round <= 4; round++) {
        std::vector<Ref<Node>> cups;                     // the child keeps an eye on the one that is lifted
        child.until([&] {
            cups = child.things("e_*.png");
            std::ranges::sort(cups, {}, [](auto& cup) { return cup->worldBox().y; });
            return cups.size() == 3 && cups[2]->worldBox().y > cups[1]->worldBox().y + 150;
        }).wait(0.3f).look("who hides");
        auto untilStill = [&] { child.until([&] { return static_cast<Menu*>(cups[2]->parent()->parent())->enabled; }); };
        if (round == 1 && child.round == 0) {
            child.wait(3.7f).look("mixing");
            untilStill();
            child.tap(cups[0]).wait(2).look("not there").wait(3);
            EXPECT_EQ(child.game()->cardCount, 0);
        }
        untilStill();
        child.tap(cups[2]).wait(1.2f);
        if (round <= 2) child.look("found");
        child.wait(1.7f);
        if (round == 1) child.look("a card");
    }
}};
}
