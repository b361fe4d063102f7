#include "Mirel/episode/fennic/GameFennic01_02.h"
#include "Walk.h"

namespace {
Point chick(int i) { return {std::array{170, 345, 518, 673, 846}[i % 5], i < 5 ? H - 209 : H - 373}; }

void count(Child& child) {
    child.wait(1).look("a basket that cheeps").tap(100, 100).wait(1);
    EXPECT_FALSE(child.sees("a_*.json"));
    for (size_t n = 1; n <= 10; n++) {
        child.tap("b_2.png").wait(0.3f).tap("b_2.png");
        if (n == 5) child.wait(0.2f).look("the fifth leaps");
        child.wait(1.4f);
        ASSERT_EQ(child.things("a_*.json").size(), n) << "a tap during the flight counts for nothing";
        EXPECT_TRUE(child.sees(fmt::format("c_{}.png", n)));
        EXPECT_FALSE(child.sees("arrow.png"));
    }
    child.look("ten hop for joy");
}

void feed(Child& child) {
    child.wait(7).look("cookies");
    child.drag("e_cookie.png", chick(2)).wait(0.5f).look("not its turn");
    EXPECT_TRUE(child.sees("x.png"));
    child.wait(1);
    for (size_t fed = 0; fed < 10; fed++) {
        ASSERT_EQ(child.things("e_cookie.png").size(), 10 - fed);
        child.drag("e_cookie.png", child.thing("arrow.png")->position - Point(0, 75)).wait(0.6f);
        EXPECT_TRUE(child.sees(fmt::format("d_{}.png", fed + 1)));
        if (fed != 5) continue;
        child.drag("e_cookie.png", chick(0)).wait(0.5f).look("six are munching");
        EXPECT_FALSE(child.sees("x.png")) << "one that has had its cookie takes no offence";
    }
}
}

const Walk walk{"chicks", {Theme::Mirel, 6, 1}, [](Child& child) {
    count(child);
    feed(child);
}};
