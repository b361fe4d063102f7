#pragma once
#include "Walk.h"

// Other children than the brisk one who plays the walks. TEMPER=calm, still or fumbling plays a walk as one of them, and
// TEMPER=all as each. What a walk expects of its own pace doesn't count then, only that it can be played, and ends.
//
//     TEMPER=calm tools/game bubbles
//     TEMPER=lost tools/game bubbles       lists where nothing beckons
//     TEMPER=all ./test ^Walk/             all games
struct Temper {
    const char* name;
    void (*play)(std::optional<GameId>, const Walk::Play&, const Manner&);   // throws at what the child runs into
};
std::vector<Temper> chosenTempers();
