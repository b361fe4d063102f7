#include "Mirel/episode/fennic/GameFennic01_07.h"
#include "Walk.h"

namespace {
// Three of one kind and one of the other: first a wrong one is tried, then the odd one.
void findOdd(Child& child, const std::string& name, const std::vector<std::string>& kind, const std::vector<std::string>& otherKind) {
    auto seen = [&](auto& names) {
        std::vector<Ref<Node>> all;
        for (auto& one : names)
            for (auto& thing : child.things(one)) all.push_back(thing);
        return all;
    };
    auto odd = seen(kind), alike = seen(otherKind);
    if (odd.size() > alike.size()) std::swap(odd, alike);
    ASSERT_EQ(odd.size(), 1u);
    ASSERT_EQ(alike.size(), 3u);

    bool isShown = child.round == 0;
    child.hold(alike[0], 0.1f).wait(0.4f);              // the choice follows a finger that rolls
    if (isShown) child.look(name);
    EXPECT_TRUE(child.sees("x.png"));
    child.wait(1).drag(odd[0]->worldBox().middle(), Point(1000, 300)).wait(0.3f);
    EXPECT_FALSE(child.sees("o.png")) << "a finger that slides off chooses nothing";
    if (!isShown && child.sees("catch_d.json")) child.drag(odd[0]->worldBox().middle(), "catch_d.json").wait(0.8f);   // to Fennic's lens
    else child.hold(odd[0], 0.1f).wait(0.8f);
    if (!isShown) child.look(name + ", found");
    EXPECT_TRUE(child.sees("o.png"));
}
}

const Walk walk{"detective", {Theme::Mirel, 6, 6}, [](Child& child) {
    for (int half = 0; half < 2; half++) {
        child.wait(half == 0 ? 4 : 7.2f);
        findOdd(child, "the shelf", {"catch_b_*.png"}, {"catch_c_*.png"});
        child.wait(7);
        findOdd(child, "butterflies", {"color_1_*.json"}, {"color_2_*.json"});
        child.wait(6.4f);
        if (child.round == 1) child.look("here they come");
        child.wait(2.2f);
        findOdd(child, "animals", {"animal_a.json", "animal_b.json", "animal_c.json"}, {"animal_d.json", "animal_e.json", "animal_f.json"});
    }
}};
