#include "Mirel/art/GameHiddenPic.h"
#include "Walk.h"
#include "driver/Formats.h"

namespace {
constexpr GameId hidden{Theme::Mirel, 3, 3};

// For tests of the rules, which may know the answers.
void findAll(Driver& child, GameHiddenPic* game) {
    for (auto thing : std::vector(game->toFind)) child.tap(thing.at).wait(0.2f);
}

const Walk walk{"hidden", hidden, [](Child& child) {
    auto game = child.game<GameHiddenPic>();
    child.wait(1).look("where are they").tap(20, 590).wait(0.4f).look("not there");
    auto isLeft = [game](size_t count) { return [=] { return game->playEnabled && game->toFind.size() > count; }; };
    search(child, isLeft(game->toFind.size() - 2));
    child.look("two are found");
    search(child, isLeft(0));
    EXPECT_TRUE(game->toFind.empty());
    child.wait(2).look("all of them").wait(2.6f).look("the next drops in");
    bool isCalm = child.fastest < 1000;              // it has touched all over the first one already
    for (int picture = 1; picture < (isCalm ? 1 : 3); picture++) {
        child.until([&] { return game->playEnabled; }, 8).look(fmt::format("picture {}", picture + 1));
        EXPECT_EQ(game->pictureNumber, picture);
        search(child, isLeft(0));
        EXPECT_TRUE(game->toFind.empty());
    }
}, {.ends = false}};
}

TEST(HiddenPic, AllPicturesComeRoundAndAreWholeAgain) {
    auto driver = play(hidden).wait(2);
    auto game = driver.first<GameHiddenPic>();
    auto first = std::pair(game->pictureId(), game->toFind.size());
    std::set<int> seen;
    for (int picture = 0; picture < 25; picture++) {
        seen.insert(game->pictureId());
        findAll(driver, game);
        ASSERT_FALSE(game->playEnabled) << "picture " << game->pictureId();
        driver.until([&] { return game->playEnabled; }, 8);
    }
    EXPECT_EQ(seen.size(), 25u);
    EXPECT_EQ(std::pair(game->pictureId(), game->toFind.size()), first);
}

TEST(HiddenPic, BrokenDataIsCutOrSkippedAndCirclesCountFromWithin) {
    allowMissing("data_");
    auto folder = play(hidden).first<GameScene>()->gamePath;
    for (int id = 0; id < 25; id++) files::remove(fmt::format("{}data_{}.json", folder, id));
    files::write(folder + "data_1.json", R"({"data": [1, 2]})");
    files::write(folder + "data_2.json", R"({"data": )");
    files::write(folder + "data_3.json", R"({"data": [300, 300, 50, 320, 300, 50, 700, 120, 50, 9, 9]})");
    auto driver = play(GameScene::createScene<GameHiddenPic>()).wait(2);
    auto game = driver.first<GameHiddenPic>();
    ASSERT_EQ(game->order, std::vector{3});

    const struct { Point tap; size_t left; bool isMiss; } taps[] = {
        {{500, 60}, 3, false},                 // the bar
        {{250, 300}, 3, true},                 // a circle's very edge
        {{700, 90}, 2, false},                 // a circle that reaches into the bar
        {{310, 300}, 1, false},                // two circles: one at a time
        {{310, 300}, 0, false},
    };
    for (auto& [tap, left, isMiss] : taps) {
        driver.wait(1.5f).tap(tap).wait(0.2f);
        EXPECT_EQ(game->toFind.size(), left);
        EXPECT_EQ(driver.sees("hidden_c_2.png"), isMiss);
    }
}
