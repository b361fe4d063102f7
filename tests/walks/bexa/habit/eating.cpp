#include "Bexa/habit/GameEatBexa.h"
#include "walks/meal.h"

namespace {
constexpr Meal meal{{507, 380}, {{595, 250}, {438, 250}, {157, 150}, {409, 95}, {883, 150}, {648, 115}}};
const Walk walk{"eating", {Theme::Bexa, 1, 3}, meal};
}

TEST(EatBexa, EveryFoodComesToTheTable) {
    for (auto language : {Language::English, Language::Korean}) meal.tasteEverything({Theme::Bexa, 1, 3}, language);
}
