#include "Mirel/song/poo/SongGame_14.h"
#include "driver/Sight.h"
#include "song.h"
#include <set>

namespace {
constexpr GameId pooSong{Theme::Mirel, 8, 3};
constexpr Rect inReach{40, 40, 900, 480};

void mash(Child& child) {
    Ref<PooTummy> game = child.first<PooTummy>();
    const std::string bomb = "1_1_b.json", food = "poo_1_1_[c-g]_[123].png";
    auto middleOf = [&](const std::string& name) { return Aim(name).box().middle(); };
    child.wait(11).look("in the tummy").ready();
    child.until([&] { return child.sees(bomb) && inReach.has(middleOf(bomb)); });
    auto finger = middleOf(bomb);
    child.down(finger);
    EXPECT_FALSE(game->touchOn);
    child.until([&] { return child.sees("poo_1_1_b_7.png"); }).look("hiccups").up(finger);
    for (int taps = 0; child.sees(food); taps++) {
        Ref<Node> next;
        child.until([&] {                            // well in sight, and no bomb near it
            for (auto& it : child.things(food))
                if (inReach.has(it->worldBox().middle()) && !(child.sees(bomb) && child.thing(bomb)->worldBox().grown(20).meets(it->worldBox()))) next = it;
            return next && game->touchOn;
        });
        auto whole = sight::nameOf(next);
        child.tap(next->worldBox().middle());
        EXPECT_TRUE(!next->parent() || sight::nameOf(next) != whole) << "Not the one behind it";
        if (taps == 12) child.wait(0.8f).look("in pieces");
    }
}

void findWayOut(Child& child, PooMaze* maze) {
    const std::string poo = "1_2_c.json", toilet = "1_2_d.json";
    child.wait(2.1f).look("the way out");
    sight::Ground ground(poo, 24, "1_2_?.json");
    if (child.round == 1) {
        child.lead(poo, toilet, ground);
        EXPECT_NE(maze->touchOn, maze->items[0].isInTow && maze->items[1].isInTow) << "Not without its friends";
    }
    for (auto friendly : {"1_2_a.json", "1_2_b.json"})
        if (maze->touchOn) child.lead(poo, friendly, ground).wait(0.8f);
    child.look("friends in tow");
    if (maze->touchOn) child.lead(poo, toilet, ground);
    EXPECT_FALSE(maze->touchOn) << "in maze " << maze->mazeLayout;
}

void fillCart(Child& child) {
    Ref<PooCart> game = child.first<PooCart>();
    auto dropWhen = [&](float least, float most) {
        child.ready();
        auto aside = [&] { return std::abs(Aim("poo_2_e_6.png").box().middle().x - Aim("poo_2_c_*").box().middle().x); };
        child.until([&] { return game->touchOn; }).wait(1.3f).until([&] { return aside() >= least && aside() <= most; }).tap(800, 300);
    };
    child.until([&] { return game->touchOn; }).look("the cart");
    dropWhen(180, 240);
    child.wait(1.4f).look("beside it");
    EXPECT_EQ(game->gaugeValue, 0);
    for (int hits = 1; game->gaugeValue < 100; hits++) {
        float before = game->gaugeValue;
        dropWhen(0, 60);
        child.wait(0.65f);
        if (hits == 5) child.look("into it");
        child.wait(0.3f);
        EXPECT_GE(game->gaugeValue, before + 12.5f);
    }
}

const Walk walk{"poo", pooSong, [](Child& child) {
    mash(child);
    child.until([&] { return child.first<PooMaze>(); });
    findWayOut(child, child.first<PooMaze>());
    toSecondGame(child);
    fillCart(child);
}, songManner};

TEST(PooMaze, LetsAllThreeThroughEachOfItsWindings) {
    std::set<int> layouts;
    for (unsigned seed = 1; layouts.size() < 3; seed++) {
        Child child(pooSong);
        fixRandomSeed(seed);
        auto song = child.first<SongStageGame>();
        song->nextScene(SongStage::of<PooMaze>(), 0.1f, "sound/s14_g1_narr2.mp3");
        if (auto maze = child.wait(0.3f).first<PooMaze>(); layouts.insert(maze->mazeLayout).second) findWayOut(child, maze);
    }
}
}
