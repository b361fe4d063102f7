#include "Mirel/thinking/GameMaze.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
using enum Theme;

const std::string hero = "9_?_?.png", whoCalls = "[1-8]_b_?.png", door = "10.png";

sight::Ground garden() { return {"face?", 24, "*.png"}; }        // nothing but its hedges

const Walk walk{"maze", {Mirel, 4, 0}, [](Child& child) {
    for (int maze = 1; maze <= 4; maze++) {
        child.wait(3).look(fmt::format("maze {}", maze));
        auto hedges = garden();
        for (int tries = 0; child.sees(whoCalls) && tries < 6; tries++) child.lead(hero, whoCalls, hedges).wait(0.3f);
        child.lead(hero, door, hedges);
        if (maze == 1) child.look("at the door");
        child.until([&] { return child.game()->cardCount == maze; }, 10).wait(1);
    }
}};
}

TEST(Maze, TheDoorWaitsForAllThree) {
    Child child({Mirel, 4, 0});
    child.begin();
    child.wait(3).lead(hero, door, garden());
    EXPECT_LT(Aim(hero).foot().distance(Aim(door).foot()), 55);
    bool isAlone = child.sees(whoCalls);                   // its way may lead past both
    child.wait(4);
    EXPECT_EQ(child.game()->cardCount, isAlone ? 0 : 1);
}

TEST(Maze, IsPlayedWithoutWallsAndFacesAndByAFingerThatPoints) {
    allowMissing(".json");
    play({Mirel, 4, 0});
    for (int map = 1; map <= 10; map++) files::remove(Driver().first<GameMaze>()->pack("{}.json", map));
    Util::gameHero = 77;                                   // nobody
    sheets::clear();
    auto driver = play(createGameScene({Mirel, 4, 0}));
    driver.wait(4).tap(512, 300).wait(3);
    for (int tries = 0; driver.sees(whoCalls) && tries < 4; tries++) driver.hold(whoCalls, 3).wait(0.5f);
    for (int tries = 0; !driver.sees("9_c_?.png") && tries < 4; tries++) driver.hold(door, 3);   // until the child cheers
    driver.until([&] { return driver.first<GameMaze>()->cardCount == 1; }, 5);
}

TEST(Maze, TheDoorOpensForWhoStandsOnItBehindItsHedge) {
    for (int cut = 0; cut < 40; cut++) {
        Child child({Mirel, 4, 0});
        for (int i = 0; i < cut; i++) Shuffler()();
        child.begin();
        child.wait(3);
        if (!child.sees("9_back.jpg")) continue;           // its door reaches over the hedge above
        auto hedges = garden();
        for (int tries = 0; child.sees(whoCalls) && tries < 6; tries++) child.lead(hero, whoCalls, hedges).wait(0.3f);
        Point above = child.thing(door)->position + Point(0, 150);
        child.lead(hero, above, hedges).wait(0.5f).drag(above, door, 1).wait(3);
        EXPECT_EQ(child.game()->cardCount, 1);
        return;
    }
    FAIL() << "Chance never deals that maze";
}
