#include "Mirel/song/dance/SongGame_6.h"
#include "driver/Sight.h"
#include "hub/ThemeScene.h"
#include "song.h"

namespace {
constexpr GameId danceSong{Theme::Mirel, 7, 5};

const std::string buttons = "dance_1_i_*-1.png", colours = "dance_2_q_*";

// The one with the shape that stands in the middle lamp's light
Ref<Node> dueButton(Child& child) {
    child.until([&] { return child.sees("dance_1_d_*"); }).wait(0.9f);
    return sight::shownIn(Aim("dance_1_d_*").box(), child.things(buttons));
}

void danceAfterMirel(Child& child) {
    Ref<DanceSteps> game = child.first<DanceSteps>();
    child.until([&] { return child.sees("dance_1_g_6.png"); }).wait(0.4f).look("Mirel shows a step");
    auto due = dueButton(child);
    auto all = child.things(buttons);
    child.tap(all[all[0] == due]).wait(0.4f).look("not that one").wait(1);
    for (int level = 0; level < 3; level++) {
        ASSERT_EQ(game->level, level);
        for (int step = 0; step < (level ? 3 : 2); step++) {
            auto due = dueButton(child);
            EXPECT_EQ(child.things(buttons).size(), level + 3u);
            if (level == 0 && step == 1) {           // no wave goes along them any more
                auto beats = [](auto& button) { return button->parent()->scale.x > 1.05f; };
                child.until([&] { return std::ranges::any_of(child.things(buttons), beats); });
                EXPECT_TRUE(beats(due));
            }
            if (level == 2 && step == 1) child.look("the child's turn");
            child.tap(due).wait(1.2f);
        }
    }
}

void makeUpADance(Child& child) {
    Ref<DanceColours> game = child.first<DanceColours>();
    auto all = child.look("twelve empty places").things(colours);
    for (int i = 0; i < 12; i++) {
        if (i == 1) child.tap(all[5]);              // of two taps during a dance only the last counts
        child.tap(all[i % 6]).until([&] { return game->slotCount == i + 1; }, 6).wait(0.4f);
        if (i == 3 || i == 7 || i == 10) child.look(fmt::format("colour {}", i + 1));
        if (i == 3) child.until([&] { return all[0]->parent()->scale.x > 1; }, 12);   // they beckon again
    }
    for (int tile = 2; tile <= 7; tile++) EXPECT_EQ(child.things(fmt::format("dance_2_r_{}.png", tile)).size(), 2u);
}

const Walk walk{"dance", danceSong, [](Child& child) {
    danceAfterMirel(child);
    toSecondGame(child);
    makeUpADance(child);
}, songManner};

TEST(DanceSteps, MayBeTappedFasterThanTheyAreDanced) {
    Child child(danceSong);
    child.first<SongStageGame>()->skipCallReturn();
    child.wait(2.1f);
    auto game = child.first<DanceSteps>();
    auto watch = [&] {                               // the shapes of the steps, in Mirel's order
        std::vector<int> steps;
        for (; !child.sees("dance_1_d_*"); child.wait(0.1f))
            for (int shape = 1; shape <= 5; shape++)
                if (child.sees(fmt::format("dance_1_g_{}-1.png", shape)) && (steps.empty() || steps.back() != shape)) steps.push_back(shape);
        child.wait(0.9f);
        return steps;
    };
    auto tap = [&](int shape) { child.tap(fmt::format("dance_1_i_{}-1.png", shape)).wait(0.3f); };
    for (int shape : watch()) tap(shape);
    child.wait(2);
    ASSERT_EQ(game->level, 1);

    auto steps = watch();
    for (int i : {0, 2, 1}) tap(steps[i]);
    EXPECT_TRUE(child.wait(2).sees(fmt::format("dance_1_d_{}.png", steps[1]))) << "Who taps about in haste has to look again";
}

TEST(DanceSong, ThatCannotBeginAgainLeadsToTheHub) {
    Child child(danceSong);
    Util::isGameAutoPlay = false;
    skipToSecondGame(child);
    child.first<SongStageGame>()->finishStage();
    Util::gameIndex = 99;
    EXPECT_TRUE(child.wait(2.1f).tap(512, 400).wait(4.5f).first<ThemeScene>());
}
}
