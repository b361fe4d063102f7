#pragma once
#include "layer/RepairStage.h"

// A piece of work on a monster truck, with a screen of its own.
class Job : public RepairStage {
protected:
    void laugh() { playPack("card_laugh_{}.mp3", dice(3)); }
    void cheer();                                                          // a laugh, and sparkles all over
    void explain(int part) { after(0.5f, [=, this] { narrate(part); }); }
    void confetti(Point at, float side, int z = 10, float spread = 1.5f) { sparkle(this, at, {side, side}, BlingBling::Coloured, spread, z); }
    void finishInTheDark(float lighten = 1);                               // the next job is built behind a black veil

    Skeleton* addFigure(Node* on, const std::string& skeleton, Point at, int z = 0);   // at rest, in its "1"
    void addWatcher(Node* on, const std::string& skeleton);                // the `patient`, who reacts to the work
};
