#include "Mirel/habit/GameWashHands.h"
#include "wash.h"

namespace {
using wash::keepAt;

const Walk walk{"washhands", {Theme::Mirel, 1, 6}, [](Child& child) {
    child.wait(2).look("germs");
    child.hold({330, 160}, 4).wait(1);
    EXPECT_EQ(child.game()->cardCount, 0) << "one wet hand isn't enough";
    keepAt(child, {{600, 160}, {640, 200}}, "1.png", "water", 60);
    keepAt(child, wash::allOver({340, 140, 340, 140}, 34), "2.png", "soap", 70);
    child.circle(Aim(760, 180), 60, 8).wait(1);
    EXPECT_EQ(child.game()->cardCount, 2) << "hands that are far apart don't rub";
    keepAt(child, {{560, 140}, {560, 220}}, "3.png", "rubbing", 200);
    keepAt(child, {{360, 180}, {660, 180}}, "4.png", "rinsing", 50, 5);
    keepAt(child, {{400, 200}, {620, 200}}, "5.png", "the towel", 60);
    child.look("clean");
}};
}
