#include "Mirel/thinking/GameConstellation.h"
#include "Walk.h"
#include "base/Json.h"
#include "draw/Label.h"

namespace {
Point starNumbered(Child& child, int number) {
    for (auto& it : child.things("*"))
        if (auto label = dynamic_cast<Label*>(it.get()); label && label->text() == std::to_string(number)) return label->worldBox().middle();
    throw std::runtime_error("No such star");
}

const Walk walk{"constellation", {Theme::Mirel, 4, 1}, [](Child& child) {
    for (int sky = 1; sky <= 4; sky++) {
        child.wait(1.5f);
        int stars = child.things("star_1.png").size();
        if (sky == 1 && child.round == 0) {
            child.look("stars").tap(starNumbered(child, 2)).wait(0.4f).look("not that one");
            EXPECT_TRUE(child.sees("ufo_2.png") || child.sees("ufo_3.png"));
            child.wait(1);
        }
        std::vector<Point> line;
        for (int number = 1; number <= stars; number++) line.push_back(starNumbered(child, number));
        if (sky == 3 && child.round == 0) {                    // a line that leaves out a star is refused, and joins no more
            child.trace({line[0], line[stars - 1]}).wait(0.1f).look("not to that one");
            EXPECT_TRUE(child.sees("ufo_2.png") || child.sees("ufo_3.png"));
            child.wait(1);
        }
        if (sky == 2) child.trace(line).wait(0.3f * stars);    // the saucer comes after the finger
        else for (Point star : line) child.tap(star).wait(0.5f);
        child.wait(1).look("joined");
        EXPECT_TRUE(child.sees(fmt::format("starzary_{}.png", 4 * child.round + sky)));
        child.wait(1);
        if (sky == 4) child.look("a card");
        child.wait(3);
    }
}, {.plays = 3}};
}

TEST(Constellation, LeavesOutALineThatNamesNoStar) {
    auto stars = GameConstellation::readStars(Json::parse(R"({"total": 3, "star": {"1": {"xPos": 10, "yPos": 14}, "4": {},
        "3": {"xPos": 30, "lineCnt": 5, "line": {"0": {"start": 2, "end": 3}, "1": {"start": 1, "end": 3}, "2": {"start": 3, "end": 4},
                                                "3": {"end": 3}}}}})"));
    ASSERT_EQ(stars.size(), 2);
    ASSERT_EQ(stars[1].lines.size(), 1);
    EXPECT_EQ(stars[1].lines[0].start, Point(10, 600));
    EXPECT_EQ(stars[1].lines[0].end, Point(30, 614));
}
