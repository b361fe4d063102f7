#include "MonsterTruck/MonsterTruck_10.h"
#include "Walk.h"

namespace {
const GameId id{Theme::Bexa, 5, 9};

Ref<Node> awaitMonster(Child& child, float size) {
    child.until([&] { return child.sees("10_gage_1.png"); }, 12);
    Ref<Node> monster = child.thing("10_gage_1.png")->parent();
    child.until([&] { return monster->scale >= size; });
    return monster;
}
void tickle(Child& child, Node* monster, int taps) {
    while (taps--) child.tap(monster).wait(0.12f);
}
void awaitCrash(Child& child) { child.until([&] { return child.sees("*10_back_3.png"); }, 6); }

const Walk walk{"valley", id, [](Child& child) {
    child.wait(1).tap("*c_1.json").tap("*_b.json").tap("*_c.json").wait(0.5f).look("the toys of the cab");
    EXPECT_TRUE(dynamic_cast<Skeleton&>(*child.thing("*b_1.json")).isPlaying(2));
    for (int i = 0; i < 6; i++) {
        auto monster = awaitMonster(child, i == 0 ? 0.6f : 0.3f);
        if (i == 0) child.look("a monster comes");
        if (i % 3 == 1) {
            awaitCrash(child);
            child.wait(2.8f);
            if (i == 1) child.look("bump");
        }
        int taps = 0;
        while (taps < 50 && !child.sees("light.png") && child.game()->cardCount == i) {
            child.tap(monster).wait(++taps < i + 3 ? 0.1f : 0.25f);
            if (i == 4 && taps == 6) child.look("tickled");
        }
        EXPECT_EQ(taps, i + 3) << "at monster " << i;
        if (i == 2) child.wait(0.6f).look("its card").wait(2).tap("10_a_*.png");
    }
}};
}

TEST(Valley, AMonsterBeatenAtTheLastMomentDoesNotCrashAndTheNextOneComes) {
    Child child(id);
    child.begin();
    auto monster = awaitMonster(child, 0.4f);
    tickle(child, monster, 2);
    child.until([&] { return monster->position.y < 258; });
    tickle(child, monster, 1);
    child.wait(0.2f);
    EXPECT_FALSE(child.sees("*10_back_3.png"));
    EXPECT_NE(awaitMonster(child, 0.1f), monster);
}

TEST(Valley, TheStickSetsThePaceUntilACrashOrTheWayOut) {
    Child child(id);
    child.begin();
    child.wait(5);
    EXPECT_FLOAT_EQ(engine().timeScale, 0.9f);
    Point stick = Aim("10_a_1.png").at();
    child.tap(stick);
    EXPECT_FLOAT_EQ(engine().timeScale, 1.2f);
    awaitMonster(child, 0.1f);
    awaitCrash(child);
    EXPECT_EQ(engine().timeScale, 1);
    child.wait(3).tap(stick);
    EXPECT_FLOAT_EQ(engine().timeScale, 0.9f);
    child.game()->exitGame();
    child.wait(0.5f);
    EXPECT_EQ(engine().timeScale, 1);
}

TEST(Valley, AWheelLetGoDuringACrashDoesNotFollowTheNextFinger) {
    Child child(id);
    child.begin();
    awaitMonster(child, 0.1f);
    Ref<Node> wheel = child.thing("10_*_handle.png");
    Point rim = wheel->position + Point(0, 70), sky{512, 520};
    child.down(rim).move(rim + Point(20, 0));
    EXPECT_GT(wheel->rotation, 10);
    awaitCrash(child);
    child.up(rim).wait(3).down(sky).move(sky + Point(100, 0));
    EXPECT_EQ(wheel->rotation, 0);
}
