/*
 * Climbs by bouncing from tree to tree until ten letters are collected. climb steers with a finger
 * held at the left or right and lifts it before it returns, so that one climb can follow another.
 * The walk strings several together for its pictures. The test puts the hero below all that is
 * left of the forest and climbs again.
 */
#include "Bexa/play/GameJumpBexa.h"
#include "Walk.h"

namespace {
constexpr GameId treetops{Theme::Bexa, 2, 8};

// At each bounce it makes for the next higher tree top.
void climb(Child& child, const std::function<bool()>& isThere) {
    auto game = child.game<GameJumpBexa>();
    Ref<Node> hero = child.thing("jump_*.json");
    // With its own x as the goal, the hero isn't steered anywhere until a bounce picks a tree.
    float goal = hero->position.x;
    int held = 0;
    auto steer = [&](int side) {
        if (side == held) return;
        // The old press is lifted before the new one starts. Sides -1 and 1 press at x 62 and 962,
        // and 0 presses nothing.
        if (held) child.up({512 + 450 * held, 70});
        if ((held = side)) child.down({512 + 450 * held, 70});
    };
    auto before = game->state;
    child.until([&] {
        // exchange runs at every look, so before holds the state of the look before this one, and
        // a tree is chosen once per bounce.
        if (std::exchange(before, game->state) != GameJumpBexa::Rising && game->state == GameJumpBexa::Rising) {
            float wheels = hero->toWorld({0, -95}).y, nearest = H;
            for (auto& tree : child.things("jump_tree_*")) {
                Point top = tree->worldBox().middle();
                float step = top.y - wheels;
                // With the wheels at 200 and tops at 220, 300 and 420 the steps are 20, 100 and
                // 220: the first is too small, so 300 is next. If no tree fits, the old goal
                // stays.
                if (step > 35 && step < nearest) nearest = step, goal = top.x;
            }
        }
        float off = goal - hero->position.x;
        // Within 25 of the goal the finger is lifted; without this margin it would keep changing
        // sides.
        steer(std::abs(off) < 25 ? 0 : off < 0 ? -1 : 1);
        return isThere();
    }, 900);
    steer(0);
}

const Walk walk{"treetops", treetops, [](Child& child) {
    auto game = child.game<GameJumpBexa>();
    child.wait(3.1f).look("at the foot of the forest");
    climb(child, [&] { return child.things("jump_alphabet_*").size() > 1 && game->state == GameJumpBexa::Falling; });
    child.look("letters");
    climb(child, [&] { return game->lettersCollected > 0; });
    child.wait(0.7f).look("four of a kind");
    climb(child, [&] { return game->state == GameJumpBexa::RocketFlight || game->lettersCollected == 10; });
    child.look("a rocket");
    climb(child, [&] { return game->lettersCollected == 10; });
    child.until([&] { return child.sees("jump_back2.jpg"); }).wait(0.9f).look("above the trees");
}};
}

TEST(Treetops, WhoFallsAllTheWayDownCanStillClimbBack) {
    Child child(treetops);
    child.begin();
    child.wait(3.1f);
    auto game = child.game<GameJumpBexa>();
    Ref<Node> hero = child.thing("jump_*.json");
    climb(child, [&] { return hero->position.y > 4000 && game->state == GameJumpBexa::Falling; });
    float lowest = hero->position.y;
    // Starts from the hero's own height and goes through all that shares its parent, to find the
    // lowest place.
    for (auto& page : hero->parent()->children()) lowest = std::min(lowest, page->position.y);
    hero->position.y = lowest - 20;               // past the last tree of what is left of the forest
    child.wait(20);
    climb(child, [&] { return hero->position.y > lowest + 600; });
}
