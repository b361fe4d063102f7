#include "Bexa/job/GameFireTruck.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
// At a window, and not below it.
Ref<Node> resident(const Driver& child) {
    for (auto& one : child.things("fire_[a-j].json"))
        if (!sight::Paint(one).empty()) return one;
    return nullptr;
}

Point nextWindow(Driver& child) {
    child.until([&] { return child.wait(0.5f), bool(resident(child)); });
    return Aim(resident(child)).at();
}

const Walk walk{"firetruck", {Theme::Bexa, 0, 1}, [](Child& child) {
    for (auto elsewhere : {"heard: snd_heli", "heard: snd_yarro"}) allowMissing(elsewhere);   // in the tests below
    child.wait(9).look("fire");
    Point window = nextWindow(child);
    child.down(window).wait(0.8f).look("water");
    child.wait(1.2f).up(window).wait(0.2f).look("rescued");
    while (child.game()->cardCount < 9) child.hold(nextWindow(child), 2).wait(1.5f);
    child.until([&] {
        if (auto last = resident(child)) child.hold(Aim(last).at(), 2);
        return child.game()->isEnding;
    });
    EXPECT_EQ(child.game()->cardCount, 10);
}};
}

TEST(FireTruck, WaterOnAnyFlameIsSeen) {
    auto child = play({Theme::Bexa, 0, 1});
    auto game = child.first<GameFireTruck>();
    auto flameAt = [&](bool isLivedIn) -> Skeleton* {
        for (auto& one : child.things("fire_n.json")) {
            auto flame = static_cast<Skeleton*>(one.get());
            auto who = child.things("fire_[a-j].json");
            if (flame->playing(0) == "2" && flame->opacity > 100 && isLivedIn == std::ranges::any_of(who, [=](auto& friendThere) {
                return flame->box().has(friendThere->worldBox().middle());
            })) return flame;
        }
        return nullptr;
    };
    auto outerPart = [](Node* flame) { return Point(flame->box().x + 20, flame->box().middle().y - 30); };
    child.wait(3).tap(512, 300).until([&] { return flameAt(true); }).wait(0.6f);
    auto fire = flameAt(true);
    Point besideAFriend = outerPart(fire);
    int seen = 0;
    child.down(besideAFriend).until([&] { return fire->opacity == 0 || (seen = fire->opacity, false); }, 4).up(besideAFriend).wait(1);
    EXPECT_EQ(game->cardCount, 1) << "all of the fire around a friend counts";
    EXPECT_GT(seen, 100) << "and is plain to see until it is out";

    Skeleton* empty = nullptr;
    child.until([&] {
        empty = flameAt(false);
        return empty && (child.wait(0.6f), flameAt(false) == empty);   // and nobody is on the way up
    });
    Point at = outerPart(empty);
    child.down(at).wait(1);
    EXPECT_EQ(empty->playing(0), "1") << "where nobody stands, it smokes";
    child.up(at).wait(2);
    EXPECT_EQ(empty->playing(0), "2") << "and flares up again";
}

TEST(FireTruck, TheHelicopterAloneRescuesEverybody) {
    auto child = play({Theme::Bexa, 0, 1});
    auto game = child.first<GameFireTruck>();
    child.wait(3).tap(512, 300).until([&] {
        if (child.wait(1).sees("fire_m.json") && child.thing("fire_m.json")->position.x < W / 2) child.tap("fire_m.json");   // not as it flies off
        return game->isEnding;
    }, 600);
    EXPECT_EQ(game->cardCount, 10);
}

TEST(FireTruck, TheWaterComesWhereverTheFingerComesFrom) {
    auto child = play({Theme::Bexa, 0, 1});
    child.wait(3).tap(512, 300).wait(3).down({100, 200}).wait(1);
    EXPECT_FALSE(child.sees("water.png")) << "behind the nozzle";
    EXPECT_TRUE(child.move({700, 300}).wait(1).sees("water.png"));
    child.move({100, 200}).wait(1);
    EXPECT_FALSE(child.sees("water.png"));
    EXPECT_TRUE(child.move({700, 300}).wait(1).sees("water.png"));
}
