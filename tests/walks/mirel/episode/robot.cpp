#include "Mirel/episode/season3/GameMirel03_03.h"
#include "episode.h"

const Walk walk{"robot", {Theme::Mirel, 6, 8}, [](Child& child) {
    auto isCheering = [&](const char* who) { return static_cast<Skeleton*>(child.thing(who))->isPlaying(2); };
    untilStage(child, 0).wait(1).look("the parts").drag("sticker_a_2.png", {800, 300}).wait(0.6f);
    EXPECT_FALSE(isCheering("sticker_d.json")) << "that was not its place";
    child.tap("sticker_e.json").wait(0.2f);
    EXPECT_TRUE(isCheering("sticker_e.json") && !isCheering("sticker_d.json")) << "only he was touched";
    child.drag("sticker_a_2.png", "sticker_b_2.png").wait(0.6f).look("the first part");
    EXPECT_TRUE(isCheering("sticker_d.json") && isCheering("sticker_e.json"));
    child.finish().wait(0.5f).look("a new friend");

    auto game = child.game<GameMirel03_03>();
    child.until([&] { return game->stageNumber == 1; }).wait(3.9f);
    EXPECT_FALSE(game->isStageOn) << "the workshop is still fading";
    untilStage(child, 1).wait(0.5f).look("a white cake").rub(Rect(200, 200, 300, 200)).look("half painted");
    child.finish().wait(0.5f).look("the cake");
}};
