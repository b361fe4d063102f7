#include "Mirel/episode/fennic/GameChristmasFennic.h"
#include "Walk.h"
#include <map>
#include <set>

namespace {
std::string visited(Child& child) {
    for (auto name : {"gavi", "hulm", "mirel", "sisel"})
        if (child.sees(fmt::format("santa_{}_a.json", name))) return name;
    throw std::runtime_error("Santa visits nobody");
}

const std::map<std::string, const char*> presents{
    {"gavi", "santa_gavi_g.json"}, {"hulm", "santa_hulm_f.json"}, {"mirel", "santa_mirel_e.json"}, {"sisel", "santa_sisel_g.json"}};

// The first play looks at how things begin, the second at how they end.
void visit(Child& child, const std::string& name) {
    bool looksEarly = child.round == 0;
    child.tap(20, 20).wait(0.2f);
    if (looksEarly) child.look(name + "'s home");
    for (int tap = 0; tap < 4; tap++) {
        child.until([&] { return child.sees("arrow.png"); }, 4);
        if (tap == 3) child.tap(presents.at(name));        // or whoever waits beside it
        else if (looksEarly) child.tap("arrow.png");
        else child.tap(child.thing("arrow.png")->position - Point(0, 80));
        child.wait(0.2f);
        EXPECT_FALSE(child.sees("arrow.png")) << "what the arrow points at is what counts, and the arrow itself";
    }
    child.wait(3);
    if (!looksEarly) child.look(name + "'s present");
    child.wait(5);

    auto frame = [&](char kind, int k) { return fmt::format("{}_{}_{}.png", name, kind, k); };
    if (looksEarly) child.look("stickers");
    Rect first = child.thing(frame('c', 1))->worldBox();
    child.drag(frame('a', 1), Point(first.middle().x, first.y - 20)).wait(0.2f);
    EXPECT_TRUE(child.sees(frame('a', 1))) << "beside it: it goes back";
    child.drag(frame('a', 1), Aim(frame('c', 1)).at()).wait(0.3f);
    EXPECT_FALSE(child.sees(frame('a', 1))) << "anywhere on its shape";
    for (int k = 2; k <= 3; k++) {
        Point home = child.thing(frame('a', k))->position, outline = child.thing(frame('c', k))->position;
        child.down(home).step().move(outline + Point(30, 0)).step().move(home).step().up(home).wait(0.3f);
        EXPECT_EQ(child.thing(frame('b', k))->position, outline) << "it sticks before the finger lifts";
    }
    if (!looksEarly) child.look("stuck");
}
}

const Walk walk{"christmas", {Theme::Mirel, 6, 15}, [](Child& child) {
    std::set<std::string> friends;
    for (int round = 0; round < 4; round++) {
        child.wait(round == 0 ? 3.5f : 6.2f);           // it hears the narrator out
        auto name = visited(child);
        friends.insert(name);
        visit(child, name);
    }
    EXPECT_EQ(friends.size(), 4u);
}};
