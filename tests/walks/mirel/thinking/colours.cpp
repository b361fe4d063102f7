#include "Mirel/thinking/GameColor.h"
#include "Walk.h"
#include <set>

namespace {
const std::string colours[] = {"blue", "green", "pink", "red", "yellow"};
const std::string takers[] = {"1_a.png", "2_a.png", "3_a.png", "4_a.json"};   // a bowl, a plate, a jar, and Mirel
const std::string friends[] = {"1_b.json", "2_a.json", "3_a.json", "4_a.json"};

const Walk walk{"colours", {Theme::Mirel, 4, 5}, [](Child& child) {
    std::set<std::string> asked;
    for (int picture = 1; picture <= 4; picture++) {
        child.wait(1);
        auto wish = *std::ranges::find_if(colours, [&](auto& colour) { return child.sees(colour + "_s.png"); });
        EXPECT_TRUE(asked.insert(wish).second);
        if (child.round == 0) child.look("a wish");
        auto taker = *std::ranges::find_if(takers, [&](auto& one) { return child.sees(one); });
        auto things = child.things("*_*_" + wish + ".png");
        ASSERT_EQ(things.size(), 4);
        if (picture == 1) {
            auto other = *std::ranges::find_if(colours, [&](auto& colour) { return colour != wish && child.sees("*_*_" + colour + ".png"); });
            for (auto [thing, to] : {std::pair<Node*, Aim>{things[0], {512, 500}}, {child.thing("*_*_" + other + ".png"), taker}}) {
                Point home = thing->position;
                child.drag(thing, to).wait(0.4f);
                EXPECT_EQ(thing->position, home);
            }
            child.look("another colour");
        }
        child.drag(things[0], *std::ranges::find_if(friends, [&](auto& one) { return child.sees(one); }));   // who wished for it takes it, too
        for (int i : {1, 2, 3}) child.wait(0.3f).drag(things[i], taker);
        child.wait(1.6f).look("all four").wait(1.3f);
        if (picture == 1) child.look("a card");
        child.wait(4.5f);
    }
}};
}
