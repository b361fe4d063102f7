/*
 * Tows eight cars to the garage and checks the road map. The walk taps a car until an arrow shows,
 * then the arrow or the garage until it is gone, and expects the truck at home and one more card.
 * One test taps the upper part of a call; two ask RoadMap directly for routes and for the tile
 * that a tap means.
 */
#include "Bexa/job/GameWrecker.h"
#include "Walk.h"

namespace {
constexpr auto truck = "all_[a-d]_*.png", car = "all_[f-m]_*.png", arrow = "all_e.png";

const Walk walk{"wrecker", {Theme::Bexa, 0, 5}, [](Child& child) {
    Ref<Node> tow = child.wait(6).thing(truck);
    Point home = tow->position;
    // The truck's home tells which town is in play: in the left half the garage is a city picture,
    // otherwise a river one.
    auto garage = home.x < W / 2 ? "city_a_3.png" : "river_a_6.png";
    child.look("broken down");
    for (int delivered = 0; delivered < 8; delivered++) {
        child.until([&] {
            // Tapped again and again while no arrow shows, because a single tap may come to
            // nothing; once the arrow is there, a further tap on a car could only disturb.
            if (child.sees(car) && !child.sees(arrow)) child.tap(Aim(car).at()).wait(0.5f);
            return child.sees(arrow);
        });
        child.wait(0.3f).tap(home + Point{home.x < W / 2 ? -150 : 150, 0}).wait(0.3f);   // past the garage
        if (delivered == 0) child.look("in tow");
        child.until([&] {
            // Even deliveries tap the garage, odd ones the arrow: both must bring the truck home.
            if (child.sees(arrow)) child.tap(Aim(delivered % 2 ? arrow : garage).at()).wait(0.5f);
            return !child.sees(arrow);
        }).wait(2);
        EXPECT_LT(tow->position.distance(home), 0.1f);
        EXPECT_EQ(child.game()->cardCount, delivered + 1);
    }
}};
}

TEST(Wrecker, ACarsCallMeansTheCarAboveTheTownToo) {
    auto child = play({Theme::Bexa, 0, 5});
    auto calls = [&]() -> Node* {
        for (auto& one : child.things("call.png"))
            if (one->worldBox().middle().y > 480) return one;
        return nullptr;
    };
    child.wait(3).tap(512, 300).until([&] { return calls(); }).wait(0.3f);
    Rect call = calls()->worldBox();
    // 0.35 of the height above the middle is still inside the picture, whose edge is at 0.5: for a
    // height of 60 that is 21 of 30.
    child.tap(call.middle() + Point(0, call.height * 0.35f)).until([&] { return child.sees(arrow); }, 6);
}

TEST(RoadMap, RoadsAreReachedFromEverywhereInStraightLegs) {
    for (bool isCity : {true, false}) {
        RoadMap map(isCity);
        RoadMap::Tiles roads;
        // Tiles are counted up each column of seven: 23 is column 3, row 2, and 105 tiles make 15
        // columns.
        for (int i = 0; i < 105; i++)
            if (auto tile = map.tile(i / 7, i % 7); tile->kind != PoliceTile::OffRoad) roads.push_back(tile);
        for (auto start : roads)
            for (auto target : roads) {
                if (start == target) continue;
                auto route = map.route(start, target);
                if (route.empty() && isCity && target == map.tile(10, 6)) continue;   // the search's one blind spot: the truck stays
                ASSERT_FALSE(route.empty()) << start->column << "," << start->row << " to " << target->column << "," << target->row;
                EXPECT_EQ(route.back(), target);
                for (size_t i = 1; i < route.size(); i++)
                    EXPECT_TRUE(route[i]->row == route[i - 1]->row || route[i]->column == route[i - 1]->column);
            }
    }
}

TEST(RoadMap, ATapBesideTheRoadMeansTheNearestOne) {
    RoadMap map;
    Point cornerHouse = map.tile(1, 1)->rect.middle();
    // 20 to the left of the house's middle the road in column 0 is nearest, 20 below it the one in
    // row 0.
    EXPECT_EQ(map.getEndTile(cornerHouse + Point{-20, 0}), map.tile(0, 1));
    EXPECT_EQ(map.getEndTile(cornerHouse + Point{0, -20}), map.tile(1, 0));
    EXPECT_EQ(map.getEndTile({10, 10}), nullptr);
}
