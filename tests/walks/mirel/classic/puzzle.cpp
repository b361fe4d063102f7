#include "Mirel/classic/GamePuzzle.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const Walk walk{"puzzle", {Theme::Mirel, 0, 5}, [](Child& child) {
    auto thought = [&]() -> Node* {
        for (auto& item : child.things("item_[0-9]*.png"))
            if (item->parent() != child.game()->stage) return item;
        return nullptr;
    };
    for (int found = 0; found < 10; found++) {
        child.until(thought, 6);
        auto alike = child.things(sight::nameOf(thought()));
        std::erase_if(alike, [&](auto& item) { return item->parent() != child.game()->stage; });
        ASSERT_EQ(alike.size(), 1u);
        if (found == 0) child.tap(640, 500).wait(2).look("a thought");
        if (found == 5) child.wait(5.5f).look("a hint");
        Point there = Aim(alike[0]).at();
        child.tap(there).wait(0.15f).tap(there).wait(0.9f);   // twice is one card
        if (found == 0) child.look("found");
    }
    child.wait(1.2f);
    EXPECT_EQ(child.game()->cardCount, 10);
}};
}
