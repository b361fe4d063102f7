#include "Mirel/song/poo/SongGame_14.h"
#include "guide.h"
#include "song.h"
#include <ranges>
#include <set>

namespace {
constexpr GameId pooSong{Theme::Mirel, 8, 3};
constexpr Rect inReach{40, 40, 900, 480};

void mash(Child& child) {
    Ref<PooTummy> game = child.first<PooTummy>();
    auto bomb = [&] { return game->bombSkeleton->worldBox(); };
    child.wait(11).look("in the tummy").until([&] { return inReach.has(bomb().middle()); });
    auto finger = bomb().middle();
    child.down(finger);
    EXPECT_TRUE(game->inputBlocked);
    child.until([&] { return child.sees("poo_1_1_b_7.png"); }).look("hiccups").up(finger);
    for (int eaten = 0; auto& food : std::views::reverse(game->foodRows)) {
        auto at = [&] { return food.sprite->worldBox().middle(); };
        for (int bites = 1; food.sprite; bites++) {
            child.until([&] { return inReach.has(at()) && !game->inputBlocked && !bomb().grown(20).has(at()); }).tap(at());
            EXPECT_EQ(food.bites, bites) << "Not the one behind it";
        }
        if (++eaten == 4) child.wait(0.8f).look("in pieces");
    }
}

void lead(Child& child, PooMaze* maze, Point to) {
    WayFinder guide(maze->pack("source/1_2/{}.json", maze->mazeLayout), {0, 0, W, H}, 24, 12);
    child.down(maze->holder->position);
    for (auto point : guide.way(maze->holder->position, to)) {
        child.move(point).wait(point.distance(to) > 90 ? 0.07f : 0);
        if (maze->pickupPause) child.until([&] { return !maze->pickupPause; }, 3);
    }
    child.wait(0.5f).up(to);                   // the finger is there first, and rests
}

void findWayOut(Child& child, PooMaze* maze) {
    auto toilet = maze->goalSkeleton->position - Point(0, 30);
    child.wait(2.1f).look("the way out");
    if (child.round == 1) {
        lead(child, maze, toilet);
        EXPECT_EQ(maze->inputBlocked, maze->items[0].isInTow && maze->items[1].isInTow) << "Not without its friends";
    }
    for (auto& item : maze->items)
        if (!item.isInTow) lead(child, maze, item.node->position);
    child.look("friends in tow");
    if (!maze->inputBlocked) lead(child, maze, toilet);
    EXPECT_TRUE(maze->inputBlocked) << "in maze " << maze->mazeLayout;
}

void fillCart(Child& child) {
    Ref<PooCart> game = child.first<PooCart>();
    auto dropWhen = [&](float least, float most) {
        child.ready();
        auto aside = [&] { return std::abs(game->cartSprite->position.x - W / 2); };
        child.until([&] { return !game->inputBlocked; }).wait(1.3f).until([&] { return aside() >= least && aside() <= most; }).tap(800, 300);
    };
    child.until([&] { return !game->inputBlocked; }).look("the cart");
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
