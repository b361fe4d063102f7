#include "Mirel/episode/season4/GameMirel04_06.h"
#include "Walk.h"
#include <set>

namespace {
bool isInTheWay(Child& child, float from, float to) {
    for (int kind = 1; kind <= 4; kind++)
        for (auto& thing : child.things(fmt::format("skate_d_{}.png", kind)))
            if (float x = thing->worldBox().middle().x; x > from && x < to) return true;
    return false;
}
}

// The first play begins with a child who only watches, until he has slipped on a banana peel. In the second one every jump is in time.
const Walk walk{"skating", {Theme::Mirel, 6, 20}, [](Child& child) {
    using Game = GameMirel04_06;
    auto game = child.game<Game>();
    allowMissing("heard: snd_fennic_stuck_jump");          // he would have to land on what lies in the way
    auto is = [=](Game::Move move) { return game->move == move; };
    std::set<std::string> seen;
    auto lookOnce = [&](bool isNow, const char* name, float delay) { if (isNow && seen.insert(name).second) child.wait(delay).look(name); };
    child.wait(1).look("the promenade").tap(600, 300).wait(0.4f).tap(600, 300);
    EXPECT_EQ(game->combo, 1) << "there is no jumping in the air";

    for (int tick = 0, down = 0; game->isPlayEnabled; tick++) {
        ASSERT_LT(tick, 4000) << "no finish line";
        bool isWatching = child.round == 0 && (tick < 600 || !seen.contains("a banana peel"));
        bool isDown = is(Game::Crashed) || is(Game::Sliding);
        if (isDown) { EXPECT_EQ(game->combo, 0); }
        if (is(Game::Skating)) { ASSERT_EQ(child.thing("skate_a_?.png")->rotation, 0) << "he stands upright again"; }
        ASSERT_LT(down = isDown ? down + 1 : 0, 60) << "he gets up again";
        if (game->isFever) { EXPECT_FALSE(is(Game::Crashed)) << "in a fever he kicks everything away"; }
        if (!isWatching && !game->isFever && isInTheWay(child, 340, 400)) child.tap(600, 300);
        if (child.round == 0) {
            lookOnce(is(Game::Crashed), "a crash", 0.3f);
            lookOnce(is(Game::Sliding), "a banana peel", 0.3f);
            lookOnce(game->isFever, "a fever", 0.6f);
        }
        lookOnce(is(Game::Jumping) && game->combo >= 3, "a trick", 0.35f);
        child.wait(0.05f);
    }
    EXPECT_NEAR(child.things("skate_f_*.png").back()->position.x, 418, 1) << "the gauge ends where the way does";
    child.wait(4.6f).look("the finish");
}, {.endsAlone = true}};
