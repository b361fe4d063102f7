#include "Mirel/habit/GamePoopoo.h"
#include "Mirel/habit/routine/PoopooLayer.h"
#include "routines.h"

namespace {
constexpr GameId game{Theme::Mirel, 1, 3};
const Walk walk{"poopoo", game, toilet::go};
}

TEST(Poopoo, PushingStartsAnewAndFallsSilentHoweverTheTouchEnds) {
    Child child(game);
    child.begin();
    child.wait(1);
    toilet::sitDown(child);
    auto isHeard = [&] { return effects::isPlaying(child.first<PoopooLayer>()->effectSoundId); };
    child.down(toilet::seat).wait(4.8f);
    engine().touchCancelled(0);
    child.wait(0.5f);
    EXPECT_FALSE(isHeard());
    child.down(toilet::seat).wait(4.8f);
    EXPECT_EQ(child.game()->cardCount, 1);
    child.wait(4);
    EXPECT_TRUE(child.sees("3_bg.jpg"));
    EXPECT_TRUE(isHeard());
    child.up(toilet::seat).step();
    EXPECT_FALSE(isHeard());
}
