#include "Mirel/job/GameMechanic.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const Walk walk{"mechanic", {Theme::Mirel, 2, 8}, [](Child& child) {
    child.wait(1).look("on the lift").hold("1_2_2.png", 0.9f).wait(3).look("half way");
    EXPECT_FALSE(child.sees("1_3_4.png")) << "the scanner waits for the finger";
    child.hold("*item_sam.png", 1).wait(1.5f).look("findings").wait(4.5f).look("a dirty engine");

    for (auto spot : child.things("2_1_?.png")) child.rub(spot).wait(0.2f);
    child.wait(2.2f);
    for (int i = 0; child.sees("2_4_2.png"); i++) {
        i == 0 ? child.drag("2_4_6.png", "2_4_2.png") : child.tap("2_4_2.png");
        child.wait(0.4f);
        if (i == 2) child.look("bolts");
        child.wait(0.8f);
    }

    child.wait(4).look("thirsty");
    Point oilCan = sight::partOf("jpb_mechanic_3.json", "can");
    child.down(oilCan).wait(2.5f).look("oil").up(oilCan).wait(4);
    EXPECT_NEAR(child.thing("3_2_2.png")->scale.x, 0.54f, 0.05f) << "the gauge stops with the finger";
    child.hold(oilCan, 2.6f).wait(3.5f).look("worn tyres");

    child.tap("4_1_1.png").wait(0.2f).tap("4_2_1.png").wait(3).look("new tyres");
    auto tyres = child.things("4_5_5.png"), hubs = child.things("4_5_2.png");
    child.drag(tyres[0], {512, 120}).wait(0.2f);
    EXPECT_EQ(child.things("4_5_5.png").size(), 2u);
    for (int i : {0, 1}) child.drag(tyres[i], hubs[1 - i]).wait(0.2f);   // they are alike
    child.wait(3).look("turn them").circle(hubs[0], 80, 1.2f).wait(0.2f);
    EXPECT_FALSE(child.sees("4_4_1.png")) << "clockwise";
    for (auto wheel : child.things("4_1_2.png")) child.circle(wheel->position, 80, -1.1f).wait(0.2f);

    child.wait(4.5f).look("mud").rub("5_2_1.png").wait(2.5f);
    auto bubbles = child.things("5_2_[234].png");
    ASSERT_EQ(bubbles.size(), 31u);
    for (auto bubble : bubbles) {
        if (!bubble->isRunning()) continue;
        Point foam = Aim(bubble).at();
        child.down(foam).wait(1);
        if (bubble == bubbles[0]) child.look("foam and water");
        child.until([&] { return !bubble->isRunning(); }, 10).up(foam);
    }
    child.until([&] { return !child.sees("5_4_?.png"); }, 4).wait(0.5f).look("clean");
}};
}
