#include "Mirel/habit/GameEat.h"
#include "walks/meal.h"

namespace {
constexpr Meal meal{"habit_food_*.json"};
const Walk walk{"eat", {Theme::Mirel, 1, 1}, meal};
}

TEST(Eat, EveryFoodComesToTheTable) { meal.tasteEverything({Theme::Mirel, 1, 1}, Language::English); }
