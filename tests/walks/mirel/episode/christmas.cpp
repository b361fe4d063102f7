#include "Mirel/episode/fennic/GameChristmasFennic.h"
#include "Walk.h"
#include "driver/Sight.h"
#include <set>

namespace {
const std::string tiles = "*_a_?.png";

// Out of its tile a sticker is seen as it is, and so is the place that waits for it.
Ref<Node> placeFor(Child& child, const Ref<Node>& tile) {
    child.down(tile->position).step();
    Ref<Node> sticker = child.thing("*_b_?.png"), place = std::ranges::max(child.things("*_c_?.png"), {}, [&](auto& it) { return sight::likeness(sticker, it); });
    child.up(tile->position).step();
    return place;
}

// The first play looks at how things begin, the second at how they end.
void visit(Child& child, int number) {
    bool looksEarly = child.round == 0;
    child.tap(20, 20).wait(0.2f);
    if (looksEarly) child.look(fmt::format("home {}", number));
    for (int tap = 0; tap < 4; tap++) {
        child.until([&] { return child.sees("arrow.png"); }, 4);
        if (tap == 3) child.tap("santa_*.json");           // the present lies in front; or whoever waits beside it
        else if (looksEarly) child.tap("arrow.png");
        else child.tap(sight::below("arrow.png"));
        child.wait(0.2f);
        EXPECT_FALSE(child.sees("arrow.png")) << "what the arrow points at is what counts, and the arrow itself";
    }
    child.wait(3);
    if (!looksEarly) child.look(fmt::format("present {}", number));
    child.wait(5);

    if (looksEarly) child.look("stickers");
    for (auto& tile : child.things(tiles)) {
        auto place = placeFor(child, tile);
        Rect box = place->worldBox();
        if (tile == child.things(tiles).front()) {
            child.drag(tile, Point(box.middle().x, box.y - 20)).wait(0.2f);
            EXPECT_TRUE(tile->isShown()) << "beside it: it goes back";
            child.drag(tile, place).wait(0.3f);
            EXPECT_FALSE(tile->isShown()) << "anywhere on its shape";
        } else {
            Point home = tile->position;
            child.down(home).step().move(place->position + Point(30, 0)).step().move(home).step().up(home).wait(0.3f);
            EXPECT_FALSE(tile->isShown()) << "it sticks before the finger lifts";
        }
    }
    if (!looksEarly) child.look("stuck");
}
}

const Walk walk{"christmas", {Theme::Mirel, 6, 15}, [](Child& child) {
    std::set<std::string> friends;
    for (int number = 1; number <= 4; number++) {
        child.wait(number == 1 ? 3.5f : 6.2f);          // it hears the narrator out
        friends.insert(sight::nameOf(child.thing("santa_*_a.json")));
        visit(child, number);
    }
    EXPECT_EQ(friends.size(), 4u);
}};
