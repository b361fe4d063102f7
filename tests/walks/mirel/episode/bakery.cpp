#include "Mirel/episode/fennic/GameFennic01_08.h"
#include "Walk.h"

namespace {
constexpr float stripTop = 114;

std::vector<Point> onStrip(Child& child, const std::string& name) {
    std::vector<Point> all;
    for (auto& thing : child.things(name))
        if (Point at = thing->worldBox().middle(); at.y < stripTop) all.push_back(at);
    return all;
}

void share(Child& child) {
    auto cookies = onStrip(child, "1_f_1.png");
    size_t half = cookies.size() / 2;
    ASSERT_GE(half, 2u);
    child.look("cookies for two").drag(cookies[0], Point(512, 300)).wait(0.2f);
    for (size_t i = 0; i <= half; i++) child.drag(cookies[i], "1_d_1.png").wait(0.4f);
    child.look("one too many");
    EXPECT_EQ(onStrip(child, "1_f_1.png").size(), half);
    for (size_t i = half; i < cookies.size(); i++) child.drag(cookies[i], "1_d_2.png").wait(0.4f);
    child.wait(1).look("half each");
}

// The child counts what lies on the two trays, and looks for the card with as many.
void add(Child& child, bool isFirst) {
    auto cardsWith = [&](int count) { return onStrip(child, fmt::format("2_c_*_{}.png", count)); };
    int sum = 0;
    for (int count = 1; count <= 6; count++) {
        EXPECT_LE(cardsWith(count).size(), 1u);
        sum += count * (child.things(fmt::format("2_c_*_{}.png", count)).size() - cardsWith(count).size());
    }
    ASSERT_EQ(cardsWith(sum).size(), 1u);
    if (isFirst) {
        auto cards = onStrip(child, "2_b_2.png");
        child.tap(cards[cards[0].distance(cardsWith(sum)[0]) < 10]).wait(0.5f).look("not so many");
        EXPECT_TRUE(child.sees("x.png"));
        child.wait(1);
    } else {
        child.look("another sum");
    }
    Point right = cardsWith(sum).at(0);
    child.drag(right, {5, right.y}).wait(1.2f);
    EXPECT_TRUE(child.sees("2_c_4.png")) << "aside, no card is chosen";
    isFirst ? child.drag(right, "2_c_4.png") : child.tap(right);
    child.wait(1.2f).look("right");
    EXPECT_FALSE(child.sees("2_c_4.png"));
}
}

const Walk walk{"bakery", {Theme::Mirel, 6, 7}, [](Child& child) {
    child.wait(1);
    share(child);
    for (int i = 0; i < 3; i++) {
        child.wait(4.5f);
        add(child, i == 0);
    }
}};
