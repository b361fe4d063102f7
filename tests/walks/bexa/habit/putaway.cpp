#include "Bexa/habit/GameArrangement.h"
#include "Walk.h"
#include "driver/Sight.h"
#include <set>

namespace {
void putAway(Driver& child, int room, int thing) {
    auto lying = fmt::format("clean_{}_c_{}.png", room, thing);
    if (!child.sees(lying)) lying = fmt::format("clean_{}_d_{}.png", room, thing);
    child.drag(lying, fmt::format("clean_{}_a_{}.png", room, thing));
}
int roomShown(Driver& child) { return child.sees("clean_1_back.png") ? 1 : 2; }

const Walk walk{"putaway", {Theme::Bexa, 1, 6}, [](Child& child) {
    int room = roomShown(child.wait(2.5f).look("a mess"));
    std::vector<int> voices;
    for (int thing = 10; thing >= 1; thing--) {
        putAway(child, room, thing);
        voices.push_back(room == 1 ? thing + 9 : thing - 1);
        if (thing == 6) child.wait(0.8f).look("a card");
        child.wait(2.2f);
    }
    child.look("tidy");
    EXPECT_EQ(child.game()->cardValues, voices);
    auto tidied = [&] {
        std::set<std::string> names;
        for (auto& thing : child.things("clean_*_[cd]_*.png")) names.insert(sight::nameOf(thing));
        return names;
    };
    auto looks = tidied();
    child.until([&] { return child.hasEnded; }).wait(2);
    EXPECT_EQ(tidied(), looks) << "at the end each has its colour";
}};
}

TEST(Arrangement, AThingWithoutACardIsPutAwayAllTheSame) {
    auto driver = play({Theme::Bexa, 1, 6});
    int room = roomShown(driver.wait(3).tap(512, 300).wait(4));
    sheets::unload(driver.first<GameScene>()->pack("data_card{}.plist", room));
    allowMissing("c_1.png");
    allowMissing("d_1.png");
    putAway(driver, room, 1);
    EXPECT_FALSE(driver.wait(0.5f).sees("light.png"));
    EXPECT_EQ(driver.first<Skeleton>()->playing(2), "2");
    EXPECT_EQ(driver.wait(3).first<GameScene>()->cardCount, 0);
}
