#include "Bexa/job/GameHelicopter.h"
#include "Walk.h"

namespace {
constexpr auto passenger = "air_3_[c-h].json", cushion = "air_3_a.json", ambulance = "air_3_i.json";

Ref<Node> caller(const Driver& child) {
    for (auto& one : child.things("air_1-2_*.json"))
        if (one.get() != child.thing("air_1-2_i.json")) return one;
    return nullptr;
}

const Walk walk{"helicopter", {Theme::Bexa, 0, 8}, [](Child& child) {
    auto game = child.game();
    child.wait(7.6f).look("calls for help");
    while (game->cardCount < 6) {
        Ref<Node> who;
        child.until([&] { return bool(who = caller(child)); }).wait(0.6f);
        if (!who->parent()) continue;
        Point at = who->worldBox().middle();      // the helicopter may hover before it
        child.down(at).until([&] { return !who->parent(); }).wait(0.7f);
        if (game->cardCount == 0) child.look("on board");
        child.up(at).wait(2.2f);
    }
    child.until([&] { return game->cardCount == 0; }).wait(2.4f).until([&] { return child.first<ProgressBar>()->percent == 100; })
        .look("over the cushion");
    child.drag(Aim(passenger).at(), ambulance).wait(3);
    EXPECT_EQ(game->cardCount, 0);
    EXPECT_TRUE(child.first<ProgressBar>() && child.first<ProgressBar>()->visible) << "as long as nobody has landed, the arrow shows where";
    for (int saved = 0; saved < 6; saved = game->cardCount) {
        child.until([&] { return child.sees(passenger); }).drag(Aim(passenger).at(), cushion).wait(2.4f);
        if (saved == 0) child.look("to the ambulance");
        child.wait(2.6f);
        EXPECT_EQ(game->cardCount, saved + 1);
    }
}};
}
