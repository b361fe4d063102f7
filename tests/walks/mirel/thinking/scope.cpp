#include "Mirel/thinking/GameScope.h"
#include "Walk.h"

namespace {
const std::string lens = "1_5.png", hider = "1_[a-f].json";

// To and fro over the whole place, until somebody looks out.
void search(Child& child) {
    auto isSeen = [&] { return Aim(lens).box().grown(-30).has(Aim(hider).box().middle()); };
    for (int look = 0; look == 0 || (look < 10 && !isSeen()); look++) {
        int column = look < 5 ? look : 9 - look;
        child.drag(lens, {120 + 195 * column, look < 5 ? 400 : 200});
    }
    child.drag(lens, Aim(hider).box().middle()).wait(0.2f);
}

const Walk walk{"scope", {Theme::Mirel, 4, 7}, [](Child& child) {
    for (int stage = 1; stage <= 6; stage++) {
        child.wait(stage == 6 ? 0.3f : 2);                 // the last one is found while the veil still lifts
        if (stage == 1) child.look("the lens");
        Point friendly;
        for (int tries = 0; child.sees(lens) && tries < 5; tries++) {   // a stray finger may push it away again
            search(child);
            EXPECT_FALSE(child.sees("1_6.png")) << "Arrows for somebody who knows how";
            if (stage <= 2 && tries == 0) child.look(fmt::format("friend {}", stage));
            child.tap(friendly = Aim(hider).at()).wait(1.3f);
        }
        if (stage <= 3) child.look(fmt::format("found {}", stage));
        child.tap(friendly).wait(2.4f);                    // once is enough
        if (stage == 1) child.look("a card");
        child.wait(3.3f);
        EXPECT_EQ(child.game()->cardCount, stage);
    }
}};
}

TEST(Scope, AnArrowThatIsTappedDrawsTheLensThere) {
    Child child({Theme::Mirel, 4, 7});
    child.begin();
    child.wait(1);
    for (Point to : {Point(672, 307), Point(672, 500)}) {
        child.tap(to).wait(0.5f);
        EXPECT_LT(Aim(lens).box().middle().distance(to), 20);
    }
    child.tap({100, 100}).wait(0.5f);
    EXPECT_GT(Aim(lens).box().middle().x, 600) << "the dark means no way";
}

TEST(Scope, TheLensStaysOnTheScreenAndInTheDarkNobodyIsFound) {
    Child child({Theme::Mirel, 4, 7});
    child.begin();
    child.wait(1).drag({1000, 500}, {20, 20}, 1);
    EXPECT_TRUE(Rect(0, 0, 100, 100).has(Aim(lens).box().middle()));
    child.tap(child.thing(hider)->position + Point(0, 20)).wait(1.3f);
    EXPECT_TRUE(child.sees(lens));
}
