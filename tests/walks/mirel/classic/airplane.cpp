/*
 * Steers the plane with one finger that stays down, towards bubbles and away from thunderclouds,
 * or into them on purpose. takeHold has to come before fly, which only moves the finger and never
 * puts it down. The walk flies on to the tenth card; the tests measure the edge of the flying
 * area, how long a thundercloud holds the plane, and what it meets between the two rows.
 */
#include "Mirel/classic/GameAirplane.h"
#include "Walk.h"

namespace {
constexpr GameId airplane{Theme::Mirel, 0, 7};
const std::string bubbles = "??.png", thunderclouds = "cloud?.png";

Point middleOf(const Node* thing) { return thing->worldBox().middle(); }

// Puts a finger on the plane, once it has flown its loop.
GameAirplane* takeHold(Child& child) {
    auto game = child.game<GameAirplane>();
    child.until([&] { return !game->isWaitingStart; }, 4).down(middleOf(child.thing("plane?-*")));
    return game;
}

// Flies at the height of the next bubble; and of the next thundercloud, or the other one.
void fly(Driver& child, const std::function<bool()>& isThere, bool isCareful = true) {
    // Each round looks for the nearest thing still ahead, moves the finger to its height, lets
    // three steps pass and then asks whether the goal is reached.
    child.until([&] {
        // With nothing ahead the plane keeps to the middle height, 300; the x lies beyond the
        // screen, so whatever is in sight is nearer.
        Point next{2 * W, 300};
        for (auto& kind : {bubbles, thunderclouds})
            for (auto& thing : child.things(kind))
                if (Point at = middleOf(thing); thing->tag >= 0 && at.x > 60 && at.x < next.x)
                    next = {at.x, kind == thunderclouds && isCareful ? 600 - at.y : at.y};
        // A careful flyer mirrors the height of a cloud around 300: one at 150 sends the plane to
        // 450.
        child.move({200, next.y}).steps(3);
        return isThere();
    }, 400);
}

const Walk walk{"airplane", airplane, [](Child& child) {
    child.wait(1.3f).look("a loop");
    auto game = takeHold(child);
    fly(child, [&] { return child.things(bubbles).size() >= 3 && !game->isFever; });
    child.look("bubbles ahead");
    fly(child, [&] { return game->isStuck; }, false);
    child.wait(0.3f).look("struck");
    fly(child, [&] { return game->isFever || game->isFinished; });
    child.wait(0.7f).look("a fever");
    fly(child, [&] { return game->cardCount > 0; });
    fly(child, [&] { return game->isFinished; });
    child.up({200, 300}).wait(0.6f).look("five in a row").wait(2.8f).look("all ten");
    EXPECT_EQ(game->cardCount, 10);
}, {.endsAlone = true}};                             // thunder shakes the plane, and may shake it into what flies there
}

TEST(Airplane, ItStaysInSightAndAThundercloudHoldsItForTwoSeconds) {
    Child child(airplane);
    child.begin();
    auto game = takeHold(child);
    auto plane = child.thing("plane1-*")->parent();
    child.move({0, H}).step();
    // The finger is in the corner, but the plane stops short of it.
    EXPECT_EQ(plane->position, Point(50, 564));

    fly(child, [&] { return game->isStuck; }, false);
    Point struck = (child.wait(0.3f), plane->position);
    // Now 0.3 + 1.4 = 1.7 seconds after the stroke it still has to hang there; with 0.4 more it is
    // past two seconds and follows again.
    child.move({900, 60}).wait(1.4f);
    EXPECT_EQ(plane->position, struck);
    child.wait(0.4f).move({800, 60}).step();
    EXPECT_TRUE(game->isRecovering);
    EXPECT_NEAR(plane->position.x, 800, 3);
}

TEST(Airplane, BetweenTheTwoRowsItMeetsNeither) {
    Child child(airplane);
    child.begin();
    auto game = takeHold(child);
    // 300 times 0.2 seconds make a minute. The height changes by 1 each time, so the finger keeps
    // moving without really steering.
    for (int i = 0; i < 300; i++) child.move({200, 299 + i % 2}).wait(0.2f);
    EXPECT_LT(game->cardCount, 5) << "in a minute, and without steering";
}
