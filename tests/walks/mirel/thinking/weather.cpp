#include "Mirel/thinking/GameWeather.h"
#include "Walk.h"

namespace {
const std::string weathers[] = {"cloud", "rain", "rainbow", "snow", "storm", "sunny", "tornado"};

const Walk walk{"weather", {Theme::Mirel, 4, 4}, [](Child& child) {
    for (int visit = 1; visit <= 5; visit++) {
        child.wait(4);
        auto today = *std::ranges::find_if(weathers, [&](auto& key) { return child.sees(key + "_back.jpg"); });
        child.look(today);
        ASSERT_EQ(child.things("*_b.png").size(), 3);
        ASSERT_EQ(child.things(today + "_b.png").size(), 1);
        if (visit == 1) {
            auto other = *std::ranges::find_if(weathers, [&](auto& key) { return key != today && child.sees(key + "_b.png"); });
            child.tap(other + "_b.png").wait(0.15f).look("not that one").wait(5);
            EXPECT_EQ(child.game()->cardCount, 0);
        }
        child.tap(today + "_b.png").wait(3.9f);
        if (visit == 1) child.look("a card");
        child.wait(2.3f);
    }
}, {.plays = 10}};                                    // until chance has dealt each weather, most surely
}

TEST(Weather, AHeroWhoIsGoneGivesWayToTheLastCharacter) {
    play({Theme::Mirel, 4, 4});
    Util::gameHero = 77;
    auto driver = play(createGameScene({Theme::Mirel, 4, 4}));
    EXPECT_EQ(driver.first<GameWeather>()->heroIndex, Util::faceDataList.back().slot);
}
