#include "Mirel/episode/fennic/GameFennic01_01.h"
#include "Walk.h"

namespace {
// The colour that the bubble names, and the voice.
std::string asked(Child& child, const char* part) {
    auto texts = Dictionary::readFile(child.game()->pack("strings_game.xml"));
    for (auto colour : {"black", "blue", "green", "orange", "red", "white", "yellow"})
        if (child.shows(texts[colour])) {
            EXPECT_TRUE(child.hears(fmt::format("narr_{}_{}.mp3", part, colour))) << "the " << colour << " " << part << " is only written";
            return colour;
        }
    throw std::runtime_error("no colour is asked for");
}

void ride(Child& child, bool isFirst) {
    auto colour = asked(child, "bus");
    auto right = child.things("*_" + colour + ".json");
    ASSERT_EQ(right.size(), 4u);
    if (isFirst) {
        auto all = child.things("*_*.json");
        auto home = child.thing("a_gavi.png")->position;
        auto mirel = child.thing("a_mirel.png");
        child.tap({mirel, mirel->middle() + Point(-28, 96)}).wait(0.4f);
        EXPECT_TRUE(child.sees("a_mirel.png") && !child.sees("x.png")) << "a tap on an ear seats nobody";
        child.drag("a_gavi.png", all.back()).wait(0.5f).look("another colour");
        EXPECT_TRUE(child.sees("x.png"));
        EXPECT_EQ(child.thing("a_gavi.png")->position, home);
    }
    for (auto rider : {"a_mirel.png", "a_dabu.png", "a_gavi.png", "a_fennic.png"})
        for (auto& car : right)                          // until one is free
            if (child.sees(rider)) child.drag(rider, car).wait(0.5f);
    child.wait(1);
    if (isFirst) child.look("all aboard");
}

void shop(Child& child, bool isFirst) {
    auto colour = asked(child, "cart");
    auto right = child.things("b_" + colour + "_*.png");
    ASSERT_EQ(right.size(), 3u);
    Point cart = child.thing("c.png")->worldBox().middle();
    if (isFirst) {
        auto other = child.things(colour == "red" ? "b_green_*.png" : "b_red_*.png")[0];
        auto home = other->position;
        child.drag(other, cart).wait(0.5f).look("not that one");
        EXPECT_EQ(other->position, home);
    }
    for (auto& food : right) child.drag(food, cart).wait(0.5f);
    child.wait(0.5f);
    if (isFirst) child.look("a full cart");
}
}

const Walk walk{"market", {Theme::Mirel, 6, 0}, [](Child& child) {
    allowMissing("heard: narr_");                          // chance deals the colours
    for (int round = 0; round < 3; round++) {
        child.wait(round == 0 ? 1.5f : 6.5f);
        if (round == 0) child.look("the road");
        ride(child, round == 0);
        child.wait(5.6f);
        if (round == 0) child.look("the market");
        shop(child, round == 0);
    }
}};
