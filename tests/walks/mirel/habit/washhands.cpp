#include "Mirel/habit/GameWashHands.h"
#include "wash.h"

namespace {
const Walk walk{"washhands", {Theme::Mirel, 1, 6}, [](Child& child) {
    constexpr const char *left = "04-1.png", *right = "05-[12].png";
    auto card = [&](int count) { return [&child, count] { return wash::hasCard(child, count); }; };
    child.wait(2).look("germs").hold(left, 4).wait(1);
    EXPECT_EQ(child.game()->cardCount, 0) << "one wet hand isn't enough";
    child.hold(right, card(1)).wait(3).look("wet");
    for (auto hand : {left, right}) child.rub(hand, card(2), "02-1.png");
    child.wait(3).look("soap").circle(Aim(790, 180), 60, 8).wait(1);
    EXPECT_EQ(child.game()->cardCount, 2) << "hands that are far apart don't rub";
    while (!wash::hasCard(child, 3)) {
        Point paw = Aim(right).at();
        child.trace({paw, paw + Point(0, 80), paw + Point(20, 0), paw + Point(20, 80)});
    }
    child.wait(3).look("rubbed");
    if (child.round == 1) child.hold("01-1.png", card(4));   // the shower's head itself, which calls
    else wash::rinse(child, "06-?.png", 4);
    for (auto hand : {left, right}) child.rub(hand, card(5), "03.png");
    child.wait(3).look("clean");
}};
}
