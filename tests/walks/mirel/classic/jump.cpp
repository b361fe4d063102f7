/*
 * Steers a climbing robot by holding a finger at the left or right edge of the screen. Climber
 * looks for the next cloud above, turns its distance into a side and changes the finger only when
 * that side changes. The walk climbs on to the tenth card; the tests check the steering itself,
 * and that clouds are there again after a fall to the ground.
 */
#include "Mirel/classic/GameJump.h"
#include "Walk.h"

namespace {
constexpr GameId jump{Theme::Mirel, 0, 8};

// Holds a finger on the side where the robot shall go, and lifts it when it is there.
struct Climber {
    Child& child;
    // Members are set in the order they are declared, and the robot's line waits on game, so game
    // has to stand before it.
    GameJump* game = child.game<GameJump>();
    Node* robot = child.until([&] { return game->isStarted; }, 4).thing("nemt.png")->parent();
    int side = 0;

    // Side is -1, 0 or 1, and 0 means no finger is down. The old finger is lifted and four steps
    // pass before the other side is pressed.
    void steer(int to) {
        auto edge = [](int side) { return Point(W / 2 + side * (W / 2 - 10), 50); };
        if (to == side) return;
        if (side) child.up(edge(side)).steps(4);
        if ((side = to)) child.down(edge(side));
    }
    void towards(float x) {
        float way = x - robot->position.x;
        // It starts at 60 away but stops only within 25, so the finger does not flutter: at 40
        // away a held finger stays and a lifted one stays up.
        steer(std::abs(way) < (side ? 25 : 60) ? 0 : way < 0 ? -1 : 1);
    }
    // Always to the next cloud above.
    void climb(const std::function<bool()>& isThere) {
        child.until([&] {
            auto clouds = child.steps(2).things("cloud.png");
            // The first in the list that is more than 15 above the robot's ground, so this counts
            // on clouds being listed from the lowest up.
            auto next = std::ranges::find_if(clouds, [&](auto& cloud) { return cloud->position.y > game->baseHeight + 15; });
            if (side == 0 && !game->isFever && robot->position.y > game->baseHeight + 20) return isThere() || game->isGameOver;   // it sets off from a cloud
            // In a fever, or with no cloud above, it heads for the middle.
            towards(next == clouds.end() || game->isFever ? W / 2 : (*next)->position.x);
            return isThere() || game->isGameOver;
        }, 900);
        // No finger may stay down, as the caller goes on with waits and other touches.
        steer(0);
    }
};

const Walk walk{"jump", jump, [](Child& child) {
    Climber climber{child};
    auto game = climber.game;
    child.wait(1.4f).look("on the ground");
    climber.climb([&] { return game->baseHeight > 700; });
    child.wait(0.5f).look("up the clouds");
    climber.climb([&] { return game->isFever; });
    child.wait(1.2f).look("a rocket");
    climber.climb([&] { return game->cardCount >= 3 && !game->isFever; });
    child.wait(1).look("high up");
    // This goal is never reached, so the climb ends with the game.
    climber.climb([] { return false; });
    child.wait(0.6f).look("five in a row").wait(2.5f).look("to the moon");
    EXPECT_EQ(game->cardCount, 10);
}};
}

TEST(Jump, GoesWhereAFingerIsHeld) {
    Child child(jump);
    child.begin();
    auto game = child.game<GameJump>();
    auto robot = child.until([&] { return game->isStarted; }, 4).down({900, 300}).wait(1).thing("nemt.png")->parent();
    EXPECT_GT(robot->position.x, 700);
    child.up({900, 300}).hold({960, 50}, 1);
    float edge = robot->position.x;
    // The finger moves 20 inwards, and the robot at the edge must not follow it back.
    child.hold({940, 50}, 0.3f);
    EXPECT_EQ(robot->position.x, edge) << "its arrow never leads away from the edge";
}

TEST(Jump, AfterAFallToTheGroundThereIsAWayUpAgain) {
    Child child(jump);
    child.begin();
    Climber climber{child};
    auto game = climber.game;
    climber.climb([&] { return game->baseHeight > 2500 && !game->isFever; });
    // With every cloud out of reach it falls to the ground at 50; from there the climb has to work
    // again.
    for (auto& cloud : child.thing("cloud.png")->parent()->children()) cloud->position.x = -500;   // as if it missed them all
    climber.robot->position.x = 210;               // between the columns of letters and rockets
    child.until([&] { return game->baseHeight == 50; }, 20);
    climber.climb([&] { return game->baseHeight > 500; });
}
