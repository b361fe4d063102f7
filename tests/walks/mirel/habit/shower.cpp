#include "Mirel/habit/GameShower.h"
#include "wash.h"

namespace {
constexpr GameId shower{Theme::Mirel, 1, 8};

const Walk walk{"shower", shower, [](Child& child) {
    auto card = [&](int count) { return [&child, count] { return wash::hasCard(child, count); }; };
    child.wait(2).look("muddy");
    Point dress = sight::partOf("habit_shower.json", "body");
    Rect hanger = Aim("9.png").box();
    child.drag(dress, Point(hanger.right() + 50, hanger.middle().y)).wait(1.5f);
    EXPECT_EQ(child.game()->cardCount, 0) << "it must reach the hanger's board";
    child.drag(dress, "9.png").wait(3).look("off with the dress");
    child.hold("habit_shower.json", 1.5f).look("water").hold("habit_shower.json", card(2)).wait(3).look("wet");
    Rect tummy = Rect(sight::partOf("habit_shower.json", "body"), {}).grown(85);   // soon the lather hides it
    for (int times = 0; times < 20 && !card(3)(); times++) child.rub(tummy, "3_1.png", 20).wait(0.5f);
    child.look("a tummy full of lather").wait(3);
    wash::rinse(child, "7_?.png", 4);
    std::string moods;
    auto mirel = child.first<Skeleton>();
    mirel->onStart([&](const TrackTime& move) { moods += move.animation; }, "test");
    child.rub("habit_shower.json", card(5), "2_1.png");
    mirel->onStart({}, "test");
    EXPECT_EQ(moods.find("56"), moods.npos) << "she laughs on under the towel: " << moods;
    child.wait(1.8f).look("fresh");
}};
}

TEST(Shower, TheDressHangsByTheHangersHook) {
    Child child(shower);
    child.begin();
    Rect hanger = Aim("9.png").box();
    child.wait(2).tap(Point(hanger.middle().x + 40, hanger.y - 30)).wait(1);
    EXPECT_EQ(child.game()->cardCount, 0) << "The arrow reaches up to the board";
    child.drag(sight::partOf("habit_shower.json", "body"), Point(hanger.middle().x, hanger.top() + 25)).wait(1);
    EXPECT_EQ(child.game()->cardCount, 1);
}
