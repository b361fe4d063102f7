#include "MonsterTruck/MonsterTruck_5.h"
#include "MonsterTruck/MonsterTruck_6.h"
#include "MonsterTruck/MonsterTruck_7.h"
#include "MonsterTruck/MonsterTruck_8.h"
#include "Walk.h"
#include "driver/Sight.h"
#include "run/RunGameLayer3.h"

namespace {
Child& untilSeen(Child& child, const std::string& name) {
    child.until([&] { return child.sees(name); }, 15);
    return child;
}

Child& untilStage(Child& child, int index) {
    child.until([&] { return child.game<RepairRunGame>()->_stage == index; }, 15).wait(3.1f);
    EXPECT_EQ(child.game()->cardCount, index);
    return child;
}

void scan(Child& child) {
    auto truck = child.wait(1.1f).look("at the door").thing("*1_a.json");
    float start = truck->position.x;
    child.hold(truck, 1).wait(1);
    EXPECT_NEAR(truck->position.x, start - 150, 8);             // only while the finger holds
    child.hold(truck, 2.6f);
    untilSeen(child, "1_f_1.png").wait(0.6f).hold(truck, 4);    // only the button counts
    child.hold("1_f_1.png", 2.4f).wait(2).look("half scanned").hold("1_f_1.png", 1.5f).wait(1).look("what is broken");
}

void mendBody(Child& child, const std::string& worn) {
    untilStage(child, 1).look("worn parts");
    auto left = [&] {
        auto parts = child.things(worn);
        std::erase_if(parts, [](auto& part) { return part->opacity < 255; });
        return parts;
    };
    for (auto parts = left(); !parts.empty(); parts = left())   // one that is coming off doesn't count again
        child.tap(parts.size() == 3 ? Aim("*all_arrow.png") : Aim(parts[0])).wait(0.2f);
    child.wait(5).look("new parts").finish();
    untilSeen(child, "2_h_1.png").wait(0.2f);
    while (auto left = child.things("2_h_1.png").size()) {
        child.tap(Aim("2_h_1.png").at()).wait(0.7f);            // a stray touch may drill it, too
        if (left == 4) child.look("the drill");
        if (child.sees("2_h_1.png")) child.tap(Aim("2_h_1.png").at()).wait(1.4f);   // the drill is busy
        EXPECT_EQ(child.things("2_h_1.png").size(), left - 1);
    }
}

void takeWheelsOff(Child& child, size_t count) {
    untilSeen(child, "2-2_d.png").wait(1.1f).look("the wrench");
    auto tyres = child.things("2-2_b*.png");
    ASSERT_EQ(tyres.size(), count);
    for (auto& tyre : tyres) {
        auto swing = [&](int way) {
            std::vector<Point> round;
            for (int angle = 0; angle <= (way > 0 ? 380 : 80); angle += 10)
                round.push_back(tyre->position + Point(std::cos(radians(angle)), way * std::sin(radians(angle))) * 160);
            child.trace(round);
        };
        swing(-1);
        EXPECT_EQ(child.thing("2-2_d.png")->rotation, 0);       // clockwise does nothing
        child.wait(0.6f).tap("2-2_e.png");                      // but towards the arrow, which has come back, it turns
        EXPECT_LT(child.thing("2-2_d.png")->rotation.x, 0);
        swing(1);
        child.wait(1.1f);
    }
    untilSeen(child, "2-2_f.png").wait(0.6f).look("loose wheels").circle(tyres[0], 70, 1.2f);
    EXPECT_EQ(child.things("2-2_f.png").size(), count);
    for (auto& tyre : tyres) child.circle(tyre, 70, -1.1f);
    EXPECT_FALSE(child.sees("2-2_f.png"));
    child.wait(1.2f).look("new wheels");
}

void mendEngine(Child& child, const std::string& junk) {
    untilStage(child, 2).look("junk");
    while (child.sees(junk)) {
        Ref<Node> part = child.thing(junk);
        child.drag(child.things(junk).size() == 1 ? Aim("3*_g_?.png") : Aim(part), {900, 300}).wait(0.8f);   // or by its arrow
        EXPECT_LT(part->position.y, 0);                         // it, and none beside it, is out
    }
    child.wait(4.5f).look("engine parts").finish().wait(1.5f).look("it runs").wait(3.6f);
}

void decorateAndRun(Child& child) {
    untilStage(child, 3).look("stickers").finish().wait(0.6f).look("decorated");
    Ref<RunGameLayer3> run = untilStage(child, 4).wait(3).first<RunGameLayer3>();
    child.tap(512, 300).wait(0.3f).look("a jump");
    if (child.round == 0) child.wait(9).look("on the way");
    child.until([&] {
        if (child.round > 0) child.tap(512, 300);
        return child.wait(0.2f).sees("*6_c.json");
    }, 90).wait(1.4f).look("at the goal");
    EXPECT_GT(run->starCount, 20);
    child.until([&] { return child.game()->cardCount == 5; }, 5);
}

void pump(Child& child) {
    Ref<Node> oil = child.look("spilt oil").thing("4_c_1.png");
    float full = oil->position.y;
    for (int stroke = 1; full - oil->position.y < oil->size.height - 1; stroke++) {
        child.tap("4_b.json").wait(0.6f).tap("4_b.json");       // he is still drinking
        if (stroke == 3) child.look("pumping");
        child.wait(0.8f);
        EXPECT_NEAR(oil->position.y, full - stroke * oil->size.height / 5, 1);
    }
}

void takePloughOff(Child& child) {
    // The screws still hold it; one that lies near the finger comes off.
    untilSeen(child, "2-2_c_1.png").wait(0.2f).look("a bent plough").tap("2-2_b.png").wait(2.1f);
    while (child.sees("2-2_c_1.png")) {
        Ref<Node> screw = child.thing("2-2_c_1.png");
        child.tap(screw).wait(2.1f);
        EXPECT_FALSE(screw->parent());                          // not the one beside it
    }
    child.look("it is loose").drag("2-2_e.png", {300, 260});
}

void pushAlongRail(Child& child) {
    auto truck = child.wait(1.1f).look("blocks of ice").thing("*4_b.json");
    Point onRail = sight::below("4_h.png");
    child.drag("4_f_1.png", {800, 400}).wait(0.2f);
    EXPECT_EQ(child.things("4_f_*.png").size(), 4u);
    while (child.sees("4_f_*.png")) child.drag("4_f_*.png", onRail).wait(0.2f);
    child.wait(1.5f).hold(truck, 1).wait(1).look("pushing");
    EXPECT_NEAR(truck->position.x, 168 + 413 / 3.0f, 8);
    child.hold("4_c_1.png", 2.3f);                              // by a block, too
    untilSeen(child, "4_g.png").wait(1.1f).drag("4_g.png", onRail).wait(1.7f).hold(truck, 1.5f).look("the snowball");
    child.hold(truck, 3.7f);
}

void pour(Child& child) {
    child.look("an empty pit").tap("4_b.json").wait(1.5f);
    EXPECT_FALSE(child.sees("4_c_*.png"));                      // a tap is over before anything flows
    Point mixer = Aim("4_b.json").at();
    child.down(mixer).wait(2.6f).look("pouring").up(mixer).wait(3);
    EXPECT_FALSE(child.sees("4_c_1.png"));
    child.hold("4_b.json", [&] { return child.sees("4_c_1.png"); }).wait(0.7f).look("full");
}

Ref<Node> leftmost(Child& child, const std::string& name) {
    return std::ranges::min(child.things(name), {}, [](auto& thing) { return thing->worldBox().x; });
}

void loadTipper(Child& child) {
    child.wait(3.6f).look("the harvest").drag("4_c_*.png", {400, 300}).wait(0.3f);   // not far enough
    for (int batch : {0, 1}) {
        while (leftmost(child, "4_c_*.png")->worldBox().x < 400) child.drag(leftmost(child, "4_c_*.png"), "4_b_1.png").wait(0.2f);
        child.wait(batch == 0 ? 3.4f : 2);
    }
    Point hand = Aim("4_f_1.png").box().middle();
    auto tipper = child.look("loaded").hold("4_c_*.png", 1.5f).hold(hand, 1).thing("4_b_1.png");
    EXPECT_NEAR(tipper->rotation, -7.5f, 0.3f);                 // by its load, and not where the hand has been
    child.hold("4_c_*.png", 1.7f).look("tipped");
}

Walk::Play withWheels(size_t count, void (*ownJob)(Child&)) {
    return [=](Child& child) {
        scan(child);
        mendBody(child, "2_b_*.png");
        takeWheelsOff(child, count);
        mendEngine(child, "3-1_a_*.png");
        ownJob(child);
        decorateAndRun(child);
    };
}

const Walk walks[] = {
    {"tanker", {Theme::Bexa, 5, 4}, withWheels(2, pump)},
    {"plough", {Theme::Bexa, 5, 5}, [](Child& child) {
        scan(child);
        mendBody(child, "2-1_b_*.png");
        takePloughOff(child);
        mendEngine(child, "3_a_*.png");
        pushAlongRail(child);
        decorateAndRun(child);
    }},
    {"mixer", {Theme::Bexa, 5, 6}, withWheels(3, pour)},
    {"tipper", {Theme::Bexa, 5, 7}, withWheels(3, loadTipper)},
};
}
