#include "GameFair.h"
#include "driver/Driver.h"
#include "device/Store.h"
#include <gtest/gtest.h>

namespace {
constexpr GameId fair{Theme::Bexa, 0, 0};      // in the bus's place, with its pack
constexpr int allReports = 3 + 1 + 9;          // stickers, the last one settled, pieces of the jigsaw

struct Fair : testing::Test {
    Game bus = open();
    ~Fair() override { addGame(bus); }
    static Game open() {
        auto bus = *std::find_if(games().begin(), games().end(), [](auto& game) { return game.id == fair; });
        addGame({fair, GameScene::createScene<GameFair>});
        return bus;
    }

    Driver driver = play(fair);
    GameFair* game() { return driver.first<GameFair>(); }

    void start() { driver.wait(3).tap(512, 300).wait(1.5f); }
    void playJigsaw() {
        constexpr Point middles[] = {{128, 104}, {273, 128.5f}, {418, 104}, {104, 273}, {273, 273}, {442.5f, 273}, {128, 442}, {273, 418}, {418, 442}};
        for (int piece = 0; game()->reported < allReports; piece++) {   // each is tried in every place
            auto middle = middles[piece % 9];
            driver.drag({200, 500}, {652 - 273 + middle.x, 307 + 273 - middle.y}, 0.1f).wait(0.2f);
        }
    }
    void playBooth() {
        auto spots = GameFair::spots;
        switch (game()->booth) {
            case GameFair::Wipe: driver.drag(spots[0], spots[1]).drag(spots[1], spots[2]); break;
            case GameFair::Stickers: for (int i = 0; i < 3; i++) driver.drag({200 + 300 * i, 60}, spots[i]).wait(0.6f); break;
            case GameFair::Jigsaw: playJigsaw(); break;
            default: for (int i = 0; i < 3; i++) driver.tap(spots[i]).wait(0.2f);
        }
    }
};
}

TEST_F(Fair, RunsThroughAllStagesToItsEndingAndAgain) {
    start();
    for (int booth = 0; booth < GameFair::Closed; booth++) {
        ASSERT_EQ(game()->booth, booth);
        driver.wait(1);
        playBooth();
        driver.until([&] { return game()->booth > booth; }, 12);
        EXPECT_EQ(game()->cardCount, booth + 1);
    }
    EXPECT_TRUE(game()->isEnding);
    EXPECT_EQ(game()->reported, allReports);
    driver.wait(4).tap(512, 400).wait(2);
    EXPECT_FALSE(game()->isEnding);
    EXPECT_EQ(game()->cardCount, 0);
    start();
    EXPECT_EQ(game()->booth, GameFair::Wipe);
}

TEST_F(Fair, StandsStillWhilePaused) {
    start();
    driver.back().wait(0.5f);
    ASSERT_TRUE(game()->isPaused);
    driver.drag(GameFair::spots[0], GameFair::spots[2]).wait(20);
    EXPECT_EQ(game()->cardCount, 0);
    driver.back().wait(0.1f);                  // the first button: back to the game
    EXPECT_FALSE(game()->isPaused);
    playBooth();
    driver.until([&] { return game()->cardCount == 1; }, 12);
}

TEST_F(Fair, LeavesForTheHubOnlyWhenAsked) {
    start();
    driver.back().wait(0.5f).press("Yes").wait(4);
    EXPECT_EQ(game(), nullptr);
    EXPECT_NE(engine().scene(), nullptr);
}

TEST_F(Fair, GoesOnWithTheNextGameWhosePackIsThere) {
    addGame({{Theme::Bexa, 0, 4}, GameScene::createScene<GameFair>});
    store::set("bexa_game0_4", packPresent);
    files::makeFolder(packFolder({Theme::Bexa, 0, 4}));
    Util::isGameAutoPlay = true;
    start();
    game()->initEndingScene();
    driver.wait(4).tap(512, 400).wait(4);
    EXPECT_EQ(currentGame(), (GameId{Theme::Bexa, 0, 4}));
    EXPECT_EQ(nextGame(currentGame()), fair);
    Util::isGameAutoPlay = false;
}
