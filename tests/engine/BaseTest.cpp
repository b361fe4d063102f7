/*
 * Checks the basic tools on their own, without a scene: counted references, affine maps, the
 * splitting of polygons and random numbers.
 */
#include "base/Polygon.h"
#include "base/Random.h"
#include "base/Ref.h"
#include <gtest/gtest.h>
#include <numeric>
#include <vector>

TEST(Refs, HoldAndRememberThings) {
    struct Thing : Counted {};
    Weak<Thing> memory;
    {
        Ref<Thing> thing = make<Thing>(), same = thing;
        memory = thing;
        thing = nullptr;
        EXPECT_TRUE(memory);
        // The only holder is given its own thing again. It has to take the new hold before it lets
        // go of the old one, or the count would touch zero and the thing would be gone.
        same = same.get();
        EXPECT_EQ(memory->holders(), 1);
    }
    EXPECT_FALSE(memory);
    static_assert(std::is_convertible_v<Ref<Thing>&, Thing*> && !std::is_convertible_v<Ref<Thing>, Thing*>, "nobody would hold it");
}

TEST(Spaces, LeadThereAndBack) {
    Affine turned{0.5f, 2, -3, 1, 40, 50};
    Point there = turned * Point(7, 8), back = turned.inverse() * there;
    EXPECT_NEAR(back.x, 7, 0.001f);
    EXPECT_NEAR(back.y, 8, 0.001f);
    EXPECT_EQ((Affine{0, 1, -1, 0, 100, 0}.box({0, 0, 10, 20})), Rect(80, 0, 20, 10));
    Affine flat{0, 0, 0, 1, 40, 50};  // scaled to nothing: no crash, no endless numbers
    EXPECT_EQ(flat.inverse() * Point(7, 8), Point(0, 0));
}

TEST(Polygons, FallIntoPartsWithoutDents) {
    // The cup is a square of 10000 less a hollow of 80 x 90: 2800. It runs clockwise and the round
    // one anticlockwise, yet the corners of all parts must turn the same way.
    Polygon round, cup{{0, 0}, {0, 100}, {100, 100}, {100, 0}, {90, 0}, {90, 90}, {10, 90}, {10, 0}};
    for (int i = 0; i < 20; i++) round.push_back({50 * std::cos(i * 0.31416f), 50 * std::sin(i * 0.31416f)});
    for (auto& [polygon, whole] : {std::pair(round, 7725.f), {cup, 2800.f}}) {
        float sum = 0;
        for (auto& part : convexParts(polygon, 8)) {
            EXPECT_LE(part.size(), 8u);
            for (size_t i = 2; i < part.size(); i++) EXPECT_GE(side(part[i - 2], part[i - 1], part[i]), 0);
            sum += area(part);
        }
        EXPECT_NEAR(sum, whole, 5);
    }
}

TEST(Chance, IsFixedForTestsWhileShufflesGoOn) {
    fixRandomSeed(5);
    int first = rand();
    seedRandom();
    EXPECT_EQ(rand(), first);

    std::vector<int> cards(52), again(52);
    std::iota(cards.begin(), cards.end(), 0);
    again = cards;
    shuffle(cards);
    // Seeding again restarts rand() but not the shuffles: equal cards must come out in another
    // order.
    seedRandom();
    shuffle(again);
    EXPECT_NE(cards, again);
    std::sort(cards.begin(), cards.end());
    EXPECT_EQ(cards[51], 51);
}
