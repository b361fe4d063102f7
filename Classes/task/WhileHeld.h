#pragma once
#include "scene/Node.h"

// For games in which a finger holds or steers: it counts wherever and whenever it came down, for as long as it is there.
//
//     whileHeld(stage, [this](const Touch& touch) {
//         if (isMyTurn) steer(touch.at.x > W / 2 ? Right : Left);
//         return isMyTurn;
//     }, [this] { steer(Straight); });
//
// In each step `holds` is asked, with the newest finger first, until it takes one; `before` is where that was a step ago.
// `letGo` follows once there is none. What is chosen with a tap takes `onTouch`: there a finger that comes too early stays out.
void whileHeld(Node* on, std::function<bool(const Touch&)> holds, std::function<void()> letGo = {});

// For what is pushed, tipped or poured from: the finger that `begins` takes may slide off, and only that one holds on. A thumb that
// rests beside keeps nothing up.
void whilePressed(Node* on, std::function<bool(const Touch&)> begins, std::function<void()> letGo);
