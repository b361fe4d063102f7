#include "Mirel/song/princess/SongGame_2.h"
#include "guide.h"
#include "song.h"
#include <set>

namespace {
constexpr GameId princessSong{Theme::Mirel, 7, 1};

// The first time as fast as it can; the second time it dawdles until the others have arrived.
void race(Child& child) {
    Ref<PrincessRace> game = child.first<PrincessRace>();
    bool hurries = child.round == 0;
    child.tap(512, 580).wait(0.6f).look("whom to pick").tap(hurries ? "princess_1_1_c.json" : "princess_1_1_f.json").wait(1).look("picked");
    child.wait(4.2f).tap(512, 300).look("on your marks");
    EXPECT_EQ(game->_speedLevel, 0);
    child.until([&] { return game->_raceStarted; }).wait(hurries ? 0 : 20);
    for (int taps = 0; !game->_raceOver; taps++) {
        child.tap(800, 100).wait(0.25f);
        if (taps == 30 && hurries) child.look("the race");
    }
    child.wait(1).look("the finish");
    EXPECT_EQ(game->_playerWon, hurries);
}

void lead(Child& child, PrincessMaze* maze, Point to) {
    WayFinder guide(maze->pack("source/2/{}.json", maze->mapNumber()), {77, 22.5f, 870, 469}, 23, 12);
    child.down(maze->_characterNode->position);
    for (auto point : guide.way(maze->_characterNode->position, to)) child.move(point).wait(0.07f);
    child.wait(0.3f).up(to);
}

// Fetches so many presents, and goes to the gate.
void passMaze(Child& child, PrincessMaze* maze, size_t presents) {
    auto gate = child.thing("princess_2_b_2.png")->position;
    lead(child, maze, gate);
    EXPECT_EQ(maze->_playLocked, maze->_presents.size() <= 2) << "The gate is shut until two presents are found";
    while (!maze->_playLocked && maze->_presents.size() > 4 - presents) lead(child, maze, maze->_presents[0]->position);
    if (!maze->_playLocked) lead(child, maze, gate);
    EXPECT_TRUE(maze->_playLocked) << "in map " << maze->mapNumber();
}

// Only many taps bring the runner to the palace.
Manner quickManner() {
    Manner manner = songManner;
    manner.isQuick = true;
    return manner;
}

const Walk walk{"princess", princessSong, [](Child& child) {
    race(child);
    toSecondGame(child);
    Ref<PrincessMaze> maze = child.first<PrincessMaze>();
    child.look("the maze");
    passMaze(child, maze, 4);
    child.wait(0.5f).look("at the gate").until([&] { return maze->_mapIndex == 1; }).wait(0.2f).look("in the dark");
    passMaze(child, maze, 2);
}, quickManner()};

TEST(PrincessMaze, HasAWayToAllInEachOfItsMaps) {
    std::set<int> maps;
    for (unsigned seed = 1; maps.size() < 10; seed++) {
        Child child(princessSong);
        fixRandomSeed(seed);
        skipToSecondGame(child);
        if (auto maze = child.first<PrincessMaze>(); maps.insert(maze->mapNumber()).second) passMaze(child, maze, 4);
    }
}
}
