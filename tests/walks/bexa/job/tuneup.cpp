#include "Bexa/job/GameTuneUp.h"
#include "pausing.h"

namespace {
void mendEngine(Child& child) {
    child.look("a sooty engine");
    while (child.sees("repair_3_a_*.png")) {
        Point at = child.thing("repair_3_a_*.png")->position;
        child.down(at);
        for (int i = 0; i < 31; i++) child.move(at + Point(i % 2 ? 20 : -20, 0));
        child.up(at);
    }
    child.wait(2.2f);
    for (int i = 0; i < 7; i++) {
        child.tap(Aim(child.things("2_4_2.png")[0], {53, 55})).wait(0.8f);
        if (i == 4) child.look("bolts");
        child.wait(1.4f);
    }
}

const Walk walk{"tuneup", {Theme::Bexa, 0, 9}, [](Child& child) {
    auto reach = [&](const char* back) { child.until([&] { return child.sees(back); }).wait(1.2f); };
    takeABreak(child.wait(4.3f).look("towed in"));
    child.wait(5).hold({340, 150}, 2).wait(1).down({340, 150}).wait(3.5f).look("scanned").up({340, 150});

    reach("repair_2_back*.png");
    child.trace({{200, 300}, {500, 420}, {300, 220}, {700, 330}}).look("the windscreen").finish();
    child.until([&] { return child.sees("repair_3_back.png") || child.sees("repair_5_back.png"); }).wait(1.2f);
    if (child.sees("repair_3_back.png")) mendEngine(child);
    else child.hold({600, 200}, 3).wait(1.5f).down({600, 200}).wait(3).look("oil").wait(5).up({600, 200});

    reach("repair_4_back.png");
    child.look("new parts").finish().wait(2.4f).look("fitted");
    reach("repair_6_back.png");
    child.look("grimy").rub(Rect(400, 100, 380, 360), {}, 40).wait(4.5f).down({500, 300}).wait(2.5f).look("rinsing");
    for (int i = 0; i < 6000 && child.sees("repair_6_c_*.png") && !child.sees("repair_6_e_*.png"); i++) {
        float angle = radians(43 + 31 * std::sin(i / 60.0f));
        child.move(Point(823, 508) - Point(std::cos(angle), std::sin(angle)) * 300);
    }
    child.up({500, 300}).wait(1.5f).look("shining").wait(4.5f);
    EXPECT_EQ(child.game()->cardCount, 5);
}};
}
