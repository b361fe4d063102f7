#include "Mirel/thinking/GameScope.h"
#include "Walk.h"

namespace {
Point lens(Child& child) { return child.thing("1_5.png")->worldBox().middle(); }
Point face(Child& child) { return child.thing("1_*.json")->position + Point(0, 20); }

const Walk walk{"scope", {Theme::Mirel, 4, 7}, [](Child& child) {
    for (int stage = 1; stage <= 6; stage++) {
        child.wait(stage == 6 ? 0.3f : 2);                 // the last one is found while the veil still lifts
        if (stage == 1) child.look("the lens");
        child.tap(face(child)).wait(0.2f);                 // in the dark nobody is found,
        child.drag(lens(child), face(child)).wait(0.2f);   // nor by moving the lens there
        EXPECT_FALSE(child.sees("1_6.png"));
        if (stage <= 2) child.look(fmt::format("friend {}", stage));
        child.tap(face(child)).wait(1.3f);
        while (child.sees("1_5.png")) child.drag(lens(child), face(child)).wait(0.2f).tap(face(child)).wait(1.3f);   // the lens was pushed away
        if (stage <= 3) child.look(fmt::format("found {}", stage));
        child.tap(face(child)).wait(2.4f);
        if (stage == 1) child.look("a card");
        child.wait(3.3f);
        EXPECT_EQ(child.game()->cardCount, stage);
    }
}};
}

TEST(Scope, TheLensStaysOnTheScreen) {
    Child child({Theme::Mirel, 4, 7});
    child.begin();
    child.wait(1).drag({1000, 500}, {20, 20}, 1);
    EXPECT_TRUE(Rect(0, 0, 100, 100).has(lens(child)));
}
