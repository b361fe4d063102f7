/*
 * Sends a car through a workshop, from the scanner to the wash, and expects five cards at the end.
 * reach waits for a room's background and then 1.2 seconds more before anything is touched. One
 * room can be either of two: mendEngine handles the soot and the nuts, the other branch the oil
 * can.
 */
#include "Bexa/job/GameTuneUp.h"
#include "pausing.h"

namespace {
constexpr auto sponge = "repair_6_c_[67].png", foam = "repair_6_c_[345].png", spanner = "repair_3_d_6.png";

void mendEngine(Child& child) {
    child.look("a sooty engine");
    for (auto& soot : child.things("repair_3_a_*.png")) child.rub(soot);
    child.wait(2.2f);
    // Kept as a point, so that the second tap hits the same place although the nut there has been
    // dealt with.
    Point first = Aim(child.things("2_4_2.png").front()).at();
    child.tap(first).wait(2.2f);
    // Counted after the first nut is done: the second tap must leave this number alone, and the
    // spanner must lower it by one.
    size_t loose = child.things("2_4_2.png").size();
    child.tap(first).wait(0.5f);
    EXPECT_EQ(child.things("2_4_2.png").size(), loose) << "it is tight already";
    child.until([&] { return child.sees(spanner); }).trace({Aim(spanner).at(), Aim("2_4_2.png").at()}).wait(2.2f);
    EXPECT_EQ(child.things("2_4_2.png").size(), loose - 1) << "the spanner can be dragged to a nut";
    for (int i = 0; child.sees("2_4_2.png"); i++) {
        child.tap("2_4_2.png").wait(0.8f);
        if (i == 3) child.look("bolts");
        child.wait(1.4f);
    }
}

const Walk walk{"tuneup", {Theme::Bexa, 0, 9}, [](Child& child) {
    auto reach = [&](const char* back) { child.until([&] { return child.sees(back); }).wait(1.2f); };
    takeABreak(child.wait(4.3f).look("towed in"));
    Point desk = Aim(child.wait(5).hold("1_g.json", 2).wait(1).thing("1_g.json")).at();
    child.down(desk).wait(3.5f).look("scanned").up(desk);

    reach("repair_2_back*.png");
    child.trace({{200, 300}, {500, 420}, {300, 220}, {700, 330}}).look("the windscreen").finish();
    // Waits for either background, since waiting for just one would stall whenever the other room
    // comes.
    child.until([&] { return child.sees("repair_3_back.png") || child.sees("repair_5_back.png"); }).wait(1.2f);
    if (child.sees("repair_3_back.png")) mendEngine(child);
    else {
        // Aimed again after the first hold, so that the long press lands where the can is by then.
        Point can = Aim(child.hold("5_a.json", 3).wait(1.5f).thing("5_a.json")).at();
        child.down(can).wait(3).look("oil").wait(5).up(can);
    }

    reach("repair_4_back.png");
    child.look("new parts").finish().wait(2.4f).look("fitted");
    reach("repair_6_back.png");
    child.look("grimy").rub("6_[ab].json", [&] { return !child.sees(sponge); }).wait(4.5f);
    Point head = child.thing("repair_6_d_2.png")->position, at = Aim(foam).at();
    child.down(head - Point(0, 20)).move(at).wait(0.5f);
    EXPECT_TRUE(child.sees("repair_6_d_3.png")) << "water comes though the finger took the shower by its head";
    // Foam is looked for twice in each turn: the hold may wash off the last of it, and then the
    // wait ends at once. The limit of 120 ends the rinsing in any case.
    child.up(at).hold(foam, 2).look("rinsing").until([&] {
        if (child.sees(foam)) child.hold(foam, 1);
        return !child.sees(foam);
    }, 120);
    child.wait(1.5f).look("shining").wait(4.5f);
    EXPECT_EQ(child.game()->cardCount, 5);
}};
}
