#include "Mirel/thinking/GameMagicWall.h"
#include "Walk.h"
#include <map>
#include <set>

namespace {
// Reads the lit brick, and finds the button with its result, or one with another number.
Point button(Child& child, bool right = true) {
    std::map<float, int> onBrick;
    std::map<int, Point> onBar;
    child.until([&] {                                      // a new sum comes
        onBrick.clear();
        onBar.clear();
        for (int number = 1; number <= 10; number++)
            for (auto& numeral : child.things(fmt::format("no_{}.png", number))) {
                Point at = numeral->worldBox().middle();
                if (at.y < 120) onBar[number] = at;
                else onBrick[at.x] = number;
            }
        return onBrick.size() == 2;
    }, 6);
    EXPECT_EQ(onBar.size(), 4u);
    int result = onBrick.begin()->second + onBrick.rbegin()->second * (child.sees("wall_minus.png") ? -1 : 1);
    if (right) return onBar.at(result);
    onBar.erase(result);
    return onBar.begin()->second;
}

const Walk walk{"magicwall", {Theme::Mirel, 4, 9}, [](Child& child) {
    child.wait(1).look("the wall");
    child.tap(button(child, false)).wait(0.1f).look("not that one").wait(1.6f);
    EXPECT_EQ(child.things("wall_e_3.png").size(), 5u);
    for (int wall = 1; wall <= 4; wall++) {
        for (int brick = 1; child.things("wall_e_[23].png").size() > 0; brick++) {
            if (wall == 2 && brick == 4) child.look("half of it");
            child.tap(button(child)).wait(1.4f);
            if (wall == 1 && brick == 2) child.look("a brick bursts");
            child.wait(2.5f);
        }
        if (wall == 1) child.look("free");
        std::vector<Point> answers;
        for (auto& it : child.things("wall_g.png")) answers.push_back(it->worldBox().middle());
        child.wait(1.2f);
        if (wall == 1) child.look("a card");
        child.wait(3.3f);
        for (Point there : answers)
            if (wall < 4) child.tap(there);                // the next wall is still sliding in
        child.wait(1.2f);
        EXPECT_EQ(child.game()->cardCount, wall);
    }
}};
}

TEST(MagicWall, AsksEverySumFromOneToTenAndNoOther) {
    std::set<std::tuple<int, int, bool>> asked;
    for (int i = 0; i < 20000; i++) {
        auto question = GameMagicWall::Question::draw();
        ASSERT_GE(std::min({question.first, question.second, question.result()}), 1);
        ASSERT_LE(std::max(question.first, question.result()), 10);
        asked.insert({question.first, question.second, question.isMinus});
    }
    EXPECT_EQ(asked.size(), 45u + 36u);
}
