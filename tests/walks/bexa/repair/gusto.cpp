#include "Bexa/repair/gusto/GameRepairGusto.h"
#include "repair.h"

namespace {
void putOutFires(Child& child) {
    auto fires = [&] {
        auto all = child.things("5_b.json");
        for (auto& other : child.things("5_c.json")) all.push_back(other);
        return all;
    };
    child.look("five fires").down({325, 300}).wait(0.5f);       // behind the nozzle
    EXPECT_FALSE(child.sees("*water.png"));
    Point flames = Aim(fires().front()).at();
    child.up({325, 300}).down(flames).wait(1).look("water").up(flames);
    EXPECT_EQ(fires().size(), 5u);                              // a fire takes more than a moment
    while (!fires().empty()) {
        auto fire = fires().front();
        child.hold(fire, [&] { return !fire->parent(); }).wait(1);
    }
    child.look("all are out");
}

const Walk walk{"gusto", {Theme::Bexa, 4, 0}, [](Child& child) {
    Mechanic mechanic{child};
    mechanic.drill("2_b_1.png", "2_c_1.png");
    mechanic.tighten("3_a_2.png");
    mechanic.spray("4_a_*.png");
    mechanic.paint();
    mechanic.fit();
    putOutFires(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
