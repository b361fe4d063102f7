#include "Mirel/song/eating/SongGame_16.h"
#include "belt.h"

namespace {
constexpr GameId eatingSong{Theme::Mirel, 8, 5};
const std::string dishes = "eat_1_c_*", guest = "eat_1_[e-h].json";

// The picture in the guest's bubble; the belt is lower.
std::string wish(const Child& child) {
    std::string name;
    for (auto& dish : child.things(dishes))
        if (dish->worldBox().middle().y > 250) name = sight::nameOf(dish);
    return name;
}

void serveAll(Child& child) {
    auto isWished = [&](auto& dish) { return wish(child) == dish; };
    for (int turn = 0; turn < 4; turn++) {
        child.until([&] { return !wish(child).empty(); }).wait(1);
        if (turn == 3) child.look("the last guest");
        if (turn == 0) {
            auto asked = wish(child);
            child.look("a wish");
            serve(child, dishes, guest, std::not_fn(isWished));
            child.look("not that one");
            EXPECT_EQ(wish(child), asked);
        }
        for (int dish = 0; dish < 2; dish++) {
            serve(child, dishes, guest, isWished);
            if (turn == 0 && dish == 1) child.look("munch");
            child.wait(0.6f);                        // until the next wish is there
        }
        EXPECT_EQ(wish(child), "");
        if (turn == 0) child.wait(0.3f).look("full");
    }
}

// It jumps when something hangs high just ahead, until it has had enough.
void eatAlong(Child& child) {
    auto eater = child.thing("eat_[a-d].json");
    auto isWorthAJump = [&](auto& food) {
        Point ahead = food->position - eater->position;
        return ahead.x > 150 && ahead.x < 260 && ahead.y > 150;
    };
    auto isThere = [&] { return child.sees("eat_[a-d][2-6].json"); };
    int jumps = 0;
    for (int glances = 0; glances < 900 && !isThere(); glances++) {
        if (std::ranges::any_of(child.things("food"), isWorthAJump)) {
            child.tap(700, 300);
            if (++jumps == 2) child.look("a jump");
            child.wait(0.15f);
        }
        child.wait(0.1f);
    }
    child.until(isThere, 1).wait(0.6f).look("the goal");
    child.until([&] { return !child.first<RunGameLayer_songGame>(); }, 4);   // nothing goes on under the ending
}

const Walk walk{"eating", eatingSong, [](Child& child) {
    serveAll(child);
    fixRandomSeed(rand() + child.round + int(child.language) * 2);   // another runner, and another land
    toSecondGame(child);
    eatAlong(child);
}, songThatEndsAlone};

TEST(EatingSong, ADishStaysInTheHandThoughItsPlateLeaves) {
    Child child(eatingSong);
    child.first<SongStageGame>()->skipCallReturn();
    Ref<EatingCounter> game = child.wait(2.1f).first<EatingCounter>();
    auto isWished = [&](auto& dish) { return wish(child) == dish; };
    child.until([&] { return game->friendReady(); });
    auto mouth = child.thing(guest)->worldBox().middle();
    child.down(Aim(awaitDish(child, dishes, isWished)).at()).move({200, 400}).wait(7).move(mouth).wait(0.1f).up(mouth);
    EXPECT_EQ(game->dishesEaten, 1);
    serve(child, dishes, guest, isWished);
    EXPECT_FALSE(game->friendReady()) << "It has had both";
}

TEST(EatingSong, TheBeltReachesBothEdgesHoweverFarItHasRolled) {
    Child child(eatingSong);
    child.first<SongStageGame>()->skipCallReturn();
    auto belt = child.wait(2.1f).first<DishBelt>();
    for (int way = 0; way < 2 * W; way += 2) {
        belt->roll(2);
        expectBeltToTheEdges(child);
    }
}

TEST(EatingSong, AFullTummyDoesNotRumbleAgain) {
    Child child(eatingSong);
    child.first<SongStageGame>()->skipCallReturn();
    Ref<EatingCounter> game = child.wait(2.1f).first<EatingCounter>();
    auto isWished = [&](auto& dish) { return wish(child) == dish; };
    auto isOther = std::not_fn(isWished);
    child.until([&] { return game->friendReady(); });
    serve(child, dishes, guest, isWished);
    EXPECT_TRUE(effects::isPlaying((child.wait(1.6f), game->starvingSoundId)));
    child.until([&] {
        auto dish = findDish(child, dishes, isWished);
        return dish && dish->worldBox().x > 350 && findDish(child, dishes, isOther);
    });
    serve(child, dishes, guest, isOther);
    serve(child, dishes, guest, isWished);
    EXPECT_FALSE(effects::isPlaying((child.wait(1.6f), game->starvingSoundId)));
}

TEST(EatingSong, TheGoalShowsWhatWasEatenMost) {
    using Run = RunGameLayer_songGame;
    const std::pair<std::array<int, 4>, int> meals[] = {{{3, 3, 3, 3}, Run::balanced}, {{5, 5, 1, 1}, 0}, {{2, 4, 4, 2}, 1}, {{3, 3, 2, 4}, 3}};
    for (auto& [counts, group] : meals) EXPECT_EQ(Run::mostEaten(counts), group);
}
}
