#include "Mirel/thinking/GameSteppingStone.h"
#include "Walk.h"

namespace {
Point slot(int i) { return Point(220 + 115 * i, 314); }
std::string stone(int number) { return fmt::format("2_a_{}.png", number); }

int numberOn(Child& child, int i) {
    for (int number = 1; number <= 5; number++)
        for (auto& mark : child.things(fmt::format("2_b_{}.png", number)))
            if (mark->covers(slot(i))) return number;
    return 0;
}
void lay(Child& child, int i) { child.drag(stone(numberOn(child, i)), slot(i)); }

const Walk walk{"steppingstone", {Theme::Mirel, 4, 8}, [](Child& child) {
    for (int stage = 1; stage <= 4; stage++) {
        child.wait(1);
        if (stage == 1) child.look("the river");
        lay(child, 1);
        child.wait(1.5f);
        EXPECT_EQ(child.thing("*_a.json")->position.x, 99) << "nobody hops over a gap";
        lay(child, 0);
        child.wait(2);
        if (stage <= 2) child.look(fmt::format("friend {} hops", stage));
        child.wait(1);
        for (int i = 2; i < 6; i++) {
            lay(child, i);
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
    int number = numberOn(child, 0);
    child.wait(1).drag(stone(number % 5 + 1), slot(0)).wait(1);
    child.drag(stone(number), {512, 500}).wait(1).drag({512, 500}, slot(0)).wait(1);
    EXPECT_EQ(numberOn(child, 0), number);
    EXPECT_FALSE(child.sees("2_c_*.png"));
}
