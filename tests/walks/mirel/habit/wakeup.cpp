#include "Mirel/habit/GameWakeup.h"
#include "routines.h"

namespace {
constexpr GameId game{Theme::Mirel, 1, 0};
const Walk walk{"wakeup", game, wake::up, {.plays = 4}};   // the sleeper is drawn by lot
}

TEST(Wakeup, ACurtainOpensHalfWayOutAndOnlyThenTheWindow) {
    Child child(game);
    child.begin();
    child.drag({440, 340}, {280, 340}).wait(0.2f);
    EXPECT_TRUE(Aim("b_1.png").box().has(Aim(child.things("k_1.png").front()).box().middle())) << "the arrow shows where to pull on";
    child.drag({200, 340}, {900, 340}).wait(0.2f).drag({510, 340}, {302, 340}).wait(0.2f);   // by its inner edge
    EXPECT_FALSE(child.sees("b_2.png"));
    child.drag({200, 340}, {199, 340}).wait(0.2f).tap(428, 400).wait(0.5f);
    EXPECT_TRUE(child.sees("b_2.png"));
    EXPECT_FALSE(child.sees("a_2.png"));
}

TEST(Wakeup, AClockThatIsStoppedAtOnceNeverRings) {
    Child child(game);
    child.begin();
    child.wait(1);
    wake::air(child);
    bool hasRung = false;
    LogListener listener([&](std::string_view line) { hasRung |= line.find("snd_alarm") != line.npos; });
    child.tap(744, 126).wait(7);
    EXPECT_EQ(child.game()->cardCount, 2);
    EXPECT_FALSE(hasRung);
}
