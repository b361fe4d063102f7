#include "Mirel/episode/season3/GameMirel03_04.h"
#include "episode.h"

const Walk walk{"spacewind", {Theme::Mirel, 6, 9}, [](Child& child) {
    untilStage(child, 0).wait(1).look("an empty sky");
    auto isDancing = [&, nemt = static_cast<Sprite*>(child.thing("sticker_a_1.png"))] {
        auto before = nemt->picture();
        child.wait(0.3f);
        return nemt->picture() != before;
    };
    child.drag("sticker_d_6.png", "sticker_c_6.png").wait(1).look("the sun is back");
    EXPECT_FALSE(isDancing()) << "one sticker is no reason to dance";
    child.finish().wait(1).look("all are back");
    EXPECT_TRUE(isDancing());
    playFormat(child, 1, "the way home");
}};
