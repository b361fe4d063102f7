#include "Mirel/job/GameFarmer.h"
#include "Walk.h"

namespace {
void treatPlots(Child& child, const char* look) {
    for (int i = 0; child.sees("mark.png"); i++) {
        if (child.things("mark.png").size() == 1) { EXPECT_LT(child.thing("job_famer_kid*")->position.x, 150) << "he hides the last plot"; }
        i == 0 ? child.drag("job_famer_kid*", "mark.png") : child.tap("mark.png");   // with his bag, or without
        child.wait(0.45f);
        if (i == 0) { EXPECT_LT(child.things("mark.png").size(), 9u); }
        if (i == 4) child.look(look);
        child.wait(0.9f);
    }
}

const Walk walk{"farmer", {Theme::Mirel, 2, 5}, [](Child& child) {
    static bool hadTomatoes;
    child.wait(0.5f).look("nine plots");
    treatPlots(child, "sowing");
    bool hasTomatoes = child.sees("job_famer_tomato*");
    if (child.round == 1) { EXPECT_NE(hasTomatoes, hadTomatoes); }
    hadTomatoes = hasTomatoes;
    auto green = hasTomatoes ? "3_12.png" : "2_11.png", ripe = hasTomatoes ? "3_13.png" : "2_12.png";

    child.wait(3).down({170, 500}).wait(0.5f);
    EXPECT_FALSE(child.sees("water.png")) << "too steep for the can";
    child.up({170, 500}).wait(0.2f);
    auto plants = child.things(hasTomatoes ? "job_famer_tomato*" : "job_famer_corn*");
    auto nearest = std::ranges::min(plants, {}, [](auto& plant) { return plant->position.x; });
    float sproutHeight = nearest->box().height;
    child.hold(nearest, 0.25f).wait(3);
    EXPECT_GT(nearest->box().height, sproutHeight) << "two spurts start it growing";
    EXPECT_FALSE(child.sees(green)) << "but it stalls without a third";
    int watered = 0;
    for (auto plant : plants) {
        Point sprout = Aim(plant).at();
        child.down(sprout).wait(1.6f);
        if (++watered == 6) child.look("watering");
        if (plant == plants.back()) child.move(sprout = {plant->box().middle().x, plant->box().y}).until([&] { return child.sees("mark.png"); }, 5);
        child.up(sprout).wait(0.2f);
    }
    EXPECT_EQ(child.things("mark.png").size(), 9u) << "a finger that has watered brings no plant food";
    child.wait(3);
    EXPECT_EQ(child.things(green).size(), 9u);
    treatPlots(child, "plant food");
    child.wait(3).look("sunshine").wait(11).look("crows");
    auto crows = child.things("job_famer_bird*");
    child.drag("job_famer_kid*", crows[0]).wait(4);              // with his flag, or without
    EXPECT_GT(crows[0]->position.y, 450);
    for (auto crow : crows)
        while (crow->position.y < 450) child.tap(crow).wait(1.3f);   // it perches low
    child.wait(3);
    auto fruits = child.things(ripe);
    ASSERT_EQ(fruits.size(), 9u);
    std::erase_if(fruits, [](auto& fruit) { return fruit->position.y < 100; });   // a crow that had left may have been before one
    for (int i = 0; i < 3; i++) child.tap(fruits[i]).wait(0.3f);                  // quicker than the basket
    child.wait(5);
    EXPECT_EQ(std::ranges::count_if(fruits, [](auto& fruit) { return fruit->isRunning(); }), std::ssize(fruits) - 3);
    while (std::ranges::any_of(fruits, [](auto& fruit) { return fruit->isRunning(); }))
        for (auto fruit : fruits) {
            if (!fruit->isRunning()) continue;
            child.tap(fruit).wait(1);
            if (fruit == fruits.back()) child.look("harvest");
            child.wait(1);
        }
}};
}
