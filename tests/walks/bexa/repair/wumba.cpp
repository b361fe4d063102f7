#include "Bexa/repair/wumba/GameRepairWumba.h"
#include "repair.h"

namespace {
void loadBoxes(Child& child) {
    Point trailer = sight::below("5_b_1.png");
    auto boxes = child.look("boxes").things("5_box_*.png");
    std::ranges::sort(boxes, std::greater(), [](auto& box) { return box->worldBox().y; });
    child.drag(boxes[2], trailer).drag(boxes[0], {200, 400}).wait(0.2f);   // not the lowest one, and not elsewhere
    for (auto& box : boxes) EXPECT_GT(box->position.x, 800);
    for (auto& box : boxes) child.drag(box, trailer).wait(0.6f);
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
