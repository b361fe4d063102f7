#include "Mirel/habit/GameEat.h"
#include "walks/meal.h"

namespace {
constexpr Meal meal{{511, 362}, {{595, 215}, {438, 215}, {157, 115}, {409, 60}, {883, 115}, {648, 80}}};
const Walk walk{"eat", {Theme::Mirel, 1, 1}, meal};
}

TEST(Eat, EveryFoodComesToTheTable) { meal.tasteEverything({Theme::Mirel, 1, 1}, Language::English); }
