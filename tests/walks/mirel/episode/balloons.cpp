#include "Mirel/episode/season3/GameMirel03_20.h"
#include "episode.h"

const Walk walk{"balloons", {Theme::Mirel, 6, 14}, [](Child& child) {
    playFormat(child, 0, "the stall");
    untilStage(child, 1).wait(0.5f).tap(100, 300).look("up in the air");
    EXPECT_TRUE(child.game<GameMirel03_20>()->canThrow) << "that was not Hulm";
    int throws = 0;
    for (auto form : {"hulm_b.json", "hulm_c.json"})
        for (bool isFirst = true; child.sees(form); isFirst = false, throws++) {
            child.hold(form, 0.2f).wait(0.15f).tap("hulm_?.json").wait(0.15f);   // a touch while he shrinks doesn't count
            if (isFirst) child.look(fmt::format("a puff, after {}", throws));
            child.wait(0.4f);
        }
    EXPECT_EQ(throws, 7);
    child.look("himself again");
    playFormat(child, 2, "the bouncy castle");
}};
