/*
 * Plays the eating, sketching and maze games as a child would, by taps and drags at fixed places,
 * and reads the game's counters to see how far it has come. Most tests run until isEnding is set
 * and then call replay(), which checks the cards and starts the game over in the same scene.
 * Others compare colours in a snapshot of the scene, or take the game's files away first.
 */
#include "Bexa/habit/GameEatBexa.h"
#include "Mirel/art/GameSketchBook.h"
#include "Mirel/habit/GameEat.h"
#include "driver/GameWays.h"
#include <gtest/gtest.h>
#include <filesystem>
#include <set>

// Each game is played from its title to its ending, and its title again.
namespace {
using enum Theme;

void replay(Driver& driver, GameScene* game) {
    // Must be called while the ending is showing; it leaves the game running again, so callers can
    // go on with the next round.
    EXPECT_TRUE(game->isEnding);
    EXPECT_EQ(game->cardCount, game->itemSlotCount);
    driver.wait(4).tap(512, 400).wait(2);
    EXPECT_FALSE(game->isEnding);
}

template <class Game> void feed(const GameId& id, const Meal& meal) {
    auto driver = play(id);
    auto game = driver.first<Game>();
    driver.wait(3.5f).tap(512, 300).wait(4);
    auto spoonfuls = [&](int count, Point to) {
        for (auto dish : meal.dishes)
            for (int i = 0; i < count; i++) driver.drag(dish, to).wait(0.5f);
    };
    spoonfuls(1, {512, 20});                               // beside the mouth nothing is eaten
    // Two of the three spoonfuls leave every dish unfinished, so no card may have come yet. The
    // round beside the mouth must not have counted either, or the dishes would be empty by now.
    spoonfuls(2, meal.mouth);
    EXPECT_EQ(game->cardCount, 0);
    spoonfuls(2, meal.mouth);                              // the fourth finds an empty dish
    driver.until([&] { return game->isEnding; }, 10);
    replay(driver, game);
}
}

TEST(Eating, SixDishesOfThreeSpoonfuls) {
    feed<GameEat>({Mirel, 1, 1}, mirelsMeal);
    feed<GameEatBexa>({Bexa, 1, 3}, bexasMeal);
}

// What chance deals out must be played, too: only then is a missing file named (see Missing.h).
TEST(Eating, EveryFoodComesToTheTable) {
    constexpr size_t foods = 32;
    const struct { GameId id; Meal meal; Language language; } tables[] = {
        {{Mirel, 1, 1}, mirelsMeal, Language::English}, {{Bexa, 1, 3}, bexasMeal, Language::English}, {{Bexa, 1, 3}, bexasMeal, Language::Korean}};
    for (auto& [id, meal, language] : tables) {
        std::set<std::string> named;
        // The set keeps each different line once, so its size is the number of pictures met so
        // far. The listener is there before play(), so that lines logged at loading count too.
        LogListener listener([&](std::string_view line) { if (line.find("/card_") != line.npos) named.emplace(line); });
        auto driver = play(id, language);
        auto game = driver.first<GameScene>();
        driver.wait(3.5f).tap(512, 300).wait(4);
        for (int meals = 0; named.size() < foods; meals++) {
            // Foods come by chance, so the number of meals is open; the limit makes a food that
            // never comes fail the test instead of hanging it.
            ASSERT_LT(meals, 60) << named.size();
            for (int spoon = 0; game->cardCount < game->itemSlotCount; spoon++) {
                ASSERT_LT(spoon, 200);
                // Goes round the table: spoon 7 takes dish 1 again.
                driver.drag(meal.dishes[spoon % 6], meal.mouth, 0.1f).wait(0.3f);
            }
            driver.until([&] { return game->isEnding; }, 10);
            replay(driver, game);
            driver.wait(2);
        }
    }
}

TEST(SketchBook, HasFifteenPages) {
    auto driver = play({Mirel, 3, 1}).wait(2);
    auto game = driver.first<GameSketchBook>();
    constexpr Point save{309, 46};
    for (int page = 0; page < 15; page++) {
        driver.tap(save).wait(0.5f).press("Yes").until([&] { return game->isEnding; }, 5);
        replay(driver, game);
    }
}

TEST(SketchBook, PaintsGoesBackAndKeepsThePage) {
    auto driver = play({Mirel, 3, 1});
    auto game = driver.first<GameSketchBook>();
    constexpr Point red{428, 40}, undo{61, 46}, redo{143, 46}, save{309, 46}, paper{512, 560};
    // Points count upwards from the bottom, picture rows downwards from the top, so y is turned
    // over.
    auto colour = [&] { return Canvas::snapshot(engine().scene(), engine().view).at(int(paper.x), int(engine().view.height - paper.y)); };
    driver.wait(2);
    auto blank = colour();
    driver.tap(red).wait(0.3f).drag({400, paper.y}, {600, paper.y}).wait(0.2f);
    auto painted = colour();
    EXPECT_NE(painted, blank);
    driver.tap(undo).wait(0.2f);
    EXPECT_EQ(colour(), blank);
    driver.tap(redo).wait(0.2f);
    EXPECT_EQ(colour(), painted);
    driver.tap(save).wait(0.5f).press("Yes").until([&] { return game->isEnding; }, 5);
    replay(driver, game);
}

TEST(SketchBook, GoesBackFourSteps) {
    auto driver = play({Mirel, 3, 1});
    constexpr Point red{428, 40}, undo{61, 46}, redo{143, 46}, clear{226, 46};
    // Six stripes, 40 apart, from 570 down to 370; painted() gives one letter for each, from the
    // top.
    auto stripe = [](int i) { return Point(512, 570 - i * 40); };
    auto painted = [&] {
        auto view = Canvas::snapshot(engine().scene(), engine().view);
        std::string all;
        for (int i = 0; i < 6; i++) all += view.at(512, int(engine().view.height - stripe(i).y)) == Color(237, 60, 75) ? 'x' : '.';
        return all;
    };
    auto press = [&](Point button, int times) { while (times--) driver.tap(button).wait(0.2f); };
    driver.wait(2).tap(red).wait(0.3f);
    for (int i = 0; i < 6; i++) driver.drag(stripe(i) - Point(60, 0), stripe(i) + Point(60, 0)).wait(0.2f);
    EXPECT_EQ(painted(), "xxxxxx");
    // Only four of the nine presses find a step to take back, which leaves the first two stripes.
    press(undo, 9);
    EXPECT_EQ(painted(), "xx....");
    press(redo, 9);
    EXPECT_EQ(painted(), "xxxxxx");
    press(clear, 2);                                       // the second is no step of its own
    EXPECT_EQ(painted(), "......");
    // The first press takes back the clearing, the second the last stripe. Painting that stripe
    // anew then discards both steps; if redo still knew them, the clearing would empty the page
    // again.
    press(undo, 2);
    driver.drag(stripe(5) - Point(60, 0), stripe(5) + Point(60, 0)).wait(0.2f);
    press(redo, 3);                                        // what was taken back is gone for good
    EXPECT_EQ(painted(), "xxxxxx");
}

TEST(Maze, TwoFriendsAreBroughtToEachDoor) {
    auto driver = play({Mirel, 4, 0});
    auto game = driver.first<GameMaze>();
    driver.wait(4).tap(512, 300).wait(3);
    for (int maze = 0; maze < 4; maze++) {
        MazeGuide guide(game);
        if (maze == 0) {
            // The last goal is the door. Going there first, without the friends, must not open it.
            guide.lead(driver, game->heroPosition(), game->goals().back());
            driver.wait(4);
            EXPECT_EQ(game->cardCount, 0);                 // the door waits for all three
        }
        for (auto goal : game->goals()) guide.lead(driver, game->heroPosition(), goal);
        driver.until([&] { return game->cardCount == maze + 1; }, 10).wait(4);
    }
    driver.until([&] { return game->isEnding; }, 10);
    replay(driver, game);
}

TEST(Maze, IsPlayedWithoutWallsAndFaces) {
    auto driver = play({Mirel, 4, 0});
    // The first play is only there to tell where the maps lie; the scene created below has to do
    // without them.
    for (int map = 1; map <= 10; map++) std::filesystem::remove(driver.first<GameMaze>()->pack("{}.json", map));
    Util::gameHero = 77;                                   // nobody
    sheets::clear();
    driver = play(createGameScene({Mirel, 4, 0}));
    auto game = driver.first<GameMaze>();
    driver.wait(4).tap(512, 300).wait(3);
    // With no walls in the way, a straight drag to each goal is enough.
    for (auto goal : game->goals()) driver.drag(game->heroPosition(), goal, 5).wait(0.5f);
    driver.until([&] { return game->cardCount == 1; }, 5);
}
