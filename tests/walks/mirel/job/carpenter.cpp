#include "Mirel/job/GameCarpenter.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const Walk walk{"carpenter", {Theme::Mirel, 2, 3}, [](Child& child) {
    auto cards = [&] { return child.game()->cardCount; };
    child.wait(1).look("the saw");
    Ref<Node> saw = child.thing("1_1.png");
    Point grip = Aim(saw, {saw->middle().x, saw->size.height - 50}).at(), end = grip + Point(200, 0), hand = end + Point(80, 0);
    child.down(hand);
    for (int stroke = 2; stroke <= 29; stroke++) {
        child.move(hand = (stroke < 12 ? end : grip) + Point(stroke % 2 ? 80 : -80, 0)).wait(0.1f);
        if (stroke == 19) child.look("sawing");
    }
    child.up(hand).wait(2.5f);
    EXPECT_EQ(cards(), 0) << "one stroke is missing";
    child.tap(saw).wait(1.7f).look("sawn").until([&] { return child.sees("2_bg.jpg"); }).wait(1.5f);

    child.look("three nails").tap(200, 200).wait(1);
    auto part = [](const std::string& name) { return sight::partOf("job_carpenter_2.json", name); };
    for (int blow = 0; blow < 9; blow++) {
        EXPECT_EQ(cards(), 1);
        Point nail = part(fmt::format("nail{}", blow / 3));
        auto arrow = sight::partOf(dynamic_cast<Skeleton*>(child.thing("job_carpenter_2.json")), "arrow");
        if (arrow) { EXPECT_NEAR(arrow->x, nail.x, 30); }     // it goes while he strikes
        if (blow >= 3) { EXPECT_LT(part("nail0").y, part("nail2").y) << "it has come out again"; }
        child.tap(nail).wait(0.04f);
        if (blow == 4) child.look("a blow");
        child.wait(blow % 3 == 2 ? 1.9f : 0.7f);
    }

    child.until([&] { return child.sees("3_bg.jpg"); }, 5).wait(0.5f);
    static int lastBuild;
    int build = child.sees("3_1_1.png") ? 1 : 2;
    if (child.round > 0) { EXPECT_NE(build, lastBuild); }
    lastBuild = build;
    auto bare = fmt::format("3_{}_1.png", build);
    Rect board = Aim(bare).box();
    child.rub({board.x, board.y, board.width, board.height / 2}).wait(0.2f).look("painting");
    child.rub(bare, [&] { return cards() > 2; }).until([&] { return child.sees("4_bg_*"); }, 5).wait(0.5f).look("the pieces");

    // Each piece where an outline is most like it, or else at the next one
    const std::string inTray = "4_4_*", outlined = "4_2_*";
    child.drag(inTray, {60, 200}).wait(0.2f);
    for (int tries = 0; tries < 10 && child.sees(inTray); tries++) {
        Ref<Node> piece = child.thing(inTray);
        auto outlines = child.things(outlined);
        std::ranges::sort(outlines, std::greater(), [&](auto& it) { return sight::likeness(piece, it); });
        for (auto& outline : outlines)
            if (piece->isShown()) child.drag(piece, outline).wait(0.4f);
        if (child.things(inTray).size() == 1) child.look("nearly a bed");
    }
    EXPECT_FALSE(child.sees(outlined));
    child.wait(1.5f);
    EXPECT_EQ(child.game()->cardValues, (std::vector{0, 1, 2, 3}));
    child.until([&] { return child.sees(build == 1 ? "ed.jpg" : "ed_2.jpg"); }, 10);   // the bed that was built
}};
}
