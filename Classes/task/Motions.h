#pragma once
#include "action/Action.h"

// Small motions that many games share, as actions: `arrow->run(beckon())`.

// For ever
Action pulse(float large = 1.1f, float seconds = 0.2f, Axes small = 1);       // seconds each way
Action pulseInTurn(float place, float large = 1.2f, float seconds = 0.2f, Axes small = 1);   // a wave along a row of things, about every five seconds
constexpr int inviting = 8801;                                                // the tag of a beat that `invite` begins
Action beckon();                                                              // an arrow or a hand hops on the spot
Action bob(Point by, float there, float back);                                // or points: seconds there and back
Action flipBook(const std::string& frames, const std::vector<int>& numbers, float seconds);   // "walk_{}.png", so many seconds each
Action flipBook(const std::vector<std::string>& frames, float seconds);
Action fillHint(float fill = 0.3f, float full = 0.5f, float empty = 0.5f);    // a ProgressBar shows the way to drag

// Things to choose from beat in turn, and lie still while the child is busy with one. The wave goes by where they stand, from left to
// right: in the order in which they were made it would tell which one is right.
constexpr float apart = 170;                                                  // so far one place of the wave is from the next
template <class Things> void invite(const Things& things, bool on = true, float large = 1.2f) {
    for (auto& thing : things) {
        thing->stop(inviting);
        thing->scale = 1;
        if (on) thing->run(pulseInTurn(thing->position.x / apart, large), inviting);
    }
}

// Once, and back to where it began
struct Hop { float height, seconds; };
Action hops(const std::vector<Hop>&);                                         // hops({{30, 0.3f}, {20, 0.2f}, {10, 0.1f}})
Action shake(Point by, float seconds, int times);                             // to both sides: four moves of so many seconds
Action tremble(Point by, float seconds, int times);                           // to one side: two moves

// Once, and it is gone
Action leapAway(float height = 200, float seconds = 0.8f);                    // what was taken leaps for joy, and fades
