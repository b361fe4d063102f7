#include "Bexa/repair/mava/GameRepairMava.h"
#include "repair.h"

namespace {
void wash(Child& child) {
    child.look("dirty");
    child.rub(Rect(280, 60, 200, 510)).look("half scrubbed");
    while (child.sees("smudge.png")) child.tap("smudge.png");
    EXPECT_FALSE(child.wait(3.2f).sees("2_c_*.png"));
    ASSERT_TRUE(child.sees("2_a_2.png"));                       // the smudges alone have led to the cannon
    auto foam = [&] {
        auto all = child.things("2_e_*.png");
        std::erase_if(all, [](auto& one) { return one->z > 1; });   // the water
        return all;
    };
    child.look("foam").down({500, 300}).wait(1.5f).look("the water cannon").up({500, 300});
    for (int shots = 0; shots < 200 && !foam().empty(); shots++) child.hold(Aim(foam().back()).at(), 0.6f);
}

void chaseGerms(Child& child) {
    child.look("germs");
    auto germs = child.things("3_*.json");
    ASSERT_EQ(germs.size(), 6u);
    child.tap(germs[0]).wait(1);
    EXPECT_EQ(child.things("3_*.json").size(), 6u);             // one tap isn't enough
    constexpr int pale = 100;                                   // it gives up, and goes
    for (auto& germ : germs)
        while (germ->parent() && germ->opacity > pale) child.tap(germ).wait(0.3f);
    child.wait(0.4f).look("no more germs");
}

void cleanSquare(Child& child) {
    child.look("the square").trace({{500, 400}, {900, 380}, {500, 340}, {900, 300}}).finish();
    child.until([&] { return child.things("4_e_*.png").size() == 3; }).look("litter");
    child.tap("4_e_*.png").wait(3);                             // not while he throws
    EXPECT_EQ(child.things("4_e_*.png").size(), 4u);
    for (child.ready(); child.sees("4_e_*.png"); child.ready()) child.tap("4_e_*.png").wait(0.6f);   // a stray touch has taken some, too
    child.look("into the bin");
}

const Walk walk{"mava", {Theme::Bexa, 4, 4}, [](Child& child) {
    Mechanic mechanic{child};
    wash(mechanic.next());
    chaseGerms(mechanic.next());
    mechanic.paint();
    mechanic.fit();
    cleanSquare(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
