#include "Bexa/habit/GameWashFaceBexa.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
constexpr auto bather = "[12].json", foam = "1_a_1[567].png", wetness = "[12]_a_[12][18].png";

const Walk walk{"facewash", {Theme::Bexa, 1, 5}, [](Child& child) {
    auto cards = [&] { return child.game()->cardCount; };
    child.wait(1.5f).look("muddy");
    Point nose = sight::partOf(bather, "mouth");
    child.down({960, 100}).move(nose).wait(1);
    EXPECT_FALSE(child.sees("1_b_1.png")) << "a touch that begins below the shower brings no water";
    child.up(nose).down(nose).wait(2.5f).look("wetting").until([&] { return cards() == 1; }).up(nose).wait(2.2f).look("wet");

    child.rub(bather, [&] { return cards() == 2; }, "1_c_3.png").until([&] { return cards() == 2; }, 2).wait(2.2f).look("soaped");
    child.down(nose).wait(0.9f).look("rinsing").up(nose);
    for (int i = 0; i < 60 && child.sees(foam); i++) child.hold(foam, 1);
    child.until([&] { return cards() == 3; }, 2).wait(2.2f);

    int seen = 0;
    child.rub(bather, [&, moves = 0, drops = child.thing(wetness)]() mutable {
        if (++moves == 100) child.look("drying");
        if (drops->opacity) seen = drops->opacity;
        return cards() == 4;
    }, "*_c_2.png").wait(2.6f).look("clean");
    EXPECT_EQ(cards(), 4);
    EXPECT_GT(seen, 100) << "the last drops are plain to see until the face is dry";
}};
}
