#include "Mirel/job/GameDentist.h"
#include "Walk.h"

namespace {
// The first one is what the tool is dragged to.
void treatEach(Child& child, const char* tool, const char* name, size_t count, const char* look, float lookAfter = 0.4f) {
    auto untreated = [&] {
        auto left = child.things(name);
        std::erase_if(left, [](auto& target) { return target->opacity < 255; });
        return left;
    };
    EXPECT_EQ(untreated().size(), count) << name;
    for (int taps = 0; taps < 20; taps++) {
        auto left = untreated();
        if (left.empty()) break;
        taps == 0 ? child.drag(tool, left[0]) : child.tap(left[0]);
        child.wait(lookAfter);
        if (taps == 1) child.look(look);
        child.wait(1.2f);
        if (taps == 0) { EXPECT_EQ(untreated().size(), count - 1) << tool; }
    }
    child.wait(2.5f);
}

void pullEach(Child& child, const char* name, float length) {
    auto pieces = child.things(name);
    for (auto piece : pieces) {
        float way = piece->position.y > 300 ? -1 : 1;
        Point grip = Aim(piece).at();
        bool isInOneStroke = piece == pieces[0];
        child.drag(grip, grip + Point(0, (isInOneStroke ? length + 5 : length - 1) * way)).wait(0.2f);
        EXPECT_EQ(piece->opacity < 255, isInOneStroke);
        if (isInOneStroke) {
            child.wait(0.6f);
            continue;
        }
        Point tool = Aim("*_move_tool_*").at();
        auto pull = [&](float points) { return Aim(tool + Point(0, points * way)); };
        child.drag(tool, pull(length - 1)).wait(0.2f).drag(tool, pull(-60)).wait(0.2f);
        EXPECT_EQ(piece->opacity, 255) << "neither too short a stroke, nor the wrong way";
        if (piece == pieces[1]) child.look("pull");
        child.drag(tool, pull(length + 5)).wait(0.8f);
    }
    child.wait(3);
}

const Walk walk{"dentist", {Theme::Mirel, 2, 7}, [](Child& child) {
    static bool wasDabu;
    bool isDabu = child.wait(1).sees("dabu_back.png");
    if (child.round == 1) { EXPECT_NE(isDabu, wasDabu); }
    wasDabu = isDabu;
    treatEach(child, isDabu ? "dabu_tool_1.png" : "kuk_tool_1.png", isDabu ? "dabu_a_*" : "kuk_b_*", 7, "germs");
    if (isDabu) {
        pullEach(child, "dabu_b_?.png", 20);
        treatEach(child, "dabu_tool_3.png", "dabu_c_?.png", 5, "tartar");
    } else {
        treatEach(child, "kuk_tool_2.png", "move_tool_2_point*", 4, "jelly");
        pullEach(child, "kuk_a_2_black_*", 40);
        treatEach(child, "kuk_tool_4_1.png", "a_2_white_*", 4, "new teeth", 0.15f);
    }
    auto specks = child.things("plaque.png");
    for (auto speck : specks) {
        if (!speck->isRunning()) continue;
        if (speck == specks[20]) {
            Point finger = Aim(speck).at();
            child.down(finger).look("brushing").up(finger);
        }
        child.rub(speck);
    }
    child.wait(3);
    for (bool isFirst = true; auto foam : child.things("dabu_move_tool_4_1.png")) {
        if (!foam->isRunning() || foam->isActing()) continue;
        Point finger = Aim(foam).at();
        child.down(finger).wait(0.6f);
        if (std::exchange(isFirst, false)) child.look("foam and water");
        child.up(finger).wait(0.1f);
    }
    child.wait(5).look("clean");
    EXPECT_EQ(child.game()->cardValues.size(), 5u);
}};
}
