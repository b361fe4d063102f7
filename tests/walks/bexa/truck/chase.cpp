#include "MonsterTruck/MonsterTruck_2.h"
#include "Walk.h"

namespace {
const GameId id{Theme::Bexa, 5, 1};

int coins(Driver& child) { return child.first<RunGameLayer2>()->coinCount; }
void jumpUntil(Driver& child, const std::function<bool()>& holds) {
    for (int i = 0; i < 1000 && !holds(); i++) {
        if (i % 9 == 0) child.tap(512, 300);
        child.wait(0.2f);
    }
}

const Walk walk{"chase", id, [](Child& child) {
    allowMissing("sun_a");                            // it stands higher than this truck ever jumps
    child.wait(2).look("ready").wait(4).look("the first coins");
    jumpUntil(child, [&] { return coins(child) > 0; });
    child.wait(0.2f).look("after him");
    jumpUntil(child, [&] { return coins(child) >= 30; });
    auto truck = child.thing(child.sees("car_a.json") ? "car_a.json" : "car_b.json");
    EXPECT_NEAR(truck->position.x, 340, 3);           // no landing has cut short its move away from the edge
    child.look("on his heels").until([&] { return child.sees("item_a.json") || coins(child) >= 70; }).wait(0.7f).look("what he drops");
    jumpUntil(child, [&] { return child.sees("gage_a.json"); });
    child.wait(1).look("a hundred").until([&] { return child.sees("car_c1.json"); }).wait(1.2f).look("caught");
}, {.endsAlone = true}};
}

TEST(Chase, EndsWithoutATapAndEveryCoinBringsTheEnemyNearer) {
    Child child(id);
    child.begin();
    child.wait(5);
    Ref<Node> enemy = child.thing("car_c.json");
    float start = enemy->position.x, lowest = enemy->position.y;
    child.until([&] {
        lowest = std::min(lowest, enemy->position.y);
        return coins(child) > 100;
    }, 150);
    child.wait(0.2f);
    EXPECT_NEAR(enemy->position.x, start - 450 - 100 * 8, 9);   // the first coin's leap, and a little for each
    EXPECT_GT(lowest, 250);
    child.end();
}

TEST(Chase, IsFreedWhenLeftMidway) {
    Child child(id);
    child.begin();
    Weak<Node> run = child.wait(11).first<RunGameLayer2>();
    child.game()->exitGame();
    child.until([&] { return !run; }, 10);
}
