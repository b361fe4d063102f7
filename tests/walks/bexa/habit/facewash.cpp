#include "Bexa/habit/GameWashFaceBexa.h"
#include "Walk.h"

namespace {
constexpr Point nose{510, 360};
constexpr auto bather = "[12].json";

const Walk walk{"facewash", {Theme::Bexa, 1, 5}, [](Child& child) {
    auto cards = [&] { return child.game()->cardCount; };
    child.wait(1.5f).look("muddy").down({960, 100}).move(nose).wait(1);
    EXPECT_FALSE(child.sees("1_b_1.png")) << "a touch that begins below the shower brings no water";
    child.up(nose).down(nose).wait(2.5f).look("wetting").until([&] { return cards() == 1; }).up(nose).wait(2.2f).look("wet");

    child.rub(bather, [&] { return cards() == 2; }, "1_c_3.png").until([&] { return cards() == 2; }, 2).wait(2.2f).look("soaped");
    child.down(nose).wait(0.9f).look("rinsing").up(nose);
    for (int i = 0; i < 6 && cards() < 3; i++) child.drag({500, 500}, {500, 240}, 3);
    child.until([&] { return cards() == 3; }, 2).wait(2.2f);

    child.down(Aim("*_c_2.png").at());
    for (int i = 0; i < 300; i++) {
        child.move(nose + Point(i % 2 ? 60 : 90, -70)).step();
        if (i == 100) child.look("drying");
    }
    EXPECT_FALSE(child.sees("*_e_1.png")) << "the towel is back";
    child.up(nose).wait(2.6f).look("clean");
    EXPECT_EQ(cards(), 4);
}};
}
