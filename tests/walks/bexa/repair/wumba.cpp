#include "Bexa/repair/wumba/GameRepairWumba.h"
#include "repair.h"

namespace {
void loadBoxes(Child& child) {
    constexpr Point trailer{600, 250}, planks{600, 85};
    child.look("boxes").drag({889, 117}, trailer).drag({883, 356}, {200, 400}).wait(0.2f);   // not the lowest one, and not elsewhere
    for (auto& box : child.things("5_box_*.png")) EXPECT_GT(box->position.x, 800);
    child.drag({883, 356}, planks).wait(0.6f);
    for (Point box : {Point(864, 236), Point(889, 117)}) child.drag(box, trailer).wait(0.6f);
    child.look("loaded");
}

void tow(Child& child) {
    Ref<Node> wumba = child.look("to the barn").thing("5b_a.json");
    child.hold({300, 200}, 1).hold(wumba, 2.5f).wait(1).look("half way");
    EXPECT_NEAR(wumba->position.x, (827 + 200) / 2, 10);        // he goes only while he is held
    child.hold(wumba, 2.7f).look("there");
}

const Walk walk{"wumba", {Theme::Bexa, 4, 6}, [](Child& child) {
    Mechanic mechanic{child};
    mechanic.tighten("2_a_2.png");
    mechanic.spray("4_2_a_*.png");
    mechanic.paint();
    mechanic.fit();
    loadBoxes(mechanic.next());
    tow(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
