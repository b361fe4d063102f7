#include "Mirel/episode/season3/GameMirel03_05.h"
#include "episode.h"

namespace {
// Where the bubbles are, he comes a second later, and is soon gone again. So the finger goes there, and taps until it has met him.
void seek(Child& child) {
    for (bool isCaught = false; !isCaught;) {
        child.until([&] { return child.sees("hiding_1_c_1.png"); }, 10).wait(0.7f);
        Point bubble = child.thing("hiding_1_c_1.png")->worldBox().middle();
        for (int taps = 0; taps < 8 && !isCaught; taps++) {
            child.down(bubble).wait(0.1f).up(bubble).wait(0.3f);
            isCaught = child.sees("hiding_1_a_2.png");
        }
    }
}
}

const Walk walk{"washday", {Theme::Mirel, 6, 10}, [](Child& child) {
    auto game = child.game<GameMirel03_05>();
    auto poke = [&](Aim thing) -> Driver& {                                  // at once: he is soon gone
        Point at = thing.at();
        return child.down(at).wait(0.1f).up(at);
    };
    child.wait(2).look("where is Dabu").until([&] { return child.sees("hiding_1_c_1.png"); }, 10).wait(0.7f).look("bubbles");
    child.until([&] { return game->isDabuOut; }, 10).look("there");
    poke({20, 300}).until([&] { return child.sees("hiding_1_a_3.png"); }, 1);
    poke(game->dabu);
    EXPECT_EQ(game->catchCount, 0) << "neither beside him, nor too late";
    child.wait(0.5f).look("missed");
    for (int caught = 1; caught <= 3; caught++) {
        seek(child);
        child.look(fmt::format("caught {}", caught));
        EXPECT_EQ(game->catchCount, caught);
        if (caught < 3) child.until([&] { return !child.sees("hiding_1_a_2.png"); }, 3);
    }
    child.wait(2.7f).look("he comes out");
    EXPECT_LT(game->dabu->position.distance({585, H - 480}), 12) << "beside Mirel";
    playFormat(child, 1, "the washing");
    playFormat(child, 2, "bubbles");
}, {.isQuick = true}};                               // he peeks out for half a second to one
