#include "Mirel/episode/fennic/GameFennic01_06.h"
#include "Walk.h"

namespace {
float tilt(Child& child) { return child.thing("seesaw_a_2.png")->rotation.x; }

// Who waits on the lawn, or has climbed up: the three small ones first.
std::vector<std::string> friends(Child& child) {
    std::vector<std::string> all;
    for (auto name : {"dabu", "fennic", "sisel", "gavi", "nemt", "kukku"})
        if (auto figure = fmt::format("seesaw_{}.json", name); child.sees(figure)) all.push_back(figure);
    return all;
}

// One of the plank's four cushions, or the lawn just below the first: whoever is let go there still touches the board.
Aim cushion(Child& child, int number) {
    auto plank = child.thing("seesaw_a_2.png");
    return {plank, plank->middle() + Point(std::array{118, 181, 247, 322}[number], number ? 20 : -70)};
}
const Aim lawn{300, 80};

// The first play goes the long way round: too light, too heavy, and one gets off again.
void balance(Child& child) {
    child.wait(1).look("too light");
    auto all = friends(child);
    ASSERT_EQ(all.size(), 4u);
    for (int i : {0, 1}) child.drag(all[i], cushion(child, i)).wait(0.3f);
    if (child.round == 0) {
        child.drag(all[2], cushion(child, 2)).wait(1.5f);
        EXPECT_NEAR(tilt(child), -10, 0.01);
        child.drag(all[3], cushion(child, 3)).wait(2.5f);
        EXPECT_NEAR(tilt(child), 10, 0.01);
        child.look("too heavy").drag(all[1], lawn);
    } else {
        child.drag(all[3], cushion(child, 2)).wait(1);
    }
    child.wait(1.5f);
    EXPECT_NEAR(tilt(child), 0, 0.01);
    child.look("level");
}

void measure(Child& child) {
    auto markers = [&] { return child.things("length_*_2.png"); };
    auto unit = [&] {
        auto all = child.things("length_*_1.png");                 // the one in the bar, and those that lie in the sand
        return *std::ranges::min_element(all, {}, [](auto& one) { return one->position.y; });
    };
    child.until([&] { return !markers().empty() && child.sees("length_*_1.png") && child.sees("length_*_3.png"); }, 10).wait(2);
    size_t all = markers().size();
    EXPECT_GE(all, 3u);
    auto first = markers()[0];
    child.drag(unit(), first).wait(0.3f).drag(unit(), Aim(first->position)).wait(0.3f);
    child.drag(unit(), Aim(markers()[0]->position + Point(0, 60))).wait(0.7f);
    EXPECT_EQ(markers().size(), all - 1) << "neither a taken place counts, nor a miss";
    child.look("one so far");
    while (!markers().empty()) child.drag(unit(), markers()[0]).wait(0.3f);
    EXPECT_EQ(child.things("length_*_1.png").size(), all + 1);
    child.wait(1.5f);
    if (child.round == 1) child.look("measured");
    child.wait(3);
}
}

const Walk walk{"seesaw", {Theme::Mirel, 6, 5}, [](Child& child) {
    balance(child);
    for (int toy = 0; toy < 3; toy++) measure(child);
}};

TEST(Seesaw, LeansBackWhenFriendsGetOffInMidTurn) {
    Child child({Theme::Mirel, 6, 5});
    child.begin();
    auto all = friends(child);
    for (int i = 0; i < 4; i++) child.wait(0.3f).drag(all[i], cushion(child, i));
    child.wait(2.5f).drag(all[3], lawn, 0.1f).wait(0.1f).drag(all[0], lawn, 0.1f).wait(3);
    EXPECT_NEAR(tilt(child), -10, 0.01);
}

TEST(Seesaw, AFriendCaughtWhileBouncingHomeStaysInTheHand) {
    Child child({Theme::Mirel, 6, 5});
    child.begin();
    auto held = child.wait(1).thing(friends(child)[0]);
    Point home = held->worldBox().middle(), away = lawn.at();
    child.drag(home, away).wait(0.15f).down(home).move(away).step();
    Point at = held->position;
    ASSERT_EQ(at.x, away.x);
    child.wait(1);
    EXPECT_EQ(held->position, at);
}
