/*
 * Drives the car by tapping whenever a letter in the air or a hurdle comes close, and checks the
 * rules for the order of cards without any screen. Walk and first test share comes, which looks
 * for things in an upright strip of the road, and the walk's drive repeats look and tap until its
 * goal is reached. The tests of LetterRun, Deck and Alphabet call these directly, and count what
 * they hand out.
 */
#include "Mirel/classic/GameCar.h"
#include "Walk.h"
#include <set>

namespace {
constexpr GameId car{Theme::Mirel, 0, 0};
constexpr Point anywhere{700, 60};
const std::string letters = "[a-z].png";

// By default the strip is just ahead of the car, from x = 200 to 320. With above at 300, only what
// hangs high counts, so letters low on the road cause no jump.
bool comes(Driver& child, const std::string& what, float from = 200, float to = 320, float above = 0) {
    return std::ranges::any_of(child.things(what), [=](auto& it) { return Rect(from, above, to - from, H).has(it->position); });
}

// Jumps for the letters in the air, and over the hurdles.
void drive(Driver& child, const std::function<bool()>& isThere) {
    child.until([&] {
        // The steps are in the first condition, which always runs, so time passes once in each
        // round whatever is found.
        if (comes(child.steps(3), letters, 200, 320, 300) || comes(child, "hurdle*")) child.tap(anywhere);
        return isThere();
    }, 400);
}

const Walk walk{"car", car, [](Child& child) {
    auto game = child.game<GameCar>();
    child.wait(5.5f).look("off we go");
    child.until([&] { return comes(child, letters, 200, 320, 300) || comes(child, "hurdle*"); }, 400).tap(anywhere).wait(0.1f).look("a jump");
    drive(child, [&] { return child.sees("card_*") || game->cardCount > 0; });
    child.wait(0.6f).look("five in a row");
    drive(child, [&] { return !game->isFever; });
    drive(child, [&] { return game->isFever || game->isGameOver; });
    child.wait(0.8f).look("a fever");
    // Between 330 and 600 the hurdle is in sight but not yet in the strip where drive would jump,
    // so the next second passes without a tap.
    drive(child, [&] { return (!game->isFever && comes(child, "hurdle*", 330, 600)) || game->isGameOver; });
    child.look("something on the road").wait(1).look("no jump");
    drive(child, [&] { return game->isGameOver; });
    child.wait(3.8f).look("all ten");
    EXPECT_EQ(game->cardCount, 10);
}, {.endsAlone = true}};
}

TEST(Car, APeelMakesItSkidAndATallHurdleStopsItAndNoTapHelps) {
    // Each mishap is a flag of the game, reached through a pointer to member, and the longest time
    // it may last.
    struct { bool GameCar::*state; float seconds; } mishaps[] = {{&GameCar::isSkid, 3.2f}, {&GameCar::isStuck, 4}};   // of two in a row
    for (auto& [which, seconds] : mishaps) {
        Child child(car);
        child.begin();
        auto game = child.game<GameCar>();
        bool& state = game->*which;
        // The comma drops what until returns, and the loop asks the flag itself: if the game ended
        // without the mishap, another play begins, up to nine in all.
        for (int plays = 1; child.until([&] { return state || game->isGameOver; }, 900), !state; plays++) {   // all letters came first
            ASSERT_LT(plays, 10);
            child.end();
            child.again();
            child.begin();
        }
        // A tap during a mishap must neither start a jump nor cut the mishap short.
        child.tap(anywhere);
        EXPECT_FALSE(game->ride.isJumping);
        child.wait(0.4f);
        EXPECT_TRUE(state);
        child.until([&] { return !state; }, seconds);
    }
}

TEST(LetterRun, AnotherLetterInBetweenStartsTheCountAnew) {
    LetterRun run;
    std::string won;
    // Four 0s and a 1 win nothing, and the count begins anew. The next five 0s win at the fifth,
    // and so do the five after them, as a win also starts the count again; four 1s are too few.
    for (char card : std::string("0000" "1" "00000" "00000" "1111")) won += run.take(card - '0') ? card : '.';
    EXPECT_EQ(won, "...." "." "....0" "....0" "....");
}

TEST(LetterRun, WhatWasMissedComesRoundAgain) {
    struct { LetterRun run; std::vector<int> again; } cases[] = {
        {LetterRun(11), {2, 7, 10, 2}}, {LetterRun(10), {2, 7, 2, 7}}, {LetterRun(11, LetterRun::FromTheEleventh), {10, 2, 7, 10}}};
    for (auto& [run, again] : cases) {
        for (int i = 0; i < 50; i++) {
            int card = run.getNextItem();
            EXPECT_EQ(card, i / 5);
            // 2 and 7 are offered five times each but never taken, so they are the ones to come
            // round again.
            if (card != 2 && card != 7) run.take(card);
        }
        // Each entry stands for five calls: the first run gives 2 five times, then 7, then the new
        // 10, then 2 once more.
        for (int i = 0; i < 20; i++) EXPECT_EQ(run.getNextItem(), again[i / 5]);
    }
}

TEST(Deck, NoPlayHasACardTwiceAndTheNextBringsTheRest) {
    Deck deck(15, 10);
    std::set<int> met;
    for (int play = 1; play <= 8; play++) {
        auto hand = deck.deal();
        EXPECT_EQ(std::set(hand.begin(), hand.end()).size(), 10u);
        met.insert(hand.begin(), hand.end());
        // The first play shows 10 of the 15, and the second has to bring the 5 that are left.
        EXPECT_EQ(met.size(), play == 1 ? 10u : 15u);
    }
    Alphabet alphabet;
    auto first = alphabet.deal(), second = alphabet.deal(), third = alphabet.deal();
    // Here hands overlap: the last two of one open the next.
    EXPECT_EQ(std::vector(second.end() - 2, second.end()), std::vector(third.begin(), third.begin() + 2));
}
