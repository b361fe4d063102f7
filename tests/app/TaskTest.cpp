#include "Missing.h"
#include "draw/Particles.h"
#include "engine/Folder.h"
#include "engine/Near.h"
#include "engine/Playing.h"
#include "task/Drag.h"
#include "task/Hold.h"
#include "task/Motions.h"
#include "task/MoveBackGround.h"
#include "task/Spray.h"
#include "task/StageChange.h"
#include "task/Turn.h"
#include "task/WhileHeld.h"
#include "task/Wrench.h"

namespace {
// The stage lies off the origin, so that a task fails which mixes up its coordinates and the scene's.
struct Task : Playing {
    static constexpr Point shift{300, 40};
    Node* stage = scene->add(Node::create(), shift);

    Node* thing(Point at, Size size = {80, 80}) {
        auto sprite = stage->add(Sprite::create(), at);
        sprite->size = size;
        return sprite;
    }
    static Touch at(Point p, Point before = {}) { return {.at = p + shift, .before = before + shift}; }
    static Point onCircle(float clockwise, float radius) { return Point(std::cos(radians(clockwise)), -std::sin(radians(clockwise))) * radius; }
};
}

TEST_F(Task, AThingPulsesOverItsTargetAndFliesHomeUnlessTaken) {
    int homecomings = 0;
    Drag drag({.reach = 100, .backSpeed = 500, .hover = [](int, Point p) { return p.x > 400; },
               .drop = [](int i, Point p) { return i == 1 && p.x > 400; }, .home = [&](int) { homecomings++; }});
    auto wrong = thing({0, 0}), right = thing({0, 150});
    drag.add(wrong);
    drag.add(right);

    EXPECT_FALSE(drag.began(at({101, 0})));
    for (auto [y, nearest] : {std::pair(90, 1), std::pair(60, 0)}) {
        drag.ended(at({0, 90}));
        seconds(1);
        ASSERT_TRUE(drag.began(at({0, y})));
        EXPECT_EQ(drag.held(), nearest);
    }
    for (int i = 0; i < 12; i++, steps(1)) drag.moved(at({500, 0}));
    EXPECT_NEAR(wrong->scale, 1.1f, 0.01f);
    drag.moved(at({300, 0}));
    steps(5);
    EXPECT_EQ(wrong->scale.x, 1);
    drag.ended(at({300, 0}));
    seconds(0.3f);
    expectNear(wrong->position, {150, 0}, 10);

    ASSERT_TRUE(drag.began(at({150, 0})));   // caught in flight
    drag.ended(at({150, 0}));
    seconds(1);
    EXPECT_EQ(wrong->position, Point(0, 0));
    EXPECT_EQ(wrong->z, 0);
    EXPECT_EQ(homecomings, 2);

    drag.began(at({0, 150}));
    drag.moved(at({500, 150}));
    drag.ended(at({500, 150}));
    seconds(2);
    expectNear(right->position, {500, 150});
    EXPECT_FALSE(drag.began(at({500, 150})));
}

TEST_F(Task, WhoIsDrawnUnderTheFingerIsMeantAndNotWhoIsNearer) {
    Ref<Canvas> cat = Canvas::create(200, 200);
    cat->stroke({190, 100}, {190, 100}, 20, black);        // its ear
    stage->add(cat);
    Drag drag({.reach = 100});
    drag.add(cat);
    drag.add(thing({140, 0}));
    ASSERT_TRUE(drag.began(at({90, 0})));
    EXPECT_EQ(drag.held(), 0);
}

TEST_F(Task, AStandInIsCarriedAndADropMayBeginTheNextRound) {
    auto onTray = thing({0, 0}), tyre = thing({});
    tyre->visible = false;
    Drag drag;
    drag = Drag({.drop = [&](int, Point) { drag = {}; return false; }});
    drag.add(onTray, tyre);
    drag.began(at({10, 10}));
    drag.moved(at({200, 200}));
    EXPECT_TRUE(tyre->visible && !onTray->visible);
    expectNear(tyre->position, {200, 200});
    drag.ended(at({200, 200}));
    seconds(0.2f);
    EXPECT_TRUE(onTray->visible && !tyre->visible);
}

TEST_F(Task, AWheelOrAWrenchTurnsOneWayOnceRound) {
    struct Case { const char* name; Turn::Settings settings; float step; int movesNeeded; };
    const Point tip{400, 200};
    const Case cases[] = {
        {"wheel", {.way = Turn::Anticlockwise}, -50, 8},
        {"wheel, the wrong way", {.way = Turn::Anticlockwise}, 50, 0},
        {"wheel, in leaps", {.way = Turn::Anticlockwise, .widestStep = 100}, -110, 0},
        {"wrench", {.tip = tip, .deadZone = 100, .widestStep = 90}, 70, 6},
        {"wrench, gripped at the nut", {.tip = tip, .deadZone = 160}, 70, 0},
        {"wheel that needs no grip", {.needsGrip = false}, 50, 8},
    };
    for (auto c : cases) {
        int move = 0, doneAt = 0;
        c.settings.done = [&] { doneAt += move; };
        auto wheel = thing({}, {400, 400});
        Turn turn(wheel, c.settings);
        if (c.settings.needsGrip) turn.began(at(onCircle(0, 150)));
        while (++move < 20) turn.moved(at(onCircle(c.step * move, 150), onCircle(c.step * (move - 1), 150)));
        EXPECT_EQ(doneAt, c.movesNeeded) << c.name;
        EXPECT_EQ(wheel->rotation.x, 0) << c.name;
    }
}

TEST_F(Task, AWrenchsArrowGoesWithItThoughATapWasTheRestOfTheTurn) {
    allowMissing("No frame");
    auto wrench = Wrench::create({.places = {{}, {300, 0}}});
    stage->add(wrench);
    auto tool = wrench->children().back(), arrow = tool->children().front();
    wrench->offer();
    for (int taps = 1; taps <= 5; taps++) {
        seconds(2.2f);                         // it rocks
        EXPECT_EQ(arrow->opacity, 255);
        wrench->began(at(onCircle(70 * taps, 100)));
        wrench->ended(at({}));
    }
    seconds(0.4f);
    EXPECT_EQ(arrow->opacity, 0);
    seconds(1);
    EXPECT_EQ(tool->position, Point(300, 0));
    EXPECT_EQ(tool->rotation.x, 0);
    EXPECT_EQ(arrow->opacity, 255) << "and comes with it to the next nut";
}

TEST_F(Task, AFingerThatHoldsCountsWheneverItCameDownAndWhereverItGoes) {
    bool isMyTurn = false;
    int side = 0, letGo = 0;
    whileHeld(stage, [&](const Touch& touch) {
        bool isOnArrow = std::abs(touch.at.x - 500) > 300;
        if (isMyTurn && isOnArrow) side = touch.at.x < 500 ? -1 : 1;
        return isMyTurn && isOnArrow;
    }, [&] { side = 0, letGo++; });

    enum { Down, Move, Up, Turn };
    const struct { const char* what; int kind, finger; float x; int side, letGo; } moments[] = {
        {"too early", Down, 1, 1014, 0, 0},
        {"its turn comes", Turn, 0, 0, 1, 0},
        {"onto the other arrow", Move, 1, 10, -1, 0},
        {"between the arrows", Move, 1, 500, 0, 1},
        {"and back", Move, 1, 10, -1, 1},
        {"a second thumb", Down, 2, 900, 1, 1},
        {"the first moves a little", Move, 1, 15, 1, 1},
        {"a palm, beside the arrows", Down, 3, 500, 1, 1},
        {"the second goes", Up, 2, 900, -1, 1},
        {"the first goes, too", Up, 1, 15, 0, 2},
    };
    for (auto& [what, kind, finger, x, wanted, ends] : moments) {
        if (kind == Down) engine().touchBegan(finger, {x, 300});
        if (kind == Move) engine().touchMoved(finger, {x, 300});
        if (kind == Up) engine().touchEnded(finger, {x, 300});
        isMyTurn |= kind == Turn;
        steps(2);
        EXPECT_EQ(side, wanted) << what;
        EXPECT_EQ(letGo, ends) << what;
    }
}

TEST_F(Task, AThumbThatRestsBesideDoesNotKeepUpWhatAnotherFingerHasBegun) {
    bool isPushed = false;
    whilePressed(stage, [&](const Touch& touch) { return isPushed = touch.at.x < 200; }, [&] { isPushed = false; });
    enum { Thumb, Finger };
    engine().touchBegan(Thumb, {1000, 300});
    engine().touchBegan(Finger, {600, 300});
    steps(2);
    EXPECT_FALSE(isPushed) << "it came down beside";
    engine().touchMoved(Finger, {100, 300});
    steps(2);
    engine().touchMoved(Finger, {600, 300});
    steps(2);
    EXPECT_TRUE(isPushed) << "it may slide off";
    engine().touchEnded(Finger, {600, 300});
    steps(2);
    EXPECT_FALSE(isPushed);
}

TEST_F(Task, AHoldGoesOnAtTheSamePaceAfterABreak) {
    int arrivals = 0;
    auto bed = thing({});
    Hold hold(bed, {.what = Hold::Rotation, .from = 0, .to = -30, .seconds = 3, .done = [&] { arrivals++; }});
    hold.press();
    seconds(1);
    hold.release();
    seconds(5);
    EXPECT_NEAR(bed->rotation.y, -10, 0.2f);
    hold.press();
    seconds(1.9f);
    EXPECT_EQ(arrivals, 0);
    seconds(0.2f);
    hold.press();
    seconds(1);
    EXPECT_EQ(arrivals, 1);
    EXPECT_EQ(bed->rotation.x, -30);
}

TEST_F(Task, DropsLandAroundTheFingerWhileItIsBeforeTheEdge) {
    std::vector<Point> landed;
    std::vector<bool> switches;
    float angle = 0;
    auto spray = stage->add(Spray::create({.leftEdge = 250, .switched = [&](bool on) { switches.push_back(on); },
                                           .aimed = [&](float a) { angle = a; }, .makeDrop = [](float) { return Sprite::create(); },
                                           .hits = [&](Point p) { landed.push_back(p); return p.x > 400; }}));
    EXPECT_FALSE(spray->began(at({250, 0})));
    spray->moved(at({400, 300}));
    EXPECT_FALSE(spray->began(at({250, 0}))) << "another hand";
    EXPECT_NEAR(angle, -36.87f, 0.01f);
    seconds(1.05f);
    spray->moved(at({200, 300}));
    seconds(1);
    spray->ended(at({200, 300}));
    EXPECT_EQ(switches, (std::vector{true, false}));
    ASSERT_EQ(landed.size(), 70u);
    for (Point p : landed) expectNear(p, {400, 300}, 75.1f);
    EXPECT_GT(boxAround(landed).width, 90);
    EXPECT_EQ(stage->children().size(), 1u);   // no drop or splash is left
}

TEST_F(Task, AWashingDropFallsEverFaster) {
    auto drop = thing({});
    drop->rotation = 90;
    for (int i = 0; i < 10; i++) flyLeft(drop, 11);
    expectNear(drop->position, {-110, -11});
}

TEST_F(Task, StagesAreSwappedInTheDark) {
    Ref<Node> street = thing({}), garage = thing({});
    std::string story;
    changeStage(stage, {.from = street, .to = garage, .wait = 3, .darken = 1.5f, .lighten = 1.5f, .buildAfter = 3,
                        .build = [&] { story += "built "; }, .swapped = [&] { story += "swapped "; }, .done = [&] { story += "done"; }});
    seconds(4.4f);
    auto veil = stage->children().back();
    EXPECT_EQ(story, "built ");
    EXPECT_TRUE(street->parent() && !garage->visible);
    seconds(0.15f);
    EXPECT_TRUE(!street->parent() && garage->visible);
    EXPECT_GT(veil->opacity, 240);
    seconds(1.5f);
    EXPECT_EQ(story, "built swapped done");
    EXPECT_FALSE(veil->parent());
}

TEST_F(Task, AScrollingPictureAlwaysFillsItsPlace) {
    Folder folder;
    auto file = folder / "street.png";
    ASSERT_TRUE(Image(200, 100).savePng(file));
    struct Case { Ref<MoveBackGround> picture; Point afterASecond; };
    for (auto& c : {Case{MoveBackGround::create(file, true, 4), {-75, 0}}, Case{MoveBackGround::create(file, false, 4), {75, 0}},
                    Case{MoveBackGround::rising(file, 40), {0, 60}}}) {
        stage->add(c.picture)->pace = 1.5f;
        auto copies = c.picture->children();
        seconds(1);
        expectNear(copies[0]->position, c.afterASecond, 1.5f);
        for (int i = 0; i < 50; i++, steps(7)) {
            float covered = 0;
            for (auto& copy : copies) {
                auto part = copy->box().overlap({{}, c.picture->size});
                covered += part.width * part.height;
            }
            ASSERT_NEAR(covered, 200 * 100, 1);
        }
    }
}

TEST_F(Task, MotionsComeBackToWhereTheyBegan) {
    for (auto& motion : {hops({{30, 0.3f}, {10, 0.1f}}), shake({10, 0}, 0.03f, 3), tremble({0, 5}, 0.05f, 10)}) {
        auto tyre = thing({50, 50});
        tyre->run(motion);
        steps(2);
        EXPECT_NE(tyre->position, Point(50, 50));
        seconds(2);
        expectNear(tyre->position, {50, 50});
    }
    auto bar = stage->add(ProgressBar::create(nullptr));
    bar->run(fillHint());
    for (float percent : {100, 0, 100}) {
        seconds(0.6f);
        EXPECT_EQ(bar->percent, percent);
    }
}
