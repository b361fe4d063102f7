/*
 * Drives along the harbour, jumping for letters and over obstacles, until ten cards are earned.
 * drive does the jumping and returns when its condition holds, so that the walk can take a picture
 * or leave out a jump. comes tells what is near enough. The test waits for three kinds of mishap
 * and times them.
 */
#include "Bexa/play/GameCarBexa.h"
#include "Walk.h"

namespace {
constexpr GameId harbour{Theme::Bexa, 2, 3};
constexpr Point anywhere{700, 40};

bool comes(Child& child, const std::string& what, float from, float to, float above = 0) {
    // The parent's position counts, not the picture's own: 370, 410 and 300 ask for an x from 370
    // to 410 and a y from 300 up.
    return std::ranges::any_of(child.things(what), [=](auto& it) { return Rect(from, above, to - from, H).has(it->parent()->position); });
}

bool obstacleComes(Child& child, float from, float to) { return comes(child, "b[ao][nmx]*", from, to); }   // banana, bomb or box

// Jumps for the letters in the air, and over what lies on the road.
void drive(Child& child, const std::function<bool()>& isThere) {
    child.until([&] {
        child.steps(2);
        if (comes(child, "[a-z].png", 370, 410, 300) || obstacleComes(child, 370, 410)) child.tap(anywhere);
        return isThere();
    }, 600);
}

const Walk walk{"harbour", harbour, [](Child& child) {
    auto game = child.game<GameCarBexa>();
    auto isOver = [&] { return game->cardsEarned == 10; };
    allowMissing("heard: snd_box");                        // it would have to land on one
    child.wait(3).look("ready");
    drive(child, [&] { return game->ride.isJumping && !child.sees("light.png"); });
    child.wait(0.1f).look("a jump");
    // had is filled when the lambda is made, before the drive starts, so the next card earned ends
    // it.
    drive(child, [&, had = game->cardsEarned] { return game->cardsEarned > had; });
    child.wait(0.6f).look("four of a kind");
    auto isCardUp = [&] { return std::ranges::any_of(child.things("card_*"), [](auto& card) { return card->worldBox().width > 100; }); };
    // Stops while the obstacle is still at 500 to 600, before drive would jump at 410; nobody taps
    // during the wait that follows. isOver ends the drive if no such moment comes.
    drive(child, [&] { return (!game->isFever && !isCardUp() && obstacleComes(child, 500, 600)) || isOver(); });
    child.look("something on the road").wait(0.8f).look("no jump");
    drive(child, [&] { return game->isFever || isOver(); });
    child.wait(0.8f).look("a fever");
    drive(child, isOver);
    child.wait(4).look("over the line");
    EXPECT_EQ(game->cardCount, 10);
}, {.isQuick = true, .endsAlone = true}};         // it drives on by itself, and some letters lie on the road
}

TEST(Harbour, EachMishapTakesItsTimeAndNoTapHelps) {
    Child child(harbour);
    child.begin();
    auto game = child.game<GameCarBexa>();
    using enum GameCarBexa::Mishap;
    std::map<GameCarBexa::Mishap, float> lasts{{Sliding, 1.6f}, {Bombed, 1.5f}, {Crashed, 2}};
    // A mishap met twice is checked twice but doesn't enlarge the set, so the loop goes on until
    // all three have come.
    for (std::set<GameCarBexa::Mishap> met; met.size() < lasts.size();) {     // in whatever order they come
        auto mishap = None;
        child.until([&] { return (mishap = game->mishap) != None; }, 900).tap(anywhere);
        met.insert(mishap);
        EXPECT_FALSE(game->ride.isJumping);
        // Sliding, at 1.6, must still go on after 1.2 seconds, and then has 0.5 more to end.
        child.wait(lasts.at(mishap) - 0.4f);
        EXPECT_EQ(game->mishap, mishap);
        child.until([&] { return game->mishap == None; }, 0.5f);
    }
}
