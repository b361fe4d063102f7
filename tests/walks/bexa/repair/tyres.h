#pragma once
#include "Walk.h"

// How a child changes two tyres, the right one first.
inline void changeTyres(Child& child, const std::string& spare, const std::string& hubMark, const std::string& turnHint) {
    child.look("flat tyres").tap("3_a_2.png").wait(0.3f).tap("3_a_1.png").wait(3.1f).look("new tyres");
    auto spares = child.things(spare), hubs = child.things(hubMark);
    ASSERT_EQ(hubs.size(), 2u);
    child.drag(spares[0], hubs[1]).wait(0.2f);        // each fits only its own hub
    EXPECT_EQ(child.things(spare).size(), 2u);
    for (int i : {1, 0}) child.drag(spares[i], hubs[i]).wait(0.2f);
    child.wait(2).look("turn them").circle(hubs[1]->position, 60, 1.2f);
    EXPECT_EQ(child.things(turnHint).size(), 2u);               // clockwise does nothing
    for (int i : {1, 0}) child.circle(hubs[i]->position, 60, -0.6f).circle(hubs[i]->position, 105, -0.6f);   // on the arrow, too
    EXPECT_FALSE(child.sees(turnHint));
    child.look("tight");
}
