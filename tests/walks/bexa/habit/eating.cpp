#include "Bexa/habit/GameEatBexa.h"
#include "walks/meal.h"

namespace {
constexpr Meal meal{"eat_[cd].json"};
const Walk walk{"eating", {Theme::Bexa, 1, 3}, meal};
}

TEST(EatBexa, EveryFoodComesToTheTable) {
    for (auto language : {Language::English, Language::Korean}) meal.tasteEverything({Theme::Bexa, 1, 3}, language);
}
