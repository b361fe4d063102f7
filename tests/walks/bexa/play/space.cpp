/*
 * Flies a bus through space until ten cards are won, one short drag at a time. fly steers and
 * returns when its condition holds. Rigged lets the tests bring on blows, shields and friends at a
 * chosen moment. The tests look at how high the bus can go and at when its beam may be seen.
 */
#include "Bexa/play/GameSpace.h"
#include "Walk.h"

namespace {
constexpr GameId space{Theme::Bexa, 2, 7};
const std::string bus = "main_*.json", enemy = "e[mn]emy_[a-d].json", beam = "main_*24.png";

// Flies towards a present if there is one, else in line with the enemy.
void fly(Child& child, const std::function<bool()>& isThere) {
    child.until([&] {
        auto presents = child.things("item_[sf][hr]*.png"), enemies = child.things(enemy);
        // With neither presents nor enemies there is nothing to steer by, so only the condition is
        // asked.
        if (presents.empty() && enemies.empty()) return isThere();
        float y = presents.empty() ? enemies[0]->position.y - 30 : presents[0]->position.y;
        // One drag goes at most 70 up or down: with the bus at 200 and an enemy at 400 the aim is
        // 370 and the gap 170, so the finger moves from 300 to 370. The next turns make up the
        // rest.
        child.drag({300, 300}, {300, 300 + std::clamp(y - child.thing(bus)->position.y, -70.0f, 70.0f)}, 0.1f);
        return isThere();
    }, 600);
}

// Hands the bus what would otherwise come by chance.
struct Rigged : GameSpace {
    // C++ lets a derived class form pointers to protected members only through its own name, hence
    // &Rigged::. They work on a plain GameSpace, so no Rigged is ever made. Any word but shield
    // and friend means a blow.
    static void give(GameSpace* game, const std::string& what) {
        if (what == "shield") return (game->*&Rigged::raiseShield)();
        if (what == "friend") return (game->*&Rigged::welcomeFriend)();
        (game->*&Rigged::missileAnimation)();
        (game->*&Rigged::takeBlow)(true);
    }
    static bool isLastLetterComing(GameSpace* game) { return (game->*&Rigged::isBoss)() && game->*&Rigged::isCapturing; }
};

const Walk walk{"space", space, [](Child& child) {
    auto game = child.game();
    allowMissing("effect_shield");                // presents come by chance
    allowMissing("effect_friend");
    child.wait(5.2f);
    // False when first asked and true the second time, so the bus is steered for two turns.
    fly(child, [&, steps = 0]() mutable { return ++steps > 1; });
    child.look("a letter fills");
    fly(child, [&] { return child.sees("[a-z].png"); });
    child.wait(0.6f).look("a card");
    for (auto present : {"effect_shield.json", "effect_friend.json"}) {
        // Eight cards end the flight too, in case chance sends no such present.
        fly(child, [&] { return child.sees(present) || game->cardCount >= 8; });
        child.wait(1.2f).until([&] { return !child.sees("light.png"); }).look("on the way");
    }
    fly(child, [&] { return game->cardCount == 9; });
    child.wait(4).look("the king");
    fly(child, [&] { return game->cardCount == 10; });
}, {.endsAlone = true}};                          // its lamp shines by itself, and the letters come to it
}

TEST(Space, TheBusStaysInSight) {
    Child child(space);
    child.begin();
    child.wait(2).drag({300, 100}, {300, 600}, 0.5f);
    // The finger goes 500 up, but the bus must stop at this height.
    EXPECT_EQ(child.thing(bus)->position.y, 564);
}

TEST(Space, AShieldTakenWhileSmashedLetsTheFireComeBack) {
    Child child(space);
    child.begin();
    child.wait(3.7f);
    Rigged::give(child.game<GameSpace>(), "blow");
    child.wait(1.3f);
    EXPECT_FALSE(child.sees(beam));
    Rigged::give(child.game<GameSpace>(), "shield");
    child.until([&] { return child.sees(beam); }, 1);
}

TEST(Space, NothingFiresAfterTheLastLetter) {
    Child child(space);
    child.begin();
    auto game = child.game<GameSpace>();
    fly(child, [&] { return Rigged::isLastLetterComing(game); });
    // Only when the last letter listed is at z 10 do the blows and the friend come; neither may
    // bring back a beam afterwards.
    child.until([&] { return child.things("alphabet_*").back()->z == 10; });
    for (auto what : {"blow", "blow", "friend"}) Rigged::give(game, what);
    child.wait(3.5f);
    EXPECT_FALSE(child.sees(beam) || child.sees("effect_friend_2*"));
}
