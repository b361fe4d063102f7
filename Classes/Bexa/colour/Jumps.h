#pragma once
#include "Sounds.h"
#include "bones/Skeleton.h"

// Whoever jumps for joy on this track is heard landing twice, and goes on silently.
inline void hearTwoJumps(Skeleton* jumper, int track) {
    jumper->onComplete([track](const TrackTime& time) {
        if (time.track == track && time.loops <= 2) playThemeEffect("snd_jump.mp3");
    }, "jumps");
}
