#include "Mirel/habit/GameShower.h"
#include "wash.h"

namespace {
using wash::keepAt;
constexpr Point dress{600, 130}, hanger{206, 369};

const Walk walk{"shower", {Theme::Mirel, 1, 8}, [](Child& child) {
    child.wait(2).look("muddy");
    child.drag({600, 320}, hanger).wait(0.3f).drag(dress, hanger + Point(21, 0)).wait(1.5f);
    EXPECT_EQ(child.game()->cardCount, 0) << "the dress is taken at the tummy, and must reach the hanger";
    keepAt(child, {dress, hanger}, "1.png", "off with the dress", 16);
    keepAt(child, {{560, 420}, {640, 380}}, "2.png", "water", 120);
    keepAt(child, {{560, 160}, {630, 150}, {570, 110}, {630, 90}, {520, 220}, {680, 215}, {680, 365}, {510, 365}}, "3.png", "the sponge", 50, 8);
    child.look("all lathered");
    keepAt(child, {{480, 500}, {720, 260}}, "4.png", "rinsing", 60, 5);
    keepAt(child, {{560, 300}, {620, 140}}, "5.png", "the towel", 60);
    child.look("fresh");
}};
}
