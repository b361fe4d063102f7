#include "Bexa/repair/dravo/GameRepairDravo.h"
#include "repair.h"
#include "tyres.h"

namespace {
void tipRocks(Child& child) {
    for (int delivery : {0, 1}) {
        child.wait(3);
        if (delivery == 0) child.look("the conveyor").drag("4_c_1.png", {450, 180}).wait(0.2f);   // it slides back
        auto rocks = child.things("4_c_*.png");
        std::erase_if(rocks, [](auto& rock) { return rock->worldBox().middle().x > 450; });       // in the tipper
        EXPECT_EQ(rocks.size(), 3u);
        for (auto& rock : rocks) child.drag(rock, "4_b_2.png").wait(0.3f);
        child.wait(1);
    }
    child.look("loaded").hold("4_c_*.png", 2.2f).hold({200, 300}, 1);   // a finger that comes 0.7 s too early waits on the load
    EXPECT_NEAR(child.thing("4_b_1.png")->rotation, -15, 1);    // it rises only while it is held
    child.hold("4_c_*.png", 1.7f).look("tipped");
}

const Walk walk{"dravo", {Theme::Bexa, 4, 3}, [](Child& child) {
    Mechanic mechanic{child};
    mechanic.tighten("2_a_2.png");
    changeTyres(mechanic.next(), "3_e_2.png", "3_c_1.png", "3_d_1.png");
    mechanic.paint();
    mechanic.fit();
    tipRocks(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
