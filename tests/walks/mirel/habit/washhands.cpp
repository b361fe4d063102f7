#include "Mirel/habit/GameWashHands.h"
#include "wash.h"

namespace {
const Walk walk{"washhands", {Theme::Mirel, 1, 6}, [](Child& child) {
    constexpr const char *left = "04-1.png", *right = "05-[12].png";
    auto card = [&](int count) { return [&child, count] { return wash::hasCard(child, count); }; };
    child.wait(2).look("germs").hold(left, 0.2f).wait(0.5f);
    EXPECT_LT(child.thing("04-3.png")->opacity, 100) << "the first drops look like a few";
    child.hold(Aim(left).box().middle() - Point(50, 0), 4).wait(1);
    EXPECT_EQ(child.game()->cardCount, 0) << "one wet hand isn't enough";
    child.hold(right, card(1)).wait(3).look("wet");
    for (auto hand : {left, right}) child.rub(hand, card(2), "02-1.png");
    child.wait(3).look("soap").circle(Aim(790, 180), 60, 8).wait(1);
    EXPECT_EQ(child.game()->cardCount, 2) << "hands that are far apart don't rub";
    float between = (Aim(left).box().middle().x + Aim(right).box().middle().x) / 2;
    float outside = Aim(right).box().middle().x + 40;
    child.trace({{outside, 200}, {outside, 130}, {outside, 230}, {outside, 130}});
    EXPECT_LT(child.thing("germs_right.json")->opacity, 255) << "who rubs one hand up and down rubs it on the other";
    while (!wash::hasCard(child, 3)) child.trace({Aim(right).at(), {between + 50, 120}, {between + 50, 220}, {between + 30, 120}, {between + 30, 220}});
    child.wait(3).look("rubbed");
    wash::rinse(child, "06-?.png", 4);
    for (auto hand : {left, right}) child.rub(hand, card(5), "03.png");
    child.wait(2).look("clean");
}};
}
