/*
 * Takes a field from stumps to harvest: sawing, ploughing, sowing, shooing birds and loading
 * pumpkins. The number of pictures in sight tells how far a stage has come, and some wrong moves
 * are tried before the right ones. The loops of taps and drags end after 12 turns at the latest,
 * so a stage that stalls can't hold up the walk.
 */
#include "Bexa/job/GameTractor.h"
#include "pausing.h"

namespace {
constexpr auto tractor = "1_e.json", stump = "tractor_1_f_2.png", pumpkin = "tractor_2_b.png", truck = "2_c.json", bird = "1_h.json";

const Walk walk{"tractor", {Theme::Bexa, 0, 4}, [](Child& child) {
    child.wait(3.5f).drag(stump, "1_a.json").wait(3);
    EXPECT_EQ(child.things(stump).size(), 6u) << "a finger that slides off cuts nothing";
    child.drag(tractor, stump).wait(3);
    EXPECT_EQ(child.things(stump).size(), 5u) << "but the tractor saws one to which it is brought";
    for (int i = 0; i < 12 && child.sees(stump); i++) {
        child.tap(stump).wait(0.4f);
        if (i == 1) child.look("sawing");
        if (i == 2) takeABreak(child);
        child.wait(2.2f);
    }
    child.wait(6.5f).down({400, 200}).move({500, 210}).move({640, 200}).wait(0.3f).look("ploughing").up({640, 200}).finish().wait(7.5f);

    auto sprouts = [&] { return child.things("1_f.json").size(); };
    child.trace({{305, 147}, {900, 147}}, 2);
    EXPECT_EQ(sprouts(), 8u) << "a row is sown from its first hole on";
    // The lambda is mutable because it keeps hasLooked: the picture is taken once, at the ninth
    // sprout, the first one after a row of eight. Three such rows make the 24 that end the
    // rubbing.
    child.rub("tractor_1_f_3.png", [&, hasLooked = false]() mutable {
        if (sprouts() >= 9 && !std::exchange(hasLooked, true)) child.look("sowing");
        return sprouts() == 24;
    }).wait(10.5f).look("sunshine").wait(8);
    for (int i = 0; i < 12 && child.game()->cardCount < 4; i++) {
        if (child.sees(bird)) child.tap(Aim(bird).at()).wait(0.5f);
        if (i == 0) child.look("shoo");
        if (i == 1) takeABreak(child);
        child.wait(3.5f);
    }

    // One drag takes the front pumpkin of the list to the truck, the other takes a pumpkin to bare
    // ground; neither may load anything.
    child.wait(5.3f).look("the harvest").drag(child.things(pumpkin).front(), truck).drag(pumpkin, Point{300, 450}).wait(2);
    EXPECT_TRUE(child.thing(truck)->children()[0]->children().empty()) << "only the top one, only onto the truck";
    // A loaded pumpkin hangs two levels below the truck, so its parent's parent tells.
    auto isLoose = [&](auto& one) { return one->parent()->parent() != child.thing(truck); };
    for (int i = 0; i < 12 && std::ranges::any_of(child.things(pumpkin), isLoose); i++) child.drag(pumpkin, truck).wait(1);
    EXPECT_EQ(child.things(pumpkin).size(), 6u);
    child.look("loaded").wait(2).look("a card");
}, {.plays = 1}};
}
