#include "Bexa/job/GameTractor.h"
#include "pausing.h"

namespace {
constexpr auto stump = "tractor_1_f_2.png", pumpkin = "tractor_2_b.png";

const Walk walk{"tractor", {Theme::Bexa, 0, 4}, [](Child& child) {
    child.wait(3.5f).drag(stump, {100, 500}).wait(3);
    EXPECT_EQ(child.things(stump).size(), 6u) << "a finger that slides off cuts nothing";
    for (int i = 0; i < 6; i++) {
        child.tap(stump).wait(0.4f);
        if (i == 1) child.look("sawing");
        if (i == 2) takeABreak(child);
        child.wait(2.2f);
    }
    child.wait(6.5f).down({400, 200}).move({500, 210}).move({640, 200}).wait(0.3f).look("ploughing").up({640, 200}).finish().wait(7.5f);

    child.trace({{300, 295}, {740, 295}}).down({250, 231}).move({290, 231}).move({350, 231}).wait(1).look("sowing").up({350, 231});
    child.trace({{250, 231}, {780, 231}}).trace({{170, 147}, {830, 147}}).wait(10.5f).look("sunshine").wait(8);
    for (int i = 0; i < 3; i++) {
        child.tap("1_h.json").wait(0.5f);
        if (i == 0) child.look("shoo");
        if (i == 1) takeABreak(child);
        child.wait(3.5f);
    }

    child.wait(5.3f).look("the harvest").drag({160, 110}, {640, 200}).drag({266, 195}, {300, 450}).wait(2);
    EXPECT_TRUE(child.sees("2_c.json") && child.thing("2_c.json")->children()[0]->children().empty()) << "only the top one, only onto the truck";
    for (Point at : {Point(266, 195), {322, 165}, {202, 165}, {355, 115}, {160, 115}, {259, 115}}) child.drag(at, {640, 200}).wait(1);
    EXPECT_EQ(child.things(pumpkin).size(), 6u);
    child.look("loaded").wait(2).look("a card");
}, {.plays = 1}};
}
