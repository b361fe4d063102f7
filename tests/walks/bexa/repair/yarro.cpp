#include "Bexa/repair/yarro/GameRepairYarro.h"
#include "repair.h"

namespace {
void fillTank(Child& child) {
    Ref<Node> oil = child.first<Clip>()->children().front();
    float empty = oil->position.y;
    Point hose = Aim("4_b.json").at();
    child.look("an empty tank").tap(hose).wait(2);
    EXPECT_EQ(oil->position.y, empty);                          // a tap is over before the hose has opened
    child.down(hose).wait(3).look("oil flows").up(hose);
    float reached = oil->position.y;
    EXPECT_NEAR(reached - empty, 2.5f * 30, 2);
    child.wait(2);
    EXPECT_EQ(oil->position.y, reached);
    child.hold(hose, [&] { return child.sees("4_c_4.png"); }).wait(0.6f).look("full");
}

const Walk walk{"yarro", {Theme::Bexa, 4, 2}, [](Child& child) {
    Mechanic mechanic{child};
    mechanic.tighten("2_a_2.png");
    mechanic.spray("3_a_*.png");
    mechanic.paint();
    mechanic.fit();
    fillTank(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
