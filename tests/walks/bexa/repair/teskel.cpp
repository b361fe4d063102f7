#include "Bexa/repair/teskel/GameRepairTeskel.h"
#include "repair.h"

namespace {
void pushLoads(Child& child) {
    auto push = [&](const char* load, const char* look) {
        float home = child.thing("test_a.json")->position.x;
        child.hold("test_a.json", 2.7f);                        // from before he may
        float x = child.thing("test_a.json")->position.x;
        EXPECT_GT(x, home);
        child.wait(1).look(look);
        EXPECT_EQ(child.thing("test_a.json")->position.x, x);   // he goes only while he is held
        child.hold(load, [&] { return !child.sees(load); });    // or what is before him
    };
    child.wait(1.1f).look("crates");
    Point zone = sight::below("test_b_7.png");
    child.drag("sticker_2.png", {800, 200}).wait(0.2f);         // it goes back to the tray
    for (auto crate : {"sticker_2.png", "sticker_3.png", "sticker_4.png", "sticker_5.png"}) child.drag(crate, zone).wait(0.3f);
    push("test_b_2.png", "he pushes them");
    child.wait(4.2f).drag("sticker_6.png", sight::below("test_b_7.png"));
    push("test_b_6.png", "the giant tyre");
}

const Walk walk{"teskel", {Theme::Bexa, 4, 8}, [](Child& child) {
    Mechanic mechanic{child};
    mechanic.drill("2_b_1.png", "2_c_1.png");
    mechanic.spray("2_a_*.png");
    mechanic.tighten("3_2_a_2.png");
    mechanic.paint();
    mechanic.fit();
    pushLoads(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
