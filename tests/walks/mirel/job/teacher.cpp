#include "Mirel/job/GameTeacher.h"
#include "Walk.h"

namespace {
// Works out what the blackboard asks: the picture of the answer, and its card.
std::pair<std::string, int> solve(Child& child) {
    auto onBoard = [&](const std::string& frame, float from = 0, float to = W) {
        return std::ranges::any_of(child.things(frame), [&](auto& one) {
            return Rect(from, 250, to - from, 300).has(one->worldBox().middle());
        });
    };
    for (int card = 17; auto animal : {"butterfly", "cock", "frog", "lion", "deer"})
        for (int age : {1, 2}) {
            if (onBoard(fmt::format("e_animal_{}_{}.png", animal, 3 - age))) return {fmt::format("e_animal_{}_{}.png", animal, age), card};
            card++;
        }
    if (onBoard("d_color_*")) {
        if (!onBoard("d_color_blue.png")) return {"d_color_orange.png", 12};
        return onBoard("d_color_red.png") ? std::pair{"d_color_purple.png", 16} : std::pair{"d_color_green.png", 14};
    }
    int result = 0;
    for (int n = 1; n <= 10; n++) {
        auto frame = fmt::format("d_*_{}.png", n);
        result += n * onBoard(frame, 0, 430) + n * onBoard(frame, 430) * (child.sees("c_symbol_2.png") ? -1 : 1);
    }
    return {fmt::format("d_number_{}.png", result), result};
}

const Walk walk{"teacher", {Theme::Mirel, 2, 6}, [](Child& child) {
    child.wait(1.2f).look("a pupil comes");
    for (int right = 0; right < 8; right++) {
        child.until([&] { return child.sees("c_symbol_5.png"); }).wait(0.3f);
        if (right == 2) {
            Ref<Node> mark = child.thing("c_symbol_5.png");
            child.tap(Aim(solve(child).first).box().middle().x < 300 ? 416 : 216, 88).wait(0.6f).look("not quite");
            child.until([&] { return !mark->isRunning(); }).wait(0.2f);
            EXPECT_EQ(child.game()->cardCount, right);
        }
        auto [answer, card] = solve(child);
        if (right % 4 < 2) child.look(fmt::format("question {}", right + 1));
        child.tap(answer).wait(1.1f);
        if (right == 0) child.look("right");
        child.until([&] { return child.game()->cardCount > right; }, 5);
        EXPECT_TRUE(child.sees(fmt::format("{}.png", card))) << answer;
        if (right == 5) child.look("a card");
    }
}};
}
