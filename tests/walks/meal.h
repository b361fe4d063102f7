#pragma once
#include "Walk.h"
#include <set>

// What the walks of both eating games share.
struct Meal {
    Point mouth, dishes[6];

    void operator()(Child& child) const {
        auto spoonfuls = [&](int count, Point to) {
            for (auto dish : dishes)
                for (int i = 0; i < count; i++) child.drag(dish, to).wait(0.5f);
        };
        child.wait(3).look("the table is laid");
        spoonfuls(1, {512, 20});                           // beside the mouth nothing is eaten
        child.down(dishes[3]).move({700, 300}).look("a spoonful").up({700, 300}).wait(0.3f);
        spoonfuls(2, mouth);
        EXPECT_EQ(child.game()->cardCount, 0);
        child.drag(dishes[0], mouth).wait(1.2f).look("a dish is empty");
        spoonfuls(2, mouth);                               // the fourth finds an empty dish
        child.until([&] { return child.hasEnded; }, 10);
        EXPECT_EQ(child.game()->cardCount, 6);
    }

    // What chance deals out must be played, too: only then is a missing file named.
    void tasteEverything(const GameId& id, Language language) const {
        constexpr size_t foods = 32;
        std::set<std::string> named;
        LogListener listener([&](std::string_view line) { if (line.find("/card_") != line.npos) named.emplace(line); });
        Child child(id, language);
        for (int meals = 0; named.size() < foods; meals++) {
            ASSERT_LT(meals, 60) << named.size();
            child.begin();
            for (int spoon = 0; child.game()->cardCount < 6; spoon++) {
                ASSERT_LT(spoon, 200);
                child.drag(dishes[spoon % 6], mouth, 0.1f).wait(0.3f);
            }
            child.end();
            child.again();
        }
    }
};
