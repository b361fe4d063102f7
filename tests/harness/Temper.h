#pragma once
#include "Walk.h"

// Other children than the quick one who usually plays the walks. TEMPER=calm, still or fumbling plays a walk as one of them, and
// TEMPER=all as each. The walk's own EXPECTs don't count then, since they rely on its pace: only that it can be played, and ends.
//
//     TEMPER=calm tools/game bubbles
//     TEMPER=lost tools/game bubbles       lists where nothing beckons
//     TEMPER=all ./test ^Walk/             all games
struct Temper {
    const char* name;
    void (*play)(std::optional<GameId>, const Walk::Play&, const Manner&);   // throws when the child finds a fault
};
std::vector<Temper> chosenTempers();
