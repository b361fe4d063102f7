#include "MonsterTruck/MonsterTruck_3.h"
#include "Walk.h"
#include "bones/Skeleton.h"
#include "driver/Sight.h"

namespace {
const GameId id{Theme::Bexa, 5, 2};

// Where the hand shows, or anywhere.
void tapFor(Driver& child, int taps) {
    for (int i = 0; i < taps && !child.sees("*intro_m.png"); i++) {
        Point at{760, 60};
        for (auto& truck : child.things("2-*.json"))
            if (auto hand = sight::partOf(static_cast<Skeleton*>(truck.get()), "hint")) at = *hand;
        child.tap(at).wait(0.3f);
    }
}

const Walk walk{"race", id, [](Child& child) {
    for (int heat : {1, 2}) {
        auto chosen = fmt::format("1-{}_{}.json", heat, char('c' + (heat + 2 * child.round + 1) % 4));
        Node* truck = child.until([&] { return child.sees(chosen); }).wait(1.5f).look("who drives").thing(chosen);
        child.tap(heat == 1 ? Aim(truck) : truck->position - Point(0, 130)).wait(0.4f).look("chosen");   // or the drum that it stands on
        child.until([&] { return child.sees("2-*_f_1.png"); }).wait(1.7f).look("at the start").wait(2.9f);
        tapFor(child, 22);
        child.look("racing");
        if (heat == 2) child.wait(12).look("left behind");
        tapFor(child, 100);
        child.wait(1.3f).look("the finish");
    }
}, {.isQuick = true}};
}

TEST(Race, TapsCountOnlyAfterTheStartAndTheTruckRollsOut) {
    Child child(id);
    child.begin();
    child.wait(1).tap(512, 60).wait(4).tap("1-1_e.json").until([&] { return child.sees("2-1_d.json"); });
    Ref<Node> bexa = child.thing("2-1_d.json");
    tapFor(child, 10);
    EXPECT_EQ(bexa->position.x, 102);
    child.wait(2).tap(512, 60).wait(3);
    EXPECT_NEAR(bexa->position.x, 102 + 20, 3);       // half a second at the lowest speed
}
