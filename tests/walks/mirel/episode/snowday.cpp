#include "Mirel/episode/season4/GameMirel04_22.h"
#include "episode.h"

const Walk walk{"snowday", {Theme::Mirel, 6, 21}, [](Child& child) {
    auto nemt = "nemt_eat.json";
    playFormat(child, 0, "in the snow");
    untilStage(child, 1).wait(0.5f).look("five warm dishes").drag("3_1.png", {300, 400}).wait(0.2f);
    EXPECT_TRUE(child.sees("3_1.png") && !child.sees("b.png")) << "a bite that is let go is not eaten";
    Rect soup = Aim("1_1.png").box();
    EXPECT_TRUE(child.tap(soup.x + 24, soup.top() - 32).wait(0.2f).sees("1_1.png")) << "a mere tap offers nothing";
    child.down(Aim("2_1.png").at()).move({700, 290}).step().look("a bite").up({700, 290});
    for (int dish = 1; dish <= 5; dish++) {
        for (int state = 1; state <= 3; state++) child.drag(fmt::format("{}_{}.png", dish, state), nemt).wait(0.3f);
        if (dish != 2) continue;
        child.look("two are empty").wait(3).drag("2_4.png", nemt);
        EXPECT_EQ(static_cast<Skeleton*>(child.thing(nemt))->playing(100), "1") << "an empty dish gives nothing";
    }
    child.wait(0.5f).look("warm again");
    playFormat(child, 2, "the sledge");
}};
