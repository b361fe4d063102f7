#include "Mirel/job/GameMechanic.h"
#include "Walk.h"

namespace {
const Walk walk{"mechanic", {Theme::Mirel, 2, 8}, [](Child& child) {
    child.wait(1).look("on the lift").hold("1_2_2.png", 0.9f).wait(3).look("half way");
    EXPECT_FALSE(child.sees("1_3_4.png")) << "the scanner waits for the finger";
    child.hold("1_2_2.png", 1).wait(1.5f).look("findings").wait(4.5f).look("a dirty engine");

    for (auto spot : child.things("2_1_?.png")) child.circle(spot->position, 35, 3, 0.4f).wait(0.2f);
    child.wait(2.2f);
    for (int i = 0; i < 7; i++) {
        child.tap(child.thing("2_4_2.png")->position + Point{-4, -46}).wait(0.4f);
        if (i == 2) child.look("bolts");
        child.wait(0.8f);
    }

    child.wait(4).look("thirsty").down({770, 230}).wait(2.5f).look("oil").up({770, 230}).wait(4);
    EXPECT_NEAR(child.thing("3_2_2.png")->scale.x, 0.54f, 0.05f) << "the gauge stops with the finger";
    child.hold({770, 230}, 2.6f).wait(3.5f).look("worn tyres");

    child.tap("4_1_1.png").wait(0.2f).tap("4_2_1.png").wait(3).look("new tyres");
    child.drag({418, 65}, {806, 304}).wait(0.2f);
    EXPECT_EQ(child.things("4_5_5.png").size(), 2u) << "each fits only its own hub";
    child.drag({418, 65}, {237, 304}).wait(0.2f).drag({602, 65}, {806, 304}).wait(3).look("turn them");
    child.circle({237, 305}, 80, 1.2f).wait(0.2f);
    EXPECT_FALSE(child.sees("4_4_1.png")) << "clockwise";
    for (auto wheel : child.things("4_1_2.png")) child.circle(wheel->position, 80, -1.1f).wait(0.2f);

    child.wait(4.5f).look("mud").rub("5_2_1.png").wait(2.5f);
    auto bubbles = child.things("5_2_[234].png");
    ASSERT_EQ(bubbles.size(), 31u);
    child.down({560, 330}).wait(0.7f).look("foam and water").up({560, 330}).wait(0.2f);
    for (auto bubble : bubbles) {
        Point aim{bubble->position.x - 30, bubble->position.y + 40};
        for (int lift = 0; lift < 160 && bubble->isRunning(); lift += 40) child.hold(aim + Point{0, lift}, 1).wait(0.1f);
    }
    child.until([&] { return !child.sees("5_4_?.png"); }, 4).wait(0.5f).look("clean");
}};
}
