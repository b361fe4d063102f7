// The test drive by itself, on Teskel's road.
#include "Bexa/repair/teskel/GameRepairTeskel.h"
#include "Walk.h"
#include "device/Files.h"
#include "run/RunGameLayer.h"
#include <regex>

namespace {
struct Drive : testing::Test {
    Child driver{{Theme::Bexa, 4, 8}};
    int ends = 0;

    Drive() { driver.begin(); }                        // a title hears no jumps

    RunGameLayer* begin() {
        auto game = driver.first<GameScene>();
        auto run = game->add(built<RunGameLayer>(game->gamePath), {}, 1000);
        run->over = [this] { ends++; };
        driver.wait(2);
        run->open();
        return run;
    }
};
}

TEST_F(Drive, ArrivesHoweverTheChildTaps) {
    for (float between : {0.05f, 0.7f, 1.3f, 2.9f, 100.0f}) {
        SCOPED_TRACE(between);
        ends = 0;
        auto run = begin();
        float time = 0, lastTap = 0;
        for (; ends == 0 && time < 70; time += 0.05f) {
            driver.wait(0.05f);
            if (time - lastTap < between) continue;
            lastTap = time;
            driver.tap(512, 300);
        }
        driver.wait(3);
        EXPECT_EQ(ends, 1);
        EXPECT_GT(run->starCount, 20);
        EXPECT_LE(run->starCount, 164 + 2 * 20);       // all that lie on the road, and two great ones
        run->remove();
    }
}

// The road has its hills in the picture; a car that left them would hover, or sink.
TEST_F(Drive, RollsOverHillsAndJumpsFromThem) {
    begin();
    Ref<Node> car = driver.thing("*car.json");
    float level = car->position.y, highest = level, steepest = 0;
    for (int i = 0; i < 6 * 60; i++) {                 // the first item lies beyond this
        driver.step();
        EXPECT_GT(car->position.y, level - 4);
        highest = std::max(highest, car->position.y);
        steepest = std::max(steepest, std::abs(car->rotation.x));
    }
    EXPECT_GT(highest, level + 60);
    EXPECT_LT(highest, level + 200);
    EXPECT_GT(steepest, 8);
    EXPECT_LT(steepest, 25);

    float from = car->position.y;
    driver.tap(512, 300).wait(0.2f).tap(512, 300);      // a second tap in the air is no second jump
    for (int i = 0; i < 40; i++) highest = std::max(highest, driver.step().thing("*car.json")->position.y);
    EXPECT_NEAR(highest, from + 270, 15);
}

TEST_F(Drive, IsFreedWhenLeftMidway) {
    Weak<Node> run = begin();
    driver.wait(6.5f);                                 // with stars still dropping
    driver.first<GameScene>()->exitGame();
    driver.until([&] { return !run; }, 10);
}

TEST_F(Drive, OutlivesWildShapesAndAPictureThatClaimsGigabytes) {
    allowMissing("rungame/");
    auto folder = driver.first<GameScene>()->gamePath + "rungame/";
    auto flag = files::readText(folder + "run_flag.png"), ground = files::readText(folder + "physics/ground.plist");
    flag.at(17) = flag.at(21) = 0x40;                  // in its width and its height
    files::write(folder + "run_flag.png", flag);
    for (std::string wild : {"nan", "1e30", "-0.0001"}) {
        SCOPED_TRACE(wild);
        auto damaged = std::regex_replace(ground, std::regex(R"((\{ *|<real>)\d[\d.]*)"), "$01" + wild);
        ASSERT_NE(damaged, ground);
        files::write(folder + "physics/ground.plist", damaged);
        ends = 0;
        auto run = begin();
        driver.until([&] { return ends == 1; }, 70);
        run->remove();
    }
}
