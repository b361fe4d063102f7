#include "Mirel/episode/fennic/GameFennic01_06.h"
#include "Walk.h"

namespace {
constexpr Point abovePlank{650, 380}, lawn{300, 80};
constexpr Point light[] = {{567, 120}, {682, 140}, {793, 160}}, heavy{923, 220};

float tilt(Child& child) { return child.thing("seesaw_a_2.png")->rotation.x; }

// The first play goes the long way round: too light, too heavy, and one gets off again.
void balance(Child& child) {
    child.wait(1).look("too light").drag(light[0], abovePlank).wait(0.3f).drag(light[1], abovePlank).wait(0.3f);
    if (child.round == 0) {
        child.drag(light[2], abovePlank).wait(1.5f);
        EXPECT_NEAR(tilt(child), -10, 0.01);
        child.drag(heavy, abovePlank).wait(2.5f).look("too heavy");
        EXPECT_NEAR(tilt(child), 10, 0.01);
        child.drag(Point(560, 350), lawn);
    } else {
        child.drag(heavy, abovePlank).wait(1);
    }
    child.wait(1.5f).look("level");
    EXPECT_NEAR(tilt(child), 0, 0.01);
}

void measure(Child& child) {
    constexpr Point unit{512, 64};
    auto markers = child.wait(5).things("length_*_2.png");
    ASSERT_GE(markers.size(), 3u);
    Point first = markers[0]->position;
    child.drag(unit, first).wait(0.3f).drag(unit, first).wait(0.3f);
    child.drag(unit, markers[1]->position + Point(0, 60)).wait(0.7f).look("one so far");
    EXPECT_EQ(child.things("length_*_2.png").size(), markers.size() - 1) << "neither a taken place counts, nor a miss";
    for (auto& marker : child.things("length_*_2.png")) child.drag(unit, marker).wait(0.3f);
    child.wait(2);
    if (child.round == 1) child.look("measured");
    EXPECT_EQ(child.things("length_*_1.png").size(), markers.size());
}
}

const Walk walk{"seesaw", {Theme::Mirel, 6, 5}, [](Child& child) {
    balance(child);
    child.wait(1);
    for (int toy = 0; toy < 3; toy++) measure(child);
}};

TEST(Seesaw, LeansBackWhenFriendsGetOffInMidTurn) {
    Child child({Theme::Mirel, 6, 5});
    child.begin();
    for (Point at : {light[0], light[1], light[2], heavy}) child.wait(0.3f).drag(at, abovePlank);
    child.wait(2.5f).drag(Point(790, 350), lawn, 0.1f).wait(0.1f).drag(Point(560, 350), lawn, 0.1f).wait(3);
    EXPECT_NEAR(tilt(child), -10, 0.01);
}

TEST(Seesaw, AFriendCaughtWhileBouncingHomeStaysInTheHand) {
    Child child({Theme::Mirel, 6, 5});
    child.begin();
    child.wait(1).drag(light[0], lawn).wait(0.15f).down(light[0]).move(lawn).step();
    auto held = child.things("seesaw_*.json").back();
    Point at = held->position;
    ASSERT_EQ(at.x, lawn.x);
    child.wait(1);
    EXPECT_EQ(held->position, at);
}
