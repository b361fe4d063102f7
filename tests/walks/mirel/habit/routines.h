#pragma once
#include "wash.h"

// Routines that are played in a game of their own, and in a morning.
namespace wake {
inline void air(Child& child) {
    child.drag({440, 340}, {200, 340}).wait(0.3f).down({580, 340}).move({700, 340}).look("the curtains").move({820, 340}).up({820, 340});
    child.wait(0.5f).tap(428, 400).wait(0.5f).look("the window").tap(586, 400);
}

inline void up(Child& child) {
    child.wait(2).look("fast asleep");
    air(child);
    child.wait(3).look("the alarm").tap(744, 282).wait(7);
    for (int pull = 1; pull <= 4; pull++) {
        child.tap(420, 70).wait(0.4f);
        if (pull == 2) child.look("the blanket");
    }
    child.wait(3);
    wash::keepAt(child, {{470, 110}, {580, 130}}, child.sees("j_5.png") ? "05.png" : "04.png", "tickling", 100);
    child.look("awake");
}
}

namespace teeth {
inline void paste(Child& child) {
    for (int dab = 1; dab <= 3; dab++) {
        child.tap(660, 360).wait(0.6f);
        if (dab == 2) child.look("a dab");
        child.wait(0.6f);
    }
    child.wait(3);
}

inline void brush(Child& child) {
    child.wait(1).look("toothpaste");
    paste(child);
    child.look("teeth to brush");
    wash::keepAt(child, {{570, 300}, {510, 296}}, child.sees("habit_tooth_2_b.json") ? "05.png" : "02.png", "brushing", 150, 8);
    child.look("foam");
    wash::keepAt(child, {{908, 292}, {600, 290}, {610, 290}, {600, 290}}, "03.png", "rinsing", 80, 4);
    child.look("gleaming");
}
}

namespace toilet {
constexpr Point lid{492, 345};
inline void sitDown(Child& child) { child.drag({140, 240}, lid).wait(3); }

inline void go(Child& child) {
    child.wait(2.5f).look("in a hurry");
    sitDown(child);
    child.down(lid).wait(3).look("pushing").wait(2.2f).up(lid).wait(5.5f).look("down below");
    child.tap(512, 400).wait(0.75f).look("plop").wait(5).look("paper");
    child.drag({257, 339}, {492, 280}).wait(0.8f).look("wiping").wait(6).look("the lever");
    child.drag({570, 296}, {650, 360}).wait(0.2f);
    EXPECT_EQ(float(child.thing("2_c_1.png")->rotation), 30) << "a lever that was pushed up falls back";
    child.trace({{570, 296}, {550, 230}, {575, 150}}, 0.5f).wait(2.6f).look("flushed");
}
}
