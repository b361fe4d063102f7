#include "Mirel/thinking/GameShadow.h"
#include "Walk.h"
#include <set>

namespace {
const Walk walk{"shadow", {Theme::Mirel, 4, 6}, [](Child& child) {
    std::set<std::string> met;
    for (int stage = 1; stage <= 6; stage++) {
        child.wait(stage == 1 ? 1.1f : 0.5f);              // the pause button comes after a second
        std::string who;
        for (std::string name : {"sisel", "mirel", "fennic", "dabu", "hulm", "kukku"})
            if (child.sees("blind_" + name + "_*.png")) who = name;
        met.insert(who);
        ASSERT_EQ(child.things("icon_" + who + ".png").size(), 1u);
        Ref<Node> right = child.thing("icon_" + who + ".png");
        if (stage <= 3) child.look(fmt::format("shadow {}", stage));
        if (stage == 1) {
            auto all = child.things("icon_*.png");
            child.tap(all[all[0] == right]).wait(0.1f).look("not that one").wait(3);
            EXPECT_EQ(child.game()->cardCount, 0);
        }
        Point there = Aim(right).at();
        child.tap(there).wait(0.8f).tap(there);            // once is enough
        if (stage == 1) child.look("the blind slides");
        child.wait(1.3f);
        if (stage == 1) child.look("a card");
        child.wait(4);
        EXPECT_EQ(child.game()->cardCount, stage);
    }
    EXPECT_EQ(met.size(), 6u);
}};
}

TEST(Shadow, APauseHoldsTheReveal) {
    Child child({Theme::Mirel, 4, 6});
    child.begin();
    child.wait(0.5f);
    for (auto& icon : child.things("icon_*.png")) child.tap(icon);
    child.game()->menuStopCallback();
    child.wait(5);
    child.game()->menuResumeCallback();
    child.wait(1);
    EXPECT_EQ(child.game()->cardCount, 0);
    child.until([&] { return child.game()->cardCount == 1; }, 3);
}
