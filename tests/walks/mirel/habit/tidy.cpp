#include "Mirel/habit/GameArrange.h"
#include "Walk.h"

namespace {
const Walk walk{"tidy", {Theme::Mirel, 1, 4}, [](Child& child) {
    bool isSecond = child.wait(1).look("a mess").sees("02_bg.jpg");
    auto name = [&](char letter, int n) { return fmt::format("{}_{}{}.png", letter, n, isSecond ? "s" : ""); };
    std::vector<int> voices;
    for (int n = 1; n <= 10; n++) {
        auto object = child.thing(name(child.sees(name('a', n)) ? 'a' : 'b', n)), place = child.thing(name('c', n));
        child.drag(object, place).wait(0.3f);
        EXPECT_EQ(object->position, place->position) << n;
        voices.push_back(n - 1 + 10 * isSecond);
        if (n == 5) child.wait(0.8f).look("a card");
        child.wait(2.2f);
    }
    child.look("tidy");
    EXPECT_EQ(child.game()->cardValues, voices);
}};
}
