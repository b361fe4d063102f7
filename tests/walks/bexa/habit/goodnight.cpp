#include "Bexa/habit/GameSleepBexa.h"
#include "Walk.h"
#include <set>

namespace {
// As they are seen: where a lamp shines, and the glove that points at it
constexpr Point lamps[] = {{486, 498}, {508, 498}, {788, 510}, {918, 410}, {147, 335}, {170, 330}};
constexpr Point pointed[] = {{585, 475}, {600, 464}, {665, 496}, {800, 398}, {253, 279}, {289, 349}};

int placeShown(Driver& child) {
    for (int id = 1; id <= 6; id++)
        if (child.sees(fmt::format("sleep_{}_back1.png", id))) return id;
    throw std::runtime_error("no light is on");
}

const Walk walk{"goodnight", {Theme::Bexa, 1, 7}, [](Child& child) {
    std::vector<int> visited;
    for (int i = 0; i < 6; i++) {
        int id = placeShown(child.wait(i ? 4.5f : 2.5f));
        visited.push_back(id);
        if (child.round == 0) child.look("the light is on");
        else EXPECT_EQ(placeShown(child.tap(child.first<Skeleton>()).wait(1.5f)), id) << "a poke leaves the light on";
        child.tap((child.round == 0 ? lamps : pointed)[id - 1]).wait(3.5f);
        if (child.round == 1) child.look("asleep");
        child.until([&] { return child.game()->cardCount > i; });
    }
    EXPECT_EQ(child.game()->cardValues, visited);
    EXPECT_EQ(std::set(visited.begin(), visited.end()).size(), 6u);
}};
}

TEST(SleepBexa, APokeIsAnsweredOnceAndTheCardComesAfterTwoBreathsEvenWithAPause) {
    auto driver = play({Theme::Bexa, 1, 7});
    int id = placeShown(driver.wait(3).tap(512, 300).wait(4));
    auto sleeper = driver.first<Skeleton>();
    driver.tap(sleeper).wait(0.5f).tap(sleeper);
    EXPECT_GT(sleeper->at(2).time, 0.4f);

    driver.tap(lamps[id - 1]).wait(sleeper->length("3") + 2 * sleeper->length("4") - 0.3f).back().wait(9).back();
    auto card = fmt::format("{}.png", id);
    EXPECT_FALSE(driver.sees(card));
    EXPECT_TRUE(driver.wait(0.8f).sees(card));
}
