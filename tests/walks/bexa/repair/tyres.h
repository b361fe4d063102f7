#pragma once
#include "Walk.h"

// How a child changes two tyres, each on the other side.
inline void changeTyres(Child& child, const std::string& spare, const std::string& hubMark, const std::string& turnHint) {
    child.look("flat tyres").tap("3_a_2.png").wait(0.3f).tap("3_a_1.png").wait(3.1f).look("new tyres");
    auto spares = child.things(spare), hubs = child.things(hubMark);
    ASSERT_EQ(hubs.size(), 2u);
    child.drag(spares[0], {512, 120}).until([&] { return child.sees("arrow.png"); }, 6);   // back it flies, and the arrows still point
    EXPECT_EQ(child.things(spare).size(), 2u);
    for (int i : {0, 1}) child.drag(spares[i], hubs[1 - i]).wait(0.2f);
    EXPECT_FALSE(child.sees(hubMark));
    child.wait(2).look("turn them").circle(hubs[1]->position, 60, 1.2f);
    EXPECT_EQ(child.things(turnHint).size(), 2u);               // clockwise does nothing
    for (int i : {1, 0}) child.circle(hubs[i]->position, 60, -0.6f).circle(hubs[i]->position, 105, -0.6f);   // on the arrow, too
    EXPECT_FALSE(child.sees(turnHint));
    child.look("tight");
}
