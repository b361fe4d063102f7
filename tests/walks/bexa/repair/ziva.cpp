#include "Bexa/repair/ziva/GameRepairZiva.h"
#include "repair.h"

namespace {
void sortThings(Child& child) {
    constexpr Rect shelf{0, 180, W, H - 180};
    child.look("a mess");
    std::map<std::string, Point> bins;                          // each has a picture of what belongs into it
    for (auto kind : {"1_a_1.png", "1_a_2.png", "1_a_3.png"})
        for (auto& one : child.things(kind)) {
            Point rest = one->position, hand = Aim(one).at();
            child.down(hand);
            bool isInHand = one->position.distance(hand) < 1;       // and not its neighbour; there it stands upright
            if (isInHand) bins[kind] = sight::twinOf(one, shelf, true);
            child.up(hand).wait(0.3f);
            EXPECT_LT(one->position.distance(rest), 1);
            if (isInHand) break;
        }
    Ref<Node> stray = child.thing("1_a_2.png");
    Point rest = stray->position;
    child.drag(rest, bins["1_a_3.png"]).wait(0.2f);
    EXPECT_NEAR(stray->position.distance(rest), 0, 0.1f);       // not its bin
    for (bool isTidy = false; !std::exchange(isTidy, true);)      // sometimes a neighbour comes along instead, and has to go first
        for (auto& [kind, bin] : bins)
            for (auto& thing : child.things(kind))
                if (thing->position.y < 180) {
                    child.drag(thing, bin).wait(0.15f);           // until it has flown back, if it has missed
                    isTidy = false;
                }
    child.wait(0.5f).look("sorted");
}

void telephone(Child& child) {
    constexpr Point callKey{308, 108}, clearKey{470, 108};
    auto shown = [&] { return dynamic_cast<Label*>(child.thing("targetNumber"))->text(); };
    auto dial = [&](const std::string& number) {
        for (char sign : number)
            if (sign != '-') child.tap(fmt::format("2_a_{}.png", std::string_view("123456789*0#").find(sign) + 1));
    };
    auto first = shown();
    child.wait(0.6f).look("the telephone");
    dial("12*#567890");
    EXPECT_TRUE(child.shows("12*#-5678") && !child.shows("12*#-56789"));
    child.tap(callKey).wait(0.2f).look("a wrong number").wait(1.5f);
    EXPECT_NE(shown(), first);
    dial("77");
    child.tap(clearKey);
    dial(shown());
    child.tap(callKey).wait(3.5f).look("it rings");
}

void carryPatients(Child& child) {
    const char* waiting = "7_[ceg].json";
    Ref<Node> cart = child.wait(0.6f).look("a patient").thing("7_b_1.png");
    child.drag(waiting, {300, 50}).wait(0.2f);                  // too far: back to the waiting place
    EXPECT_TRUE(cart->children().empty());
    for (int i = 0; i < 3; i++) {
        child.drag(waiting, i == 1 ? "7_a.json" : "7_b_1.png").wait(0.8f);   // to the ambulance, or its bed
        if (i == 0) child.look("on the cart");
        child.hold(cart, 1).wait(1);
        EXPECT_NEAR(cart->position.x, 648, 4);                  // half way, where the finger left it
        if (i == 1) child.look("up the ramp");
        child.hold(cart, 1.1f).wait(i < 2 ? 6.1f : 2.4f);
    }
    child.look("all are in");
}

const Walk walk{"ziva", {Theme::Bexa, 4, 5}, [](Child& child) {
    Mechanic mechanic{child};
    sortThings(mechanic.next());
    telephone(mechanic.next());
    mechanic.spray("3_a_*.png");
    mechanic.fit();
    mechanic.paint();
    mechanic.fit();
    carryPatients(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
