#include "Mirel/thinking/GameSteppingStone.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const std::string hopping = "[3-7]_b.json";

// What still lacks its stone, from the near bank on.
std::vector<Ref<Node>> gaps(Child& child) {
    auto all = child.things("2_b_?.png");
    std::ranges::sort(all, {}, [](auto& gap) { return gap->worldBox().x; });
    return all;
}
std::string stoneFor(const Node* gap) { return sight::nameOf(gap).replace(2, 1, "a"); }
void lay(Child& child, int i) {
    Ref<Node> gap = gaps(child).at(i);
    child.drag(stoneFor(gap), gap);
}

const Walk walk{"steppingstone", {Theme::Mirel, 4, 8}, [](Child& child) {
    for (int stage = 1; stage <= 4; stage++) {
        child.wait(1);
        if (stage == 1) child.look("the river");
        lay(child, 1);
        child.wait(1.5f);
        EXPECT_FALSE(child.sees(hopping)) << "nobody hops over a gap";
        Ref<Node> first = gaps(child)[0];
        Rect slot = Aim(first).box();
        child.drag(stoneFor(first), Point(slot.right() + 20, slot.middle().y));   // half over the stone that lies there
        child.wait(2);
        if (stage <= 2) child.look(fmt::format("friend {} hops", stage));
        child.wait(1);
        for (int i = 2; i < 6; i++) {
            lay(child, 0);
            child.wait(1.6f);
            if (stage == 1 && i == 3) child.look("half way");
        }
        child.wait(2);
        if (stage == 1) child.look("across");
        child.wait(2);
        if (stage == 1) child.look("a card");
        child.wait(3.5f);
        EXPECT_EQ(child.game()->cardCount, stage);
    }
}};
}

TEST(SteppingStone, OnlyTheRightStoneInHandFillsASlot) {
    Child child({Theme::Mirel, 4, 8});
    child.begin();
    child.wait(1);
    auto all = gaps(child);
    auto gap = all[0], other = *std::ranges::find_if(all, [&](auto& it) { return stoneFor(it) != stoneFor(gap); });
    auto middle = Aim(gap).box().middle();
    child.drag(stoneFor(other), gap).wait(1);
    child.drag(stoneFor(gap), {512, 200}).wait(1).drag({512, 200}, middle).wait(1);   // dropped in the water, it is gone
    EXPECT_EQ(gaps(child).size(), 6);
    EXPECT_FALSE(child.sees("2_c_*.png"));
}
