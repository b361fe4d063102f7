#pragma once
#include "scene/Node.h"

// One stage gives way to the next behind a black veil: wait, darken, swap, lighten.
//
//     changeStage(this, {.from = street, .to = garage, .darken = 1.5f, .lighten = 1.5f,
//                        .build = [this] { makeBg(); }, .done = [this] { touchOn = true; }});
struct StageChange {
    Node* from = nullptr;                             // removed at the swap
    Node* to = nullptr;                               // added by the game; hidden until the swap
    float wait = 0, darken = 0, lighten = 2;          // seconds
    int darkness = 255;
    int z = 999;
    float buildAfter = -1;                            // seconds from now; without it, at the swap
    std::function<void()> build, swapped, done;
};

// The veil lies on the game, or on the new stage if the cards shall stay bright.
void changeStage(Node* veilOn, const StageChange&);
