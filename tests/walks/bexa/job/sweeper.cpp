/*
 * Plays two halves of a cleaning round: litter is gathered, what is left is rubbed away, and then
 * pieces are sorted from a belt. pickUpSeven does the gathering and counts by what has left the
 * scene. After both halves two robots must be there with different pictures. A separate test drags
 * the sweeper along a path with litter behind it.
 */
#include "Bexa/job/GameCleanCar.h"
#include "driver/Sight.h"
#include "pausing.h"

namespace {
constexpr auto litter = "sweeper_1_b_*.png", sweeper = "sweeper_1_a.json";

void pickUpSeven(Child& child) {
    for (int found = 0, tries = 0; found < 7 && tries < 20; tries++) {   // one in the air can't be caught
        // This list from before the tap is asked again after it: a piece that has no parent by
        // then is gone. One sweep may take several, so found can jump past seven.
        auto before = child.until([&] { return child.sees(litter); }).things(litter);
        child.ready();
        // If nothing of the last piece shows, a tap would meet what covers it, so the sweeper is
        // dragged away instead.
        bool isCovered = sight::Paint(before.back()).empty();
        (isCovered ? child.drag(sweeper, {930, 150}) : child.tap(before.back())).wait(0.5f);
        found += std::ranges::count_if(before, [](auto& piece) { return !piece->parent(); });
    }
}

const Walk walk{"sweeper", {Theme::Bexa, 0, 6}, [](Child& child) {
    for (int half : {0, 1}) {
        child.until([&] { return child.sees("sweeper_1_c.json") || child.sees("sweeper_1_d.json"); }).wait(1.3f);
        child.look("litter");
        pickUpSeven(child);
        child.drag(sweeper, {200, 150}).drag(sweeper, {700, 250}).look("sweeping");
        child.rub(child.first<SketchLayer2>()->children().back(), {}, sweeper);

        child.until([&] { return child.sees("sweeper_2_back.png"); }).wait(6.3f);
        // The foremost piece on the belt is the one furthest right; it is looked up anew for each
        // drag, as the last one has been moved.
        auto front = [&] { return std::ranges::max(child.things(litter), {}, [](auto& piece) { return piece->worldBox().x; }); };
        if (half == 0) child.look("the belt").drag(front(), "sweeper_2_e2.json").wait(0.3f);
        for (int i = 0; i < 6; i++) child.drag(front(), "sweeper_2_d2.json").wait(i == 5 ? 0.5f : 3.2f);
        takeABreak(child.wait(1.5f)).until([&] { return child.sees("sweeper_2_a.json"); });   // while the truck churns
        takeABreak(child).wait(1.3f).look("a robot");                                         // while the robot greets
    }
    child.wait(3.5f).look("its card").wait(1.8f);
    auto robots = child.things("robot_*.png");
    ASSERT_EQ(robots.size(), 2u);
    EXPECT_NE(static_cast<Sprite*>(robots[0].get())->picture(), static_cast<Sprite*>(robots[1].get())->picture());
}, {.plays = 1}};
}

TEST(Sweeper, ComesAlongThoughLitterLiesBehindIt) {
    auto child = play({Theme::Bexa, 0, 6});
    auto piece = child.wait(3).tap(512, 300).wait(2).things(litter).front();
    Point at = piece->position;
    child.trace({{W / 2, H / 2}, at - Point(0, 40)}).trace({at, {512, 200}}).wait(0.5f);
    EXPECT_FALSE(piece->parent());
    // The finger ends at y 200, and the sweeper stands 50 above it.
    EXPECT_EQ(child.thing(sweeper)->position, Point(512, 250));
}
