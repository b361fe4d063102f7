#include "Mirel/episode/fennic/GameFennic01_02.h"
#include "Walk.h"

namespace {
// As one counts them: from left to right, and the upper row first.
std::vector<Ref<Node>> chicks(Child& child) {
    auto all = child.things("a_*.json");
    std::ranges::sort(all, {}, [](auto& chick) {
        Point at = chick->worldBox().middle();
        return at.x + (at.y > H / 2 ? 0 : W);
    });
    return all;
}

void count(Child& child) {
    child.wait(1).tap(100, 100).wait(1).look("a basket that cheeps");
    EXPECT_FALSE(child.sees("a_*.json"));
    for (size_t n = 1; n <= 10; n = chicks(child).size() + 1) {
        child.tap(n == 1 ? "arrow.png" : "b_2.png").wait(0.3f).tap("b_2.png");
        if (n == 5) child.wait(0.2f).look("the fifth leaps");
        child.wait(1.4f);
        EXPECT_EQ(chicks(child).size(), n) << "a tap during the flight counts for nothing";
        EXPECT_TRUE(child.sees(fmt::format("c_{}.png", n)));
        EXPECT_FALSE(child.sees("arrow.png"));
    }
    child.look("ten hop for joy");
}

void feed(Child& child) {
    child.until([&] { return child.things("e_cookie.png").size() == 10; }, 10).wait(2).look("cookies");
    child.drag("e_cookie.png", chicks(child)[2]).wait(0.5f).look("not its turn");
    EXPECT_TRUE(child.sees("x.png"));
    child.wait(1);
    for (size_t left = 10; left > 0; left = child.things("e_cookie.png").size()) {
        size_t fed = 10 - left;
        child.drag("e_cookie.png", chicks(child)[fed]).wait(0.8f);
        EXPECT_TRUE(child.sees(fmt::format("d_{}.png", fed + 1)));
        if (fed != 5) continue;
        child.drag("e_cookie.png", chicks(child)[0]).wait(0.5f).look("six are munching");
        EXPECT_FALSE(child.sees("x.png")) << "one that has had its cookie takes no offence";
    }
}
}

const Walk walk{"chicks", {Theme::Mirel, 6, 1}, [](Child& child) {
    count(child);
    feed(child);
}};
