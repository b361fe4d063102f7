#include "Mirel/job/GameDentist.h"
#include "Walk.h"

namespace {
void tapEach(Child& child, const char* name, size_t count, const char* look, float lookAfter = 0.4f) {
    auto targets = child.things(name);
    ASSERT_EQ(targets.size(), count) << name;
    for (auto target : targets) {
        child.tap(target).wait(lookAfter);
        if (target == targets[1]) child.look(look);
        child.wait(1.2f);
    }
    child.wait(2.5f);
}

void pullEach(Child& child, const char* name, float length) {
    auto pieces = child.things(name);
    for (auto piece : pieces) {
        float way = piece->position.y > 300 ? -1 : 1;
        child.drag(piece, piece->position + Point{0, 60 * way}).wait(0.2f);
        child.drag({500, 300}, {500, 300 + (length - 1) * way}).wait(0.2f).drag({500, 300}, {500, 300 - 60 * way}).wait(0.2f);
        EXPECT_EQ(piece->opacity, 255) << "neither the choosing finger, nor too short a stroke, nor the wrong way";
        if (piece == pieces[1]) child.look("pull");
        child.drag({500, 300}, {500, 300 + (length + 5) * way}).wait(0.8f);
    }
    child.wait(3);
}

const Walk walk{"dentist", {Theme::Mirel, 2, 7}, [](Child& child) {
    static bool wasDabu;
    bool isDabu = child.sees("dabu_back.png");
    if (child.round == 1) { EXPECT_NE(isDabu, wasDabu); }
    wasDabu = isDabu;
    tapEach(child, isDabu ? "dabu_a_*" : "kuk_b_*", 7, "germs");
    if (isDabu) {
        pullEach(child, "dabu_b_?.png", 20);
        tapEach(child, "dabu_c_?.png", 5, "tartar");
    } else {
        tapEach(child, "move_tool_2_point*", 4, "jelly");
        pullEach(child, "kuk_a_2_black_*", 40);
        tapEach(child, "a_2_white_*", 4, "new teeth", 0.15f);
    }
    child.rub(Rect(260, 350, 400, 180), {}, 25).wait(0.2f).look("brushing");
    for (int tries = 0; tries < 60 && child.sees("plaque.png"); tries++) {
        Point grip = child.thing("plaque.png")->position + Point{90, 0};
        child.drag(grip + Point{0, 10}, grip).wait(0.15f);
    }
    EXPECT_FALSE(child.wait(3).sees("plaque.png"));
    child.down({600, 440}).wait(1).look("foam and water").up({600, 440}).wait(1.2f);
    for (auto foam : child.things("dabu_move_tool_4_1.png"))
        if (foam->isRunning() && !foam->isActing()) child.hold(foam->position + Point{70, 60}, 0.6f).wait(0.1f);
    child.wait(5).look("clean");
    EXPECT_EQ(child.game()->cardValues.size(), 5u);
}};
}
