/*
 * Fishes by waiting for the bobber and then for a fish, and taps after it until it is gone.
 * waitForABite has to come before pullIn, which returns at once when no fish is in sight. The walk
 * lets the first fish get away and then lands ten; the test shows which taps count.
 */
#include "Mirel/classic/GameFish.h"
#include "Walk.h"

namespace {
constexpr GameId fishing{Theme::Mirel, 0, 2};
const std::string bobber = "fishing_float.png", fish = "fishing_fish?.png";

void waitForABite(Driver& child) {
    child.until([&] { return child.sees(bobber); }, 9).until([&] { return child.sees(fish); }, 6);
}

// Follows the fish with a finger. How many taps has it taken?
int pullIn(Driver& child, float secondsEach) {
    int taps = 0;
    // Forty taps at most, so a fish that never comes in cannot hold up the loop.
    for (; child.sees(fish) && taps < 40; child.wait(secondsEach)) {
        child.ready();
        // The fish may have gone while the child got ready.
        if (!child.sees(fish)) break;
        // Only a tap within the screen is made and counted; otherwise the loop just waits.
        if (auto at = child.thing(fish)->worldBox().middle(); at.x > 0 && at.x < W) child.tap(at), taps++;
    }
    return taps;
}

const Walk walk{"fish", fishing, [](Child& child) {
    waitForABite(child);
    child.wait(3.1f).look("it got away").wait(2).look("waiting");
    for (int card = 0; card < 10; card = child.game()->cardCount) {
        waitForABite(child);
        if (card == 1) child.wait(0.5f).look("a bite");
        if (card == 2) child.tap(fish).wait(0.1f).look("pull");
        pullIn(child, 0.12f);
        child.wait(1.4f);
        if (card == 0) child.look("caught");
    }
    child.wait(1).look("all ten");
}, {.isQuick = true}};
}

TEST(Fish, OnlyQuickTapsOnTheHookedFishLandIt) {
    Child child(fishing);
    child.begin();
    for (int i = 0; i < 6; i++) child.wait(0.3f).tap(bobber);          // before a bite
    waitForABite(child);
    for (int i = 0; i < 9; i++) child.wait(0.2f).tap(300, 400);        // beside the fish
    waitForABite(child.wait(1));
    // With 1.5 seconds between taps the fish escapes; at 0.12 seconds, below, three taps land it.
    pullIn(child, 1.5f);                                               // too slow
    EXPECT_EQ(child.wait(1).first<GameFish>()->cardCount, 0);
    waitForABite(child);
    EXPECT_EQ(pullIn(child, 0.12f), 3);
    EXPECT_EQ(child.wait(1.5f).first<GameFish>()->cardCount, 1);
}
