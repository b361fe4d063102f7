#pragma once
#include "Mirel/habit/routine/WakeupLayer.h"
#include "wash.h"

// Routines that are played in a game of their own, and in a morning.
namespace wake {
inline void air(Child& child) {
    for (auto [curtain, edge] : {std::pair{"b_1.png", Point(60, 340)}, {"b_3.png", Point(964, 340)}}) {
        while (child.sees(curtain)) child.drag(curtain, edge).wait(0.3f);   // who takes it at its edge pulls twice
        if (edge.x < 500) child.look("the curtains");
    }
    child.wait(0.5f).tap("a_1.png").wait(0.5f).look("the window");
    if (child.sees("a_3.png")) child.tap("a_3.png");       // unless a stray finger has opened it
}

inline void up(Child& child) {
    child.wait(2).look("fast asleep");
    air(child);
    child.wait(3).look("the alarm");
    auto inRoom = child.things("*_wake_?.json");           // the sleeper is in front of the clock
    child.tap(inRoom.front()).wait(7);
    for (int pull = 1; !child.sees("e_5.png"); pull++) {
        child.tap("e_?.png").wait(0.4f);
        if (pull == 2) child.look("the blanket");
    }
    child.wait(3).look("a tummy to tickle");
    Ref<ProgressBar> gauge = child.first<WakeupLayer>()->gaugeBar;
    child.drag({60, 200}, {960, 200}).wait(1);
    EXPECT_EQ(gauge->percent, 0) << "only who comes down on the bed tickles";
    Rect tummy = Rect(*sight::partOf(dynamic_cast<Skeleton*>(inRoom.back().get()), "clothes"), {}).grown(50);
    while (!wash::hasCard(child, 4)) child.rub(tummy);
    child.wait(2).look("awake");
}
}

namespace teeth {
inline void paste(Child& child) {
    auto who = dynamic_cast<Skeleton*>(child.thing("habit_tooth_1_?.json"));
    for (int dab = 0; auto tube = sight::partOf(who, "tube"); dab++) {   // until the card covers it
        EXPECT_TRUE(dab == 0 || sight::partOf(who, "paste")) << "the one before stays on the brush";
        auto hand = sight::partOf(who, "hand");
        EXPECT_TRUE(child.tap(hand ? *hand : *tube).hears("snd_paste.mp3")) << "who taps the hand means what it taps";
        child.wait(0.6f).look("a dab").wait(0.6f);
    }
    child.wait(3);
}

inline void brush(Child& child) {
    child.wait(1).look("toothpaste");
    paste(child);
    child.look("teeth to brush");
    Rect mouth = Rect(sight::partOf("habit_tooth_2_[ab].json", "mouth"), {}).grown(30);
    Point hand = sight::partOf("habit_tooth_2_[ab].json", "hand");
    EXPECT_TRUE(child.down(hand).step().hears("snd_chika.mp3")) << "the brush is taken by the hand at it, too";
    child.up(hand).wait(0.2f);
    while (child.sees("02_b_2.png")) child.rub(mouth, "02_b_2.png", 12);
    child.look("foam").wait(4);
    EXPECT_TRUE(child.drag("02_c_1.png", {900, 100}).wait(0.2f).sees("02_c_1.png")) << "let go too early, the cup stands there again";
    while (!wash::hasCard(child, 3)) child.rub(mouth, "02_c_1.png", 12);
    child.wait(2).look("gleaming");
}
}

namespace toilet {
constexpr Point seat{492, 250};

inline void sitDown(Child& child) { child.drag("*1_a.json", seat).wait(3); }

inline void go(Child& child) {
    child.wait(2.5f).look("in a hurry");
    Rect arrow = Aim("1_a_9.png").box();
    Point tip{arrow.right() - 4, arrow.middle().y};
    EXPECT_TRUE(child.drag(tip, tip + Point(6, 3)).wait(0.1f).sees("1_a_9.png")) << "a mere tap seats nobody";
    sitDown(child);
    child.hold("*1_b.json", 3).wait(0.5f).look("pushing").hold("*1_b.json", [&] { return wash::hasCard(child, 2); });
    child.until([&] { return child.sees("habit_poo_3_a.json"); }).wait(2.5f).look("down below");
    child.tap("habit_poo_3_a.json").wait(0.75f).look("plop").wait(5).look("paper");
    child.drag("2_c_2.png", "*1_c.json").wait(0.8f).look("wiping").wait(6).look("the lever");
    Ref<Node> lever = child.thing("2_c_1.png");
    Point knob = Aim(lever, {30, lever->middle().y}).at();
    child.drag(knob, knob + Point(10, 80)).wait(0.2f);
    EXPECT_EQ(float(lever->rotation), 30) << "a lever that was pushed up falls back";
    Point halfway = knob - Point(0, 90);
    child.drag(knob, halfway).wait(0.2f);
    EXPECT_TRUE(child.sees("2_c_2.png")) << "half of the way doesn't flush";
    child.drag(halfway, knob - Point(0, 180)).wait(0.3f);
    EXPECT_FALSE(child.sees("2_c_2.png"));
    child.wait(2.3f).look("flushed");
}
}
