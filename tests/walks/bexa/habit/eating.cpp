#include "Bexa/habit/GameEatBexa.h"
#include "walks/meal.h"

namespace {
constexpr Meal meal{"eat_[cd].json"};
const Walk walk{"eating", {Theme::Bexa, 1, 3}, meal};
}

TEST(EatBexa, EveryFoodComesToTheTable) {
    for (auto language : {Language::English, Language::Korean}) meal.tasteEverything({Theme::Bexa, 1, 3}, language);
}

TEST(EatBexa, ASpoonOnTheLowerLipIsInTheMouth) {
    Child child({Theme::Bexa, 1, 3});
    child.begin();
    child.wait(3);
    bool isEaten = false;
    LogListener listener([&](std::string_view line) { isEaten |= line.find("_eat.mp3") != line.npos; });
    child.drag(Aim(Meal::dishes(child)[0]).at(), meal.mouth(child) - Point(0, 18)).wait(0.3f);
    EXPECT_TRUE(isEaten);
}
