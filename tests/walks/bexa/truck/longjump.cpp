#include "MonsterTruck/MonsterTruck_4.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const GameId id{Theme::Bexa, 5, 3};
constexpr auto robot = "4_2_b.json";

template <class Stage> void awaitStage(Child& child) { child.until([&] { return child.first<Stage>(); }).wait(4.4f); }

void prepare(Child& child) {
    child.wait(1.2f).look("worn tyres").tap("1_a_1.png").wait(0.6f).look("one falls").tap("1_a_2.png");
    awaitStage<NewTyresStage>(child);
    Point tyres = sight::partOf("2_?.json", "rings") + Point(110 * child.round, 0);   // between both places, or on one of them
    child.look("four kinds").drag(fmt::format("2_f_{}.png", 3 - child.round), tyres).wait(1).look("new tyres").wait(3.7f).look("a card");

    awaitStage<DecoratingStage>(child);
    child.look("stickers").drag("3_f_1.png", {512, 600}).wait(0.2f);   // too high: it comes back
    for (auto left = child.things("3_f_*.png"); !left.empty(); left = child.things("3_f_*.png")) {
        if (left.size() == 1) child.look("decorated");
        child.drag(left[0], Aim("3_[ab].json").at()).wait(0.2f);   // anywhere on the truck
    }

    awaitStage<FuelStage>(child);
    child.look("to the pump").hold("4_1_*.json", 2).wait(1).look("half way");
    EXPECT_NEAR(child.first<ProgressBar>()->percent, 67, 2);
    child.hold("4_1_*.json", 1.1f).wait(1).look("full of fuel");

    awaitStage<OilStage>(child);
    child.look("the robot").hold("4_2_[cd].json", 1).hold(robot, 0.2f).wait(1);
    EXPECT_EQ(child.first<ProgressBar>()->percent, 0);
    child.hold(robot, 2).wait(1);
    Point hand = Aim(robot).at();
    child.down(hand).wait(2).look("oil").wait(2.6f).up(hand);
    child.until([&] { return child.first<JumpGameLayer>(); });
}

bool isSlow() { return engine().timeScale < 1; }

// The first time with all its might, the second without a tap.
const Walk walk{"longjump", id, [](Child& child) {
    prepare(child);
    child.wait(4).look("at the start").wait(1);
    auto jump = child.first<JumpGameLayer>();
    auto jumps = [&] { return isSlow() || jump->score() > 0; };   // who rests after each tap may miss the ramp
    for (int taps = 0; child.round == 0 && taps < 200 && !jumps(); taps++) {
        if (taps == 22) child.look("the run-up");
        child.tap(800, 300).steps(6);
    }
    child.until(jumps).steps(8).look("the ramp").wait(1.6f).look("in the air");
    child.until([&] { return jump->score() > 0; }).wait(6.6f).look("how far");
    if (child.round == 0) EXPECT_GT(jump->score(), 800);
    else EXPECT_NEAR(jump->score(), 177, 3);          // 1294 points of ground at the least speed of a flight
    fixRandomSeed(2);                                 // the next play deals the other truck
}};
}

TEST(LongJump, ANewTyreMayBeLetGoOnTheTruckItself) {
    Child child(id);
    child.begin();
    child.wait(1.2f).tap("1_a_1.png").wait(0.6f).tap("1_a_2.png");
    awaitStage<NewTyresStage>(child);
    child.drag("2_f_2.png", sight::partOf("2_?.json", "body"));
    awaitStage<DecoratingStage>(child);
}

TEST(LongJump, LeftInSlowMotionIsFreedAndLeavesNothingSlow) {
    Child child(id);
    child.begin();
    prepare(child);
    Weak<Node> jump = child.until(isSlow).first<JumpGameLayer>();
    child.game()->menuStopCallback();
    EXPECT_FALSE(isSlow());
    child.game()->menuResumeCallback();
    child.game()->exitGame();
    child.until([&] { return !jump; }, 10);
    EXPECT_FALSE(isSlow());
}
