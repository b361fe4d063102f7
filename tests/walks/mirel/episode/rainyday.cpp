#include "Mirel/episode/season4/GameMirel04_03.h"
#include "episode.h"

const Walk walk{"rainyday", {Theme::Mirel, 6, 17}, [](Child& child) {
    auto game = child.game<GameMirel04_03>();
    EXPECT_TRUE(std::ranges::is_permutation(game->order, std::string("abcde")));
    untilStage(child, 0).wait(4.5f).look("who is there").rub(Rect(380, 260, 200, 160)).look("a peep-hole");
    for (int guest = 0; guest < 5; guest++) {
        untilStage(child, guest);
        EXPECT_EQ(game->cardCount, guest);
        child.finish().wait(0.5f).look(fmt::format("guest {}", guest + 1));
    }
    child.until([&] { return game->cardCount == 5; }).look("the last card");
}};
