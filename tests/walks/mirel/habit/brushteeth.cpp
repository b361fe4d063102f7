#include "Mirel/habit/GameBrushTeeth.h"
#include "routines.h"

namespace {
constexpr GameId game{Theme::Mirel, 1, 2};

const Walk walk{"brushteeth", game, [](Child& child) {
    static bool wasDabu;
    bool isDabu = child.step().sees("habit_tooth_1_b.json");
    EXPECT_TRUE(child.round == 0 || isDabu != wasDabu) << "they take turns";
    wasDabu = isDabu;
    teeth::brush(child);
}};
}

TEST(BrushTeeth, OnlyStrokesAtTheMouthCountAndTheyAddUp) {
    Child child(game);
    child.begin();
    child.wait(1);
    teeth::paste(child);
    auto brush = [&](int strokes, Point at) {
        child.down({540, 300});
        for (int i = 0; i < strokes; i++) child.move(at + Point(i % 2, 0));
        child.up(at).wait(2);
        return child.game()->cardCount;
    };
    EXPECT_EQ(brush(318, {500, 300}), 1);
    EXPECT_EQ(brush(10, {611, 300}), 1);
    EXPECT_EQ(brush(1, {500, 300}), 2);
}
