#include "Bexa/habit/GameCharge.h"
#include "Walk.h"

namespace {
constexpr Point nose{950, 190};
constexpr auto vehicle = "fuel_1_?.json", robot = "fuel_2_a.json", mark = "fuel_1_*_8.png", glove = "fuel_1_h.png";
void waitForHint(Driver& child) { child.until([&] { return child.sees(glove); }); }

const Walk walk{"fuel", {Theme::Bexa, 1, 1}, [](Child& child) {
    allowMissing("heard: snd_oil_end");              // nobody lets go too soon
    for (bool isFirst : {true, false}) {
        waitForHint(child);
        child.wait(0.5f).look("an empty tank").hold(isFirst ? vehicle : glove, 3.2f);
        if (isFirst) child.wait(0.8f).look("at the mark");
        waitForHint(child);
        if (isFirst) child.look("the robot waits");
        Point at = Aim(isFirst ? robot : glove).at();
        child.down(at).wait(3.5f);
        if (!isFirst) child.look("filling up");
        child.wait(3).up(at);
    }
    child.wait(2.2f).look("a card").wait(1);
    EXPECT_EQ(child.game()->cardValues, (std::vector{1, 3}));
}};
}

TEST(Charge, DriveAndChargeGoOnFromWhereTheFingerLeftThem) {
    auto driver = play({Theme::Bexa, 1, 1});
    waitForHint(driver.wait(3).tap(512, 300));
    driver.hold({300, 200}, 4).hold(nose, 1.5f).wait(4).hold({650, 190}, 1.3f);
    EXPECT_TRUE(driver.sees(mark) && !driver.sees(glove));
    driver.hold({400, 190}, 0.3f);
    EXPECT_FALSE(driver.sees(mark));

    waitForHint(driver);
    auto bar = dynamic_cast<ProgressBar*>(driver.thing("fuel_2_i_1.png")->children().front().get());
    ASSERT_TRUE(bar);
    float start = dynamic_cast<Skeleton*>(driver.thing(robot))->length("2");
    driver.hold({100, 100}, 3).hold(robot, start / 2).wait(3);
    EXPECT_EQ(bar->percent, 0);
    for (int percent : {40, 80}) {
        driver.hold(robot, start + 2).wait(3);
        EXPECT_NEAR(bar->percent, percent, 2);
    }
}
