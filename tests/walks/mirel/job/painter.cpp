#include "Mirel/job/GamePainter.h"
#include "Walk.h"
#include "draw/Canvas.h"

namespace {
const Walk walk{"painter", {Theme::Mirel, 2, 4}, [](Child& child) {
    Rect paper = child.wait(1).look("a sketch").things("color_*").front()->worldBox();
    child.drag(child.first<Skeleton>(), paper.middle());
    EXPECT_TRUE(child.sees("brush.png")) << "who begins beside the paper takes no brush";
    for (int picture = 0; picture < 5; picture++) {
        child.wait(0.2f).rub({paper.x, paper.middle().y, paper.width, paper.height / 2});
        if (picture < 2) child.wait(0.2f).down(paper.middle()).wait(0.1f).look(picture ? "the next friend" : "half painted").up(paper.middle());
        child.wait(1);
        EXPECT_EQ(child.game()->cardCount, picture);
        child.rub(child.first<Canvas>(), [&] { return child.game()->cardCount > picture; });
        child.wait(1.2f);
        if (picture == 0) child.look("a portrait");
        child.wait(1.6f);
    }
    EXPECT_EQ(child.game()->cardCount, 5);
}};
}
