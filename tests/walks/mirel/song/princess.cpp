#include "Mirel/song/princess/SongGame_2.h"
#include "driver/Sight.h"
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
        child.tap(800, 100).wait(0.12f);
        if (taps == 40 && hurries) child.look("the race");
    }
    child.wait(1).look("the finish");
    EXPECT_EQ(game->_playerWon, hurries);
}

// The yard as it is seen before night falls: its walls, and where presents lie.
struct Yard {
    const std::string hero = "princess_2_[d-i].json", gate = "princess_2_b_1.png";
    sight::Ground ground{hero, 24, "princess_2_[bc]_?.png"};
    std::vector<Point> presents;
    explicit Yard(Child& child) {
        for (auto& present : child.things("princess_2_c_?.png")) presents.push_back(Aim(present).foot());
    }
};

// Fetches so many presents, and goes to the gate.
void passMaze(Child& child, PrincessMaze* maze, size_t presents) {
    Yard yard(child);
    child.until([&] { return maze->touchOn; });
    Point gate = Aim(yard.gate).foot();
    child.lead(yard.hero, gate, yard.ground);
    EXPECT_EQ(maze->touchOn, maze->_presents.size() > 2) << "The gate is shut until two presents are found";
    for (auto& present : yard.presents)
        if (maze->touchOn && maze->_presents.size() > 4 - presents) child.lead(yard.hero, present, yard.ground);
    if (maze->touchOn) child.lead(yard.hero, gate, yard.ground);
    EXPECT_FALSE(maze->touchOn) << "in map " << maze->mapNumber();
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
    passMaze(child, maze, 2);
    child.wait(0.5f).look("at the gate").until([&] { return !child.sees("princess_2_c_?.png"); });
    child.until([&] { return child.sees("princess_2_c_?.png"); });
    passMaze(child, maze, 4);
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
