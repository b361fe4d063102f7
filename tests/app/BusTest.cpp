/*
 * Plays the bus game through the driver, by tapping the horn until six friends are on board and
 * then the seats until the ending. The two helpers must run in that order, since the second waits
 * for the card count to fall back to 0 before it taps.
 */
#include "Bexa/job/GameBus.h"
#include "driver/GameWays.h"
#include <gtest/gtest.h>
#include <regex>

namespace {
using namespace bus;
constexpr int friends = 6;

// From the title to the sixth friend on board.
void pickUpEverybody(Driver& driver, GameBus* game) {
    driver.wait(3).tap(512, 300).until([&] {
        driver.wait(0.5f).tap(horn);
        return game->cardCount == friends;
    }, 180);
}

void lookAfterEverybody(Driver& driver, GameBus* game) {
    driver.until([&] { return game->cardCount == 0; }).until([&] {
        for (auto seat : seats) driver.tap(seat);
        return game->isEnding;
    }, 180);
}
}

TEST(Bus, IsPlayedFromTitleToEndingAndAgain) {
    auto driver = play({Theme::Bexa, 0, 0});
    auto game = driver.first<GameBus>();
    // The second round runs in the same game object, so whatever the first one failed to reset
    // would show here.
    for (int round = 0; round < 2; round++) {
        pickUpEverybody(driver, game);
        lookAfterEverybody(driver, game);
        EXPECT_EQ(game->cardCount, friends);
        driver.wait(4).tap(512, 400).wait(2);   // once more, with the other driver
        EXPECT_FALSE(game->isEnding);
    }
}

TEST(Bus, WhoWasMissedWaitsAgain) {
    auto driver = play({Theme::Bexa, 0, 0});
    auto game = driver.first<GameBus>();
    driver.wait(3).tap(512, 300).wait(40);      // nobody honks, and some are passed by
    EXPECT_EQ(game->cardCount, 0);
    pickUpEverybody(driver, game);
}

TEST(Bus, WhoIsNotHeardGivesTheNextOneATurn) {
    auto driver = play({Theme::Bexa, 0, 0});
    auto game = driver.first<GameBus>();
    pickUpEverybody(driver, game);
    std::string calls;
    LogListener listener([&](std::string_view line) {
        std::cmatch found;
        // Keeps only the character after "snd_2_", so calls becomes a string with one letter for
        // each call heard.
        if (std::regex_search(line.begin(), line.end(), found, std::regex("PlayEffect.*snd_2_(.)"))) calls += found[1].str();
    });
    driver.until([&] { return calls.size() == 9; });
    // i / 3 * 3 is the first call of the same turn: 4 is compared with 3, and 8 with 6.
    for (int i = 0; i < 9; i++) EXPECT_EQ(calls[i], calls[i / 3 * 3]) << calls;           // each calls three times
    EXPECT_NE(calls[0], calls[3]);
    EXPECT_NE(calls[3], calls[6]);
    lookAfterEverybody(driver, game);           // and all are served in the end
}
