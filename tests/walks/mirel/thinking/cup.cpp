#include "Mirel/thinking/GameCup.h"
#include "Walk.h"

namespace {
// All three are down, and stand longer than between two swaps.
void waitUntilMixed(Child& child, const std::vector<Ref<Node>>& cups) {
    std::vector<Point> before;
    int still = 0;
    child.until([&] {
        std::vector<Point> now;
        for (auto& cup : cups) now.push_back(cup->worldBox().middle());
        bool isUp = std::abs(now[2].y - now[0].y) > 150 || std::abs(now[2].y - now[1].y) > 150;
        bool haveMoved = !std::ranges::equal(now, before, [](Point a, Point b) { return a.distance(b) < 1; });
        before = now;
        return (still = isUp || haveMoved ? 0 : still + 1) > 66;
    });
}

const Walk walk{"cup", {Theme::Mirel, 4, 3}, [](Child& child) {
    for (int round = 1; round <= 4; round++) {
        std::vector<Ref<Node>> cups;                     // the child keeps an eye on the one that is lifted
        auto expectItsFriend = [&] { EXPECT_NEAR(child.thing("?.json")->worldBox().middle().x, cups[2]->worldBox().middle().x, 40); };
        child.until([&] {
            cups = child.things("e_*.png");
            std::ranges::sort(cups, {}, [](auto& cup) { return cup->worldBox().y; });
            return cups.size() == 3 && cups[2]->worldBox().y > cups[1]->worldBox().y + 150;
        }).wait(0.3f).look("who hides");
        if (round == 1 && child.round == 0) {
            child.wait(3.7f).look("mixing");
            waitUntilMixed(child, cups);
            child.tap(cups[0]).wait(2).look("not there");
            expectItsFriend();
            child.wait(3);
            EXPECT_EQ(child.game()->cardCount, 0);
        }
        waitUntilMixed(child, cups);
        child.tap(cups[2]).wait(1.2f);
        expectItsFriend();
        if (round <= 2) child.look("found");
        child.wait(1.7f);
        if (round == 1) child.look("a card");
    }
}};
}
