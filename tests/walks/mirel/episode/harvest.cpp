#include "Mirel/episode/season3/GameMirel03_06.h"
#include "Walk.h"

namespace {
// Into the lane of the nearest such thing ahead, and on for a moment.
void chase(Child& child, Node* plane, const char* what) {
    std::optional<Point> next;
    for (auto& thing : child.things(what))
        if (auto at = thing->worldBox().middle(); at.x > plane->position.x && (!next || at.x < next->x)) next = at;
    if (next && std::abs(next->y - plane->position.y) > 30) child.drag(plane, Point(260, next->y), 0.1f);
    child.wait(0.12f);
}
}

const Walk walk{"harvest", {Theme::Mirel, 6, 11}, [](Child& child) {
    auto game = child.game<GameMirel03_06>();
    auto plane = child.wait(0.1f).thing("apple_b_*.png");
    auto chaseUntil = [&](const char* what, auto holds) {
        for (int tries = 0; !holds(); tries++) {
            if (tries == 3000) throw std::runtime_error(fmt::format("Chased {} in vain", what));
            chase(child, plane, what);
        }
    };
    auto isFull = [&] { return game->apples == 40; };
    child.wait(6).look("apples ahead").wait(15);
    EXPECT_EQ(game->apples, 7) << "who steers nowhere picks nothing";
    child.down({700, 300}).up({700, 300}).until([&] { return plane->scale.x > 1.05f; }, 6);   // it goes on beckoning, still between the lanes
    chaseUntil("apple_c_4.png", [&] { return game->isStunned || isFull(); });
    if (game->isStunned) {
        child.wait(0.4f).look("dizzy");
        Point stuck = plane->position;
        int before = game->apples;
        child.drag(Point(500, 300), Point(600, 200));
        EXPECT_EQ(plane->position, stuck);
        child.until([&] { return game->apples != before || !game->isStunned; }, 2);
        EXPECT_TRUE(game->isImmune) << "no apple counts before it has come to";
    }
    chaseUntil("apple_c_2.png", [&] { return game->isBoosted || isFull(); });
    if (game->isBoosted) child.wait(0.6f).look("a golden apple");
    chaseUntil("apple_c_1.png", [&] { return game->apples >= 32; });
    child.look("nearly all");
    chaseUntil("apple_c_1.png", isFull);
    child.wait(1.2f).look("down to the farm");
    EXPECT_EQ(plane->scale.x, 1);
    EXPECT_EQ(plane->opacity, 255);
    EXPECT_FALSE(child.sees("apple_c_*.png"));
}, {.endsAlone = true}};                             // a plane that was left in a lane goes on picking
