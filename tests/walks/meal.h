#pragma once
#include "Walk.h"
#include "driver/Sight.h"
#include <set>

// What the walks of both eating games share.
struct Meal {
    const char* eater;

    Point mouth(Child& child) const {                      // a card may be before it
        std::optional<Point> seen;
        while (!(seen = sight::partOf(dynamic_cast<Skeleton*>(child.thing(eater)), "mouth"))) child.wait(0.3f);
        return *seen;
    }
    static std::vector<Ref<Node>> dishes(Child& child) {
        auto all = child.things("0[1-4]-*.png");
        return {all.end() - 6, all.end()};                 // what lies on the plates, not the plates
    }

    void operator()(Child& child) const {
        child.wait(3).look("the table is laid");
        auto food = dishes(child);
        auto cards = [&] { return child.game()->cardCount; };
        for (auto& dish : food) child.drag(dish, Point{512, 20}).wait(0.5f);   // beside the mouth nothing is eaten
        Point spoon = Aim(food[3]).at();
        child.down(spoon).move({700, 300}).look("a spoonful").up({700, 300}).wait(0.3f);
        Point plate = Aim(food[0]).at();
        for (int spoonfuls = 0; spoonfuls < 3; spoonfuls++) {
            EXPECT_EQ(cards(), 0);
            child.drag(food[0], mouth(child)).wait(1.2f);
        }
        child.look("a dish is empty").wait(2).drag(plate, mouth(child)).wait(0.3f);   // at most, it takes a neighbour's first spoonful
        EXPECT_EQ(cards(), 1);
        for (int rounds = 0; cards() < 6 && rounds < 9; rounds++, child.wait(0.5f))
            for (auto& dish : food) if (Aim(dish).isThere()) child.drag(dish, mouth(child)).wait(0.5f);
        child.until([&] { return child.hasEnded; }, 10);
        EXPECT_EQ(cards(), 6);
    }

    // What chance deals out must be played, too: only then is a missing file named.
    void tasteEverything(const GameId& id, Language language) const {
        constexpr size_t foods = 32;
        std::set<std::string> named;
        LogListener listener([&](std::string_view line) { if (line.find("/card_") != line.npos) named.emplace(line); });
        Child child(id, language);
        for (int meals = 0; named.size() < foods; meals++) {
            ASSERT_LT(meals, 150) << named.size();
            child.begin();
            child.until([&] { return !child.things("0[1-4]-*.png").empty(); }).wait(2.1f);
            std::vector<Point> food;                       // before cards cover it
            for (auto& dish : dishes(child)) food.push_back(Aim(dish).box().middle());
            Point open = mouth(child);
            for (int spoon = 0; child.game()->cardCount < 6; spoon++) {
                ASSERT_LT(spoon, 200);
                child.drag(food[spoon % 6], open, 0.1f).wait(0.3f);
            }
            child.end();
            child.again();
        }
    }
};
