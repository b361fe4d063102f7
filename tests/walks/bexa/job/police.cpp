/*
 * Drags a beam of light over a hider eight times and counts a card for each find. The walk first
 * drags from beside the light, which must win nothing, then from the light itself. Two tests play
 * the same game: one for the angle of the beam, one for a finger that rests on the hider.
 */
#include "Bexa/job/GamePoliceCar.h"
#include "Walk.h"

namespace {
constexpr Point middle{W / 2, H / 2};

const Walk walk{"police", {Theme::Bexa, 0, 2}, [](Child& child) {
    child.wait(3).look("a dark street");
    for (int visit = 0; visit < 8; visit++) {
        Rect seen = Aim("police_a.json").box();
        // The factor runs through -1, 0 and 1: with a width of 200 the point lies 80 left of his
        // middle, on it, or 80 right.
        Point hider = seen.middle() + Point{(visit % 3 - 1) * seen.width * 0.4f, 0};     // his bonnet, his boot, or between
        child.drag(middle + Point{0, -130}, hider).wait(4);          // beside the light: it stays where it is
        EXPECT_EQ(child.game()->cardCount, visit);
        child.drag(visit % 2 ? Aim("police_c.png") : Aim(middle), hider).wait(1);
        if (visit < 4) child.look(fmt::format("found {}", visit + 1));
        child.wait(1.6f);
        if (visit == 0) child.look("a card");
        if (visit < 7) child.wait(6.5f);
    }
}};
}

TEST(Police, AFingerOnTheLampKeepsTheBeamAsItWas) {
    auto child = play({Theme::Bexa, 0, 2});
    auto beam = child.wait(3).tap(512, 300).wait(5).thing("police_c.png");
    child.down(middle).move(beam->position + Point{30, -30}).step();
    float before = beam->rotation;
    EXPECT_NEAR(before, 52, 0.1);
    child.move(beam->position).step();
    EXPECT_EQ(beam->rotation.x, before);
}

TEST(Police, AFingerThatLiesStillOnHimHasFoundHim) {
    auto child = play({Theme::Bexa, 0, 2});
    auto game = child.first<GamePoliceCar>();
    Rect seen = Aim(child.wait(3).tap(512, 300).wait(5).thing("police_a.json")).box();
    // copysign picks the side that faces the middle of the screen, 20 beyond his edge: if he is at
    // 800 and 100 wide, that is 70 to the left, at 730.
    Point beside{seen.middle().x + std::copysign(seen.width / 2 + 20, middle.x - seen.middle().x), seen.middle().y};
    child.trace({middle, beside}).wait(3);
    EXPECT_EQ(game->cardCount, 0);
    child.hold(seen.middle(), 0.5f).wait(3);
    EXPECT_EQ(game->cardCount, 1);
}
