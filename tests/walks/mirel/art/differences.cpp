#include "Mirel/art/GameWrongPic.h"
#include "Walk.h"
#include "driver/Formats.h"
#include "driver/Sight.h"

namespace {
constexpr GameId differences{Theme::Mirel, 3, 4};

// For tests of the rules, which may know the answers: in the left and the right picture by turns.
void findAll(Driver& child, GameWrongPic* game) {
    int side = 0;
    for (auto difference : std::vector(game->toFind)) child.tap(difference.at + Point(side++ % 2 * 512, 0)).wait(0.2f);
}

const Walk walk{"differences", differences, [](Child& child) {
    auto game = child.game<GameWrongPic>();
    auto places = sight::differences({0, 120, 512, 494});
    Point alike{60, 330};
    while (std::ranges::any_of(places, [&](Point place) { return place.distance(alike) < 90; })) alike.x += 20;
    child.wait(1).look("what is different").tap(alike).wait(0.4f).look("not there").wait(20);
    for (int i = 0; i < int(places.size()) && !child.shows("3"); i++) child.tap(places[i] + Point(i % 2 * 512, 0)).wait(0.6f);
    child.look("two are found");
    compare(child, [&] { return game->playEnabled; });
    child.wait(2.5f).look("all of them").wait(2.5f).look("the next slide in");
    child.until([&] { return game->playEnabled; }, 2).until([&] { return game->remainingTime < 9; }, 120).look("the fuse is short");
    child.until([&] { return !game->playEnabled; }, 10).wait(0.1f).look("bang").wait(1.6f).look("confetti");
    child.until([&] { return game->playEnabled; }, 3).look("a new fuse");
    EXPECT_EQ(game->pictureNumber, 2);
}, {.ends = false}};
}

TEST(WrongPic, AllPairsComeRound) {
    auto driver = play(differences).wait(2);
    auto game = driver.first<GameWrongPic>();
    int first = game->pictureId();
    std::set<int> seen;
    for (int pair = 0; pair < 30; pair++) {
        seen.insert(game->pictureId());
        findAll(driver, game);
        ASSERT_FALSE(game->playEnabled) << "pair " << game->pictureId();
        driver.until([&] { return game->playEnabled; }, 7);
    }
    EXPECT_EQ(seen.size(), 30u);
    EXPECT_EQ(game->pictureId(), first);
}

TEST(WrongPic, DataCountsFromTheTopAndTheFuseWaitsInAPause) {
    auto folder = play(differences).first<GameScene>()->gamePath;
    for (int id = 1; id <= 30; id++)
        files::write(fmt::format("{}data_{}.json", folder, id), id == 7 ? R"({"data": [100, 114, 40, 5]})" : "{}");
    auto driver = play(GameScene::createScene<GameWrongPic>()).wait(2);
    auto game = driver.first<GameWrongPic>();
    ASSERT_EQ(game->order, std::vector{7});

    driver.tap(984, 574).wait(0.5f);
    float before = game->remainingTime;
    driver.wait(130);
    EXPECT_EQ(game->remainingTime, before);
    driver.press("No");

    EXPECT_FALSE(driver.wait(1).tap(500, 90).wait(0.2f).sees("wrong_c_2.png"));
    EXPECT_TRUE(driver.tap(652, 500).wait(0.2f).sees("wrong_c_2.png"));
    EXPECT_EQ(driver.tap(651, 500).wait(0.2f).things("wrong_c_1.png").size(), 2u);
}
