#include "Bexa/play/GameInsectCollection.h"
#include "Walk.h"
#include <set>

namespace {
const Walk walk{"insects", {Theme::Bexa, 2, 2}, [](Child& child) {
    for (int area = 0; area < 3; area++) {
        child.wait(1).look("three insects").tap(1000, 30).wait(1);
        if (area == 1) {                                            // the net can be taken to one, too
            child.drag(Aim("b_*"), Aim("a_*"));
            EXPECT_EQ(child.wait(4).things("a_*").size(), 2u);
        }
        auto insects = child.things("a_*");
        for (auto& insect : insects) {
            size_t cards = child.game()->cardValues.size();
            child.ready();
            if (child.game()->cardValues.size() > cards) child.wait(3);
            if (!Aim(insect).isThere()) continue;                   // another's tap has caught it, too
            Point at = Aim(insect).at();
            child.tap(at).wait(0.1f);
            if (insect == insects.back()) child.tap(at);            // one that flies can't be caught again
            child.wait(0.5f);
            if (area == 0 && insect == insects[0]) child.look("caught");
            if (insect != insects.back()) child.wait(3);               // until its card is away
        }
        child.wait(area < 2 ? 5 : 3);
    }
    auto& cards = child.game()->cardValues;
    EXPECT_EQ(std::set(cards.begin(), cards.end()).size(), 9u);
    EXPECT_EQ(cards.size(), 9u);
}};
}
