#include "Mirel/episode/season4/GameMirel04_24.h"
#include "Walk.h"
#include "driver/Sight.h"

const Walk walk{"aprons", {Theme::Mirel, 6, 23}, [](Child& child) {
    for (int customer = 0; customer < 5; customer++) {
        child.until([&] { return child.sees("change_b_*.png"); }, 10).wait(0.5f);
        Ref<Node> wanted = sight::shownIn(Aim("change_b_*.png").box(), child.things("change_a_*.png"));
        if (customer % 4 == 0) child.look("a wish");
        if (customer == 0) {
            auto all = child.things("change_a_*.png");
            child.tap(all[all[0] == wanted ? 1 : 0]).wait(0.5f).look("not that one");
            EXPECT_TRUE(child.sees("change_c_3.png"));
            child.wait(0.6f);
            EXPECT_TRUE(child.sees("change_c_1.png"));
            child.until([&] { return wanted->scale.x > 1.15f; }, 8);
        }
        child.tap(wanted).wait(0.9f);
        if (customer == 1 && child.round == 0) child.look("the exchange");
        child.wait(1.3f);
        if (customer == 1 && child.round == 0) child.look("a new apron");
        EXPECT_EQ(wanted->scale.x, 1) << "the hint is over";
    }
    child.wait(2);
    EXPECT_EQ(child.game()->cardCount, 5);
}};
