#include "MonsterTruck/MonsterTruck_1.h"
#include "Walk.h"

namespace {
const GameId id{Theme::Bexa, 5, 0};

Node* ownTruck(Driver& child) {
    for (auto name : {"*k.json", "*l.json", "*m.json", "*n.json"})
        if (child.sees(name)) return child.thing(name);
    throw std::runtime_error("The child has no truck");
}
float gauge(Driver& child) { return child.first<ProgressBar>()->percent; }
void awaitBout(Driver& child) { child.until([&] { return child.first<ProgressBar>()->opacity == 255 && gauge(child) < 100; }); }
bool isDecided() { return engine().timeScale < 1; }
void pushUntil(Driver& child, const std::function<bool()>& isThere) {
    for (int taps = 0; taps < 200 && !isThere(); taps++) {
        if (taps % 10 == 0) child.ready();           // who pushes with all its might does nothing else
        Point at = Aim(ownTruck(child)).at();
        child.down(at).wait(0.1f).up(at).wait(0.15f);
    }
}

const Walk walk{"push", id, [](Child& child) {
    child.wait(2).look("the arena");
    for (int bout = 0; bout < 8; bout++) {
        awaitBout(child);
        if (bout % 4 == 0) child.look("a rival pushes").wait(3.5f);   // until somebody cheers it on
        pushUntil(child, [&] { return gauge(child) >= 80; });
        if (bout % 2) child.look("pushing back");
        pushUntil(child, isDecided);
        if (bout == 0) child.wait(1.15f).look("off it flies").wait(0.7f).look("its card");
    }
}, {.isQuick = true}};
}

TEST(Push, IsNeverLostAndNotWonByTapsBesideTheTruck) {
    Child child(id);
    child.begin();
    awaitBout(child);
    for (int i = 0; i < 60; i++) child.tap(900, 200).wait(0.15f);
    EXPECT_EQ(gauge(child), 0);
    pushUntil(child, isDecided);
    EXPECT_TRUE(isDecided());
}

TEST(Push, SlowMotionEndsForAPauseAndOnTheWayOut) {
    Child child(id);
    child.begin();
    awaitBout(child);
    pushUntil(child, isDecided);
    child.game()->menuStopCallback();
    EXPECT_EQ(engine().timeScale, 1);
    child.game()->menuResumeCallback();
    EXPECT_LT(engine().timeScale, 1);
    child.game()->exitGame();
    child.wait(0.5f);
    EXPECT_EQ(engine().timeScale, 1);
}
