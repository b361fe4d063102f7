/*
 * Plays a building job through in order: digging, loading, lifting, pumping, burying, then a plan
 * and the walls. Later stages begin once their pictures are in sight, so the calls can't be
 * reordered. In between come moves that must change nothing.
 */
#include "Bexa/job/GameHeavyEquipment.h"
#include "pausing.h"

namespace {
const Walk walk{"site", {Theme::Bexa, 0, 3}, [](Child& child) {
    auto look = [&](const char* name) { if (child.round == 0) child.look(name); };
    child.wait(2);
    auto pile = child.thing("heavy_1_a_1.png");
    float top = pile->position.y;
    child.tap("heavy_1_c.json").wait(2);
    EXPECT_EQ(pile->position.y, top) << "far from digger and pit, nothing is dug";
    for (int i = 0; i < 5; i++) {
        child.tap(i % 2 ? "heavy_1_a_1.png" : "heavy_1_b.json").wait(0.6f);
        if (i == 1) takeABreak(child);
        if (i == 2) look("digging");
        child.wait(1.3f);
    }

    child.wait(5).drag("heavy_2_d_1.png", "heavy_2_c_1.png").wait(0.3f);
    // Dropped on heavy_2_c_1.png, the part must lie at this place 0.3 seconds later.
    EXPECT_EQ(child.thing("heavy_2_d_1.png")->position, Point(150, 60));
    for (int part : {3, 1, 5, 2, 4}) {
        child.drag(fmt::format("heavy_2_d_{}.png", part), "heavy_2_a.json").wait(1);
        if (part == 5) look("loading");
    }
    child.wait(7.5f);
    look("the lift");

    constexpr auto tanker = "heavy_3_c.json";
    // The point is taken after the first hold, so the second press lands where the tanker stands
    // by then.
    Point on = Aim(child.wait(5).hold(tanker, 3).wait(1).thing(tanker)).at();
    child.down(on).wait(2);
    look("pumping");
    child.wait(5).up(on).until([&] { return child.sees("heavy_4_b_1.png"); }).wait(5).drag({300, 260}, {560, 380});
    look("under the sand");
    child.finish().until([&] { return child.sees("heavy_5_c.json"); }).wait(4);
    look("the bricks arrive");

    child.wait(8.5f).look("the plan").finish();
    takeABreak(child).until([&] { return child.sees("heavy_*_g_1.png"); }).look("bare walls");
    // The wildcard above fits the walls of either house, so the back has to tell them apart: 6 in
    // round 0, 7 after that.
    EXPECT_TRUE(child.sees(child.round == 0 ? "heavy_6_back.png" : "heavy_7_back.png"));
    child.finish().look("painted");
}};
}
