#include "Bexa/habit/GameBrush.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
constexpr auto tube = "habit_tooth_1_a.json";

void scrub(Driver& child, Point at, int strokes) {
    for (int i = 0; i < strokes; i++) child.move(at + Point(i % 2 ? 20 : -20, 0)).step();
}

const Walk walk{"teeth", {Theme::Bexa, 1, 4}, [](Child& child) {
    child.wait(2.5f).look("the tube").tap(tube).wait(1.2f).tap(tube).wait(0.4f).look("squeezing").wait(0.8f).tap(tube);
    child.wait(2.3f).look("a card").wait(6.5f).look("dirty teeth");

    Point mouth = sight::partOf("habit_tooth_2_a.json", "teeth"), beside{900, 100};
    child.down(Aim("02_b_2.png").at()).move(beside);
    Point handle = mouth + beside - Aim("02_b_3.png").box().middle();   // the paste goes to the teeth
    scrub(child, handle, 250);
    child.look("brushing").up(handle).wait(0.3f).down(beside);
    scrub(child, handle, 249);
    EXPECT_TRUE(child.sees("02_b_3.png")) << "one stroke is missing";
    scrub(child, handle, 1);
    EXPECT_FALSE(child.sees("02_b_3.png"));
    child.up(handle).wait(4.5f).look("foam");

    EXPECT_TRUE(child.drag("02_c_1.png", beside).wait(0.2f).sees("02_c_1.png")) << "let go too early, the cup stands there again";
    auto foam = child.thing("02_b_1.png");
    child.down(Aim("02_c_1.png").at()).move(mouth).wait(3).look("rinsing").move({950, 100}).wait(5);
    EXPECT_NEAR(foam->opacity, 128, 6) << "the foam waits for the cup to come back";
    child.move(mouth).wait(3.4f).look("clean").up(mouth).wait(2);
    EXPECT_EQ(child.game()->cardValues, (std::vector{0, 1, 2}));
}};
}
