#include "Mirel/episode/season3/GameMirel03_05.h"
#include "episode.h"

const Walk walk{"washday", {Theme::Mirel, 6, 10}, [](Child& child) {
    auto game = child.game<GameMirel03_05>();
    auto poke = [&](Aim thing) -> Driver& {                                  // at once: he is soon gone
        Point at = thing.at();
        return child.down(at).wait(0.1f).up(at);
    };
    child.wait(2).look("where is Dabu").until([&] { return game->isDabuOut; }, 10).look("there");
    poke({20, 300}).until([&] { return child.sees("hiding_1_a_3.png"); }, 2);
    poke(game->dabu);
    EXPECT_EQ(game->catchCount, 0) << "neither beside him, nor too late";
    child.wait(0.5f).look("missed");
    for (int caught = 1; caught <= 3; caught++) {
        child.until([&] { return game->isDabuOut; }, 10).wait(0.4f);         // he may still be coming out
        poke(game->dabu).look(fmt::format("caught {}", caught));
        EXPECT_EQ(game->catchCount, caught);
        if (caught < 3) child.until([&] { return !child.sees("hiding_1_a_2.png"); }, 3);
    }
    child.wait(2.7f).look("he comes out");
    EXPECT_LT(game->dabu->position.distance({585, H - 480}), 12) << "beside Mirel";
    playFormat(child, 1, "the washing");
    playFormat(child, 2, "bubbles");
}, {.isQuick = true}};                               // he peeks out for half a second to one
