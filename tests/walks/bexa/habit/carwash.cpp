#include "Bexa/habit/GameCarWash.h"
#include "Walk.h"

namespace {
constexpr auto car = "wash_1_[a-d].json", foam = "wash_1_e*.json";

// To and fro between the rollers
void push(Driver& child, Point hand, int moves) {
    for (int i = 1; i <= moves; i++) child.move(hand + Point(260 * std::sin(i / 16.0f), 0));
}

const Walk walk{"carwash", {Theme::Bexa, 1, 2}, [](Child& child) {
    for (bool isFirst : {true, false}) {
        child.wait(isFirst ? 2.5f : 7).look("muddy");
        Point hand = Aim(car).at();
        push(child.down(hand), hand, 235);
        if (isFirst) child.look("scrubbing");
        push(child, hand, 380);
        child.up(hand).wait(6.5f);
        if (isFirst) child.look("all in foam");
        child.hold("wash_2_*_3.png", 2.1f).hold("wash_2_*_2.png", 2.1f);
        Point last = child.thing("wash_2_*_1.png")->position;
        child.down(last).wait(0.5f);
        if (!isFirst) child.look("rinsing");
        child.wait(1.6f).up(last);
    }
    child.wait(1.7f).look("a card").wait(0.8f);
    EXPECT_EQ(child.game()->cardValues, (std::vector{1, 3}));
}};

int skeletonsBelow(const Node* node) {
    int count = dynamic_cast<const Skeleton*>(node) != nullptr;
    for (auto& child : node->children()) count += skeletonsBelow(child);
    return count;
}
}

TEST(CarWash, FoamComesOnlyAtTheRollersAndDoesNotPileUp) {
    auto driver = play({Theme::Bexa, 1, 2});
    Point hand = Aim(driver.wait(3).tap(512, 300).wait(4).thing(car)).at();
    driver.drag(hand, hand + Point(0, 70), 1);
    EXPECT_FALSE(driver.sees(foam));
    push(driver.down(hand), hand, 300);
    EXPECT_TRUE(driver.sees(foam));
    Point pushed = driver.move(hand + Point(200, 0)).thing(car)->position;
    driver.up(hand).down(hand);
    EXPECT_LT(driver.thing(car)->position.distance(pushed), 40) << "who catches it again needn't begin anew";
    driver.up(hand).wait(3);
    EXPECT_EQ(skeletonsBelow(driver.first<GameCarWash>()), 2);      // the vehicle and the rollers
}

TEST(CarWash, TheShowerRinsesWhatItPointsAt) {
    auto driver = play({Theme::Bexa, 1, 2});
    Point hand = Aim(driver.wait(3).tap(512, 300).wait(4).thing(car)).at();
    push(driver.down(hand), hand, 615);
    driver.up(hand).wait(7);
    const Node* spots[] = {driver.thing("wash_2_*_1.png"), driver.thing("wash_2_*_2.png"), driver.thing("wash_2_*_3.png")};
    struct { Point finger; int spot; } cases[] = {
        {{512, 100}, 1}, {{420, 200}, 1}, {{300, 300}, 0}, {{720, 300}, 2}, {{100, 440}, -1}, {{900, 440}, -1}, {{500, 520}, -1}};
    for (auto [finger, spot] : cases) {
        int before[] = {spots[0]->opacity, spots[1]->opacity, spots[2]->opacity};
        driver.hold(finger, 0.3f).wait(0.5f);
        for (int i = 0; i < 3; i++) EXPECT_EQ(spots[i]->opacity < before[i], i == spot) << finger.x << ", " << finger.y;
    }
    driver.hold(spots[1], 1.2f);
    EXPECT_GT(spots[1]->opacity, 100) << "what is left is seen";
    driver.hold(spots[1], 0.9f).wait(0.5f);
    int before = spots[0]->opacity;
    driver.hold({355, 134}, 0.3f);
    EXPECT_LT(spots[0]->opacity, before) << "with the middle one gone, the water reaches its neighbour's rim";
}
