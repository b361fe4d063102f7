#include "Bexa/habit/GameWakeUp.h"
#include "Walk.h"

namespace {
// To and fro over a sleeper, 100 points each way; the finger stays down.
void rub(Driver& child, Point at, int points) {
    for (int i = 1; i <= points / 20; i++) child.move(at + Point(20 * std::abs((i + 5) % 10 - 5), 0));
}
Point startOn(Driver& child, const char* sleeper) { return child.thing(sleeper)->worldBox().middle() - Point(50, 0); }

void wake(Driver& child, const char* sleeper, int points = 4600) {
    Point at = startOn(child, sleeper);
    rub(child.down(at), at, points);
    child.up(at);
}

const Walk walk{"waking", {Theme::Bexa, 1, 0}, [](Child& child) {
    child.wait(2.5f).look("the alarm clock").tap("arrow_pink.png").wait(4.5f).look("four sleepers");
    wake(child, "wakeup_*b.json");
    child.wait(1.9f).look("a card").wait(2);
    Point at = startOn(child, "wakeup_*c.json");
    rub(child.down(at), at, 2400);
    child.look("rubbing").up(at);
    for (auto sleeper : {"wakeup_*c.json", "wakeup_*d.json", "wakeup_*e.json"}) wake(child.wait(1.5f), sleeper);
}};
}

TEST(WakeUp, AFingerThatSlidesOffTheClockStopsNothing) {
    auto driver = play({Theme::Bexa, 1, 0});
    driver.wait(3).tap(512, 300).wait(4);
    float height = driver.thing("wakeup_*back.png")->position.y;
    driver.drag("wakeup_*a.json", {100, 300}).wait(2);
    EXPECT_EQ(driver.thing("wakeup_*back.png")->position.y, height);
    driver.drag({100, 300}, "wakeup_*a.json").wait(2);
    EXPECT_GT(driver.thing("wakeup_*back.png")->position.y, height);
}

TEST(WakeUp, RubbingAddsUpUntilAnotherSleeperIsTouched) {
    auto driver = play({Theme::Bexa, 1, 0});
    auto game = driver.first<GameWakeUp>();
    driver.wait(3).tap(512, 300).wait(4).tap("wakeup_*a.json").wait(1).back().wait(9).back().wait(4);   // a pause while it rings
    wake(driver, "wakeup_*b.json", 4000);
    wake(driver.tap("wakeup_*c.json"), "wakeup_*b.json", 4000);
    driver.wait(3);
    EXPECT_EQ(game->cardCount, 0);
    wake(driver, "wakeup_*b.json", 600);
    wake(driver.wait(3), "wakeup_*b.json");     // nobody wakes twice
    driver.wait(3);
    EXPECT_EQ(game->cardValues, std::vector{0});
}
