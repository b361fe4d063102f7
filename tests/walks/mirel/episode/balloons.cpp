#include "Mirel/episode/season3/GameMirel03_20.h"
#include "episode.h"

const Walk walk{"balloons", {Theme::Mirel, 6, 14}, [](Child& child) {
    const Point hulm(512, H - 278);
    playFormat(child, 0, "the stall");
    untilStage(child, 1).wait(0.5f).tap(100, 300).look("up in the air");
    EXPECT_TRUE(child.game<GameMirel03_20>()->canThrow) << "that was not Hulm";
    for (auto [form, throws] : {std::pair{"hulm_b.json", 3}, {"hulm_c.json", 4}})
        for (int i = 0; i < throws; i++) {
            ASSERT_TRUE(child.sees(form)) << "throw " << i;
            child.hold(hulm, 0.2f).wait(0.15f).tap(hulm).wait(0.15f);   // a touch while he shrinks doesn't count
            if (i == 0) child.look(fmt::format("the first of {} puffs", throws));
            child.wait(0.4f);
        }
    EXPECT_TRUE(child.sees("hulm_d.json"));
    child.look("himself again");
    playFormat(child, 2, "the bouncy castle");
}};
