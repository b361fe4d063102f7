#include "Bexa/repair/bodo/GameRepairBodo.h"
#include "driver/Sight.h"
#include "repair.h"

namespace {
void loadCars(Child& child) {
    constexpr Point beside{960, 450};
    auto comes = [&](const std::string& name) {
        child.until([&] { return child.sees(name) && std::abs(child.thing(name)->position.x - 700) < 100; });
        return Ref<Node>(child.thing(name));
    };
    auto roofOf = [](Node* car) { return car->position + Point(0, 15); };   // the big ones hide no more than its wheels

    comes("5_k.json");
    child.look("traffic").ready();
    auto car = comes("5_k.json");
    child.down(roofOf(car)).move(beside).wait(0.3f).look("lifted").up(beside).wait(0.5f);
    EXPECT_FLOAT_EQ(car->position.y, H - 420);                  // back in its lane, and on its way
    EXPECT_LT(car->position.x, beside.x);
    Rect passing = comes("5_k.json")->worldBox();
    child.tap(Point(passing.middle().x, passing.top() - 14)).wait(0.1f);
    EXPECT_TRUE(car->parent()) << "Its hat passes under his wheel";
    for (int tries = 0; tries < 5 && !child.sees("5_j_1.png"); tries++) child.tap(comes("5_g.json")).wait(0.1f);   // a small one may pass it
    child.look("too big");
    EXPECT_TRUE(child.sees("5_j_1.png"));

    auto isAboard = [&](const char* car) { return child.sees(car); };
    const char* asleep[] = {"5_a.json", "5_b.json", "5_c.json", "5_d.json", "5_d_a.json", "5_d_b.json"};
    for (int tries = 0; !std::ranges::all_of(asleep, isAboard); tries++) {
        ASSERT_LT(tries, 30);                                   // one may slip away behind a big one
        child.ready();
        child.until([&] {
            for (char letter : std::string("klmnop"))
                for (auto& one : child.things(fmt::format("5_{}.json", letter)))
                    if (std::abs(one->position.x - 550) < 250) return bool(car = one);
            return false;
        });
        if (tries == 0) child.drag(car, {820, 400}).wait(0.7f);   // to his face
        else child.drag(car, "5_f.json").wait(0.7f);
        if (!car->parent()) { EXPECT_TRUE(sight::ofColour(car, {child.thing("5_[a-d]*.json")})) << "another one sleeps there"; }
    }
    child.look("all aboard");
}

const Walk walk{"bodo", {Theme::Bexa, 4, 9}, [](Child& child) {
    Mechanic mechanic{child};
    mechanic.tighten("1_a_2.png");
    mechanic.spray("2_a_*.png");
    mechanic.paint();
    mechanic.fit();
    loadCars(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
