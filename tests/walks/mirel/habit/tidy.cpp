#include "Mirel/habit/GameArrange.h"
#include "Walk.h"

namespace {
const Walk walk{"tidy", {Theme::Mirel, 1, 4}, [](Child& child) {
    bool isSecond = child.wait(1).look("a mess").sees("02_bg.jpg");
    auto name = [&](char letter, int n) { return fmt::format("{}_{}{}.png", letter, n, isSecond ? "s" : ""); };
    std::vector<int> voices;
    for (int n = 1; n <= 10; n++) {        // where two lie on each other, the lower number comes first
        auto object = child.thing(name(child.sees(name('a', n)) ? 'a' : 'b', n));
        auto place = child.thing(name('c', n))->position, beside = place - Point(0, 22), grip = Point(12, 8);
        child.drag(object->position + grip, beside + grip).wait(0.2f);
        EXPECT_LT(object->position.distance(beside), 0.1f) << "it stays where it was dropped";
        child.down(beside).move(place + Point(19, -19)).move({512, 50}).up({512, 50});
        EXPECT_EQ(object->position, place);
        voices.push_back(n - 1 + 10 * isSecond);
        if (n == 5) child.wait(0.8f).look("a card");
        child.wait(2.2f);
    }
    child.look("tidy");
    EXPECT_EQ(child.game()->cardValues, voices);
}};
}
