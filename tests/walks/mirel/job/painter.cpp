#include "Mirel/job/GamePainter.h"
#include "Walk.h"

namespace {
// To and fro along so many of ten rows, with the finger below and to the right of the bristles.
void paint(Driver& child, int from, int to) {
    std::vector<Point> way;
    for (int row = from; row < to; row++)
        for (int side : {row % 2, 1 - row % 2}) way.push_back({143 + 360.f * side, 447 - 40.f * row});
    child.trace(way, 0.4f * (to - from));
}

const Walk walk{"painter", {Theme::Mirel, 2, 4}, [](Child& child) {
    child.wait(1).look("a sketch").drag({900, 300}, {200, 300});
    for (int picture = 0; picture < 5; picture++) {
        paint(child.wait(0.2f), 0, 5);
        if (picture < 2) child.wait(0.2f).down({300, 260}).wait(0.1f).look(picture ? "the next friend" : "half painted").up({300, 260});
        child.wait(1);
        EXPECT_EQ(child.game()->cardCount, picture);
        paint(child, 5, 10);
        child.wait(1.2f);
        if (picture == 0) child.look("a portrait");
        child.wait(1.6f);
    }
    EXPECT_EQ(child.game()->cardCount, 5);
}};
}
