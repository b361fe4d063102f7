#include "Mirel/job/GamePolice.h"
#include "Walk.h"

namespace {
const Walk walk{"officer", {Theme::Mirel, 2, 1}, [](Child& child) {
    static bool wasForest;
    bool isForest = child.wait(0.1f).sees("fbg.jpg");
    if (child.round > 0) { EXPECT_NE(isForest, wasForest); }
    wasForest = isForest;

    if (!isForest) {                              // the one place from which no way is found
        auto police = child.game<GamePolice>();
        child.tap(951, 71).until([&] { return child.thing("police*")->position.y < 92; }, 3);
        EXPECT_TRUE(police->isSirenOn());
        child.tap(699, 496);
        EXPECT_FALSE(police->isSirenOn());
        child.wait(0.1f).tap(951, 307).until([&] { return child.thing("police*")->position.y > 150; }, 1);
    }

    auto chase = [&](const char* who) {
        Ref<Node> runaway;
        do {
            runaway = child.until([&] { return child.sees(who); }, 90).thing(who);
            child.wait(0.6f);
        } while (!runaway->isRunning());
        child.tap(Aim(runaway).at());                // a place: he may be gone before a clumsy hand gets there
        return runaway;
    };
    bool isCaught = false;                        // just now: the car stands for two seconds
    for (int tries = 0; tries < 30 && !isCaught; tries++) {
        auto rabbit = chase("rabbit1.png");
        bool wasCaught = child.sees("rabbit2.png");
        child.until([&] { return (isCaught = !wasCaught && child.sees("rabbit2.png")) || !rabbit->isRunning(); });
    }
    ASSERT_TRUE(isCaught);
    float heldAt = Aim("police*").box().middle().x;
    child.wait(0.2f).tap(heldAt < 512 ? 900 : 120, 307).wait(0.6f).look("only a rabbit");
    EXPECT_NEAR(Aim("police*").box().middle().x, heldAt, 7);

    for (int tries = 0; tries < 60 && !child.game()->isNarrationPending; tries++) {
        auto thief = chase("thief2.png");
        EXPECT_LE(child.things("thief1.png").size() + child.things("thief2.png").size() + child.things("thief3.png").size(), 1u);
        if (tries == 1) child.wait(0.3f).look("after the thief");
        child.until([&] { return !thief->isRunning(); });
        if (tries == 2) child.wait(0.7f).look("caught");
        if (!child.game()->isNarrationPending) child.wait(2.5f);   // his card hides the others
    }
    EXPECT_EQ(child.wait(1.5f).first<GameScene>()->cardValues, (std::vector{0, 1, 2, 3, 4, 5, 6, 7}));
}};

TEST(Police, aRabbitMetInMidJumpLeavesTheCarOnItsRoad) {
    Child child(GameId{Theme::Mirel, 2, 1});
    child.begin();
    child.tap(951, 496).wait(3);                  // where nobody comes up
    auto car = child.thing("police*");
    Point onRoad = car->position;
    auto comingUp = [&](const std::string& picture) {
        child.until([&] { return !child.sees(picture); }, 90).until([&] { return child.sees(picture); }, 300);
        Ref<Node> window = child.thing(picture)->parent();
        child.wait(0.6f);
        window->stopActions();                    // who it is stays
        return window;
    };
    auto thief = comingUp("thief?.png"), rabbit = comingUp("rabbit1.png");
    thief->position = onRoad;
    child.until([&] { return car->position.y > onRoad.y + 20; }, 1);
    rabbit->position = car->position;
    child.until([&] { return child.sees("rabbit2.png"); }, 0.2f).wait(2.5f);
    EXPECT_EQ(car->position, onRoad);
}

TEST(Police, theWayToAThiefLeadsPastRabbits) {
    for (bool isCalled : {true, false}) {
        Child child(GameId{Theme::Mirel, 2, 1});
        child.begin();
        Node* car = child.thing("police*");
        auto hasCome = [&](const char* who) { return child.sees(who) && child.thing(who)->position.y > 55; };   // and can be caught
        child.until([&] { return hasCome("thief?.png") && hasCome("rabbit1.png"); }, 300).wait(0.1f);
        Ref<Node> thief = child.thing("thief?.png")->parent(), rabbit = child.thing("rabbit1.png")->parent();
        if (isCalled) child.tap(thief->position);
        rabbit->position = car->position;
        child.wait(0.2f);
        EXPECT_EQ(child.sees("rabbit2.png"), !isCalled);
    }
}

TEST(Police, aThiefMetInMidJumpLetsTheCarLandBeforeItDrives) {
    int last = 0, beforeIt = -60;
    auto areTwo = [&] { return last - beforeIt < 55; };   // within a second, which is left to chance
    LogListener listener([&](std::string_view line) {
        if (line.find("snd_police5") != line.npos) beforeIt = std::exchange(last, engine().steps());
    });
    for (int idle = 3; !areTwo(); idle++) {
        Child child(GameId{Theme::Mirel, 2, 1});
        child.begin();
        Point onRoad = child.wait(idle).thing("police*")->position;
        child.until([&] {
            for (auto& thief : child.things("thief[1-3].png")) thief->parent()->position = onRoad;
            return areTwo() || child.game()->isNarrationPending;
        }, 300);
        if (!areTwo()) continue;
        child.steps(beforeIt + 62 - engine().steps()).tap(951, 100);
        EXPECT_FALSE(child.game<GamePolice>()->isSirenOn());
    }
}

TEST(Police, theCarGoesWhereItIsPulledAndATapOnItLetsItGoOn) {
    Child child(GameId{Theme::Mirel, 2, 1});
    child.begin();
    auto car = child.thing("police*");
    child.wait(1).drag("police*", Point(951, 496)).wait(0.3f).hold(car->position, 0.3f).wait(3);
    EXPECT_GT(car->position.y, 450);
}

using Places = std::vector<std::pair<int, int>>;

TEST(PoliceRoads, routesGoFromCornerToCorner) {
    const std::pair<bool, Places> routes[] = {
        {true, {{13, 6}, {17, 6}}},
        {true, {{13, 6}, {12, 6}, {9, 6}, {9, 10}, {1, 10}}},
        {true, {{13, 6}, {12, 6}, {12, 1}, {8, 1}, {4, 1}}},
        {true, {{1, 1}, {8, 1}, {8, 6}, {9, 6}, {12, 6}, {19, 6}, {19, 7}}},
        {false, {{13, 6}, {9, 6}, {9, 10}, {1, 10}}},
        {false, {{13, 6}, {9, 6}, {5, 6}, {5, 1}, {4, 1}}},
        {false, {{13, 6}, {9, 6}, {9, 10}, {14, 10}}},
    };
    for (auto& [isForest, way] : routes) {
        PoliceRoads roads;
        roads.setTile(isForest);
        Places found;
        for (auto tile : roads.route(roads.tile(way[0].first, way[0].second), roads.tile(way.back().first, way.back().second)))
            found.push_back({tile->column, tile->row});
        EXPECT_EQ(found, way);
    }
}

TEST(PoliceRoads, tapsBesideTheRoadAndDeadEnds) {
    PoliceRoads roads;
    roads.setTile(true);
    EXPECT_EQ(roads.getEndTile({658, 400}), roads.tile(13, 6));
    EXPECT_EQ(roads.getEndTile({100, 370}), roads.tile(1, 7)) << "the nearer of two roads";
    EXPECT_EQ(roads.tileUnder({1024 / 21.f * 3 + 0.05f, 307}), roads.tile(3, 6)) << "a car in a seam can go on";
    roads.setTile(false);
    EXPECT_EQ(roads.getEndTile({658, 400}), nullptr);
    EXPECT_TRUE(roads.route(roads.tile(19, 1), roads.tile(14, 10)).empty());
}
}
