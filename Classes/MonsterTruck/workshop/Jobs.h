#pragma once
#include "MonsterTruck/workshop/Job.h"

// The jobs that the workshop games share, as rows for their tables. `back` is a file of the pack, and so are skeletons;
// other pictures are frames, and a "{}" in a name counts from 1.
namespace workshop {

// The truck drives in while a finger holds, and then a scanner sinks over it while its button is held.
struct Scanning {
    Point truckAt;
    float stopX;
    Point hintAt, resultAt;
    std::string scanner = "1_d.png", stencil = "scanner_stencil.png";
};
Ref<Job> scanning(Scanning);

// Parts in a bar, and where they belong.
struct Parts {
    std::string bar, piece, moving, target;
    std::vector<Point> inBar, places;
    std::vector<int> pieceNumbers = {1, 2, 3, 4, 5};
};

// Three worn parts are tapped away, new ones are put in, and five bolts are drilled.
struct Bodywork {
    std::string back = "source/2-1/png/2-1_back.jpg", worn = "2_b_{}.png";
    std::vector<Point> wornAt = {};                   // unless they lie just where the new ones go
    std::vector<Point> arrows;
    Parts parts;
    std::string plates = "2_g.png";                   // what the bolts hold
    Point platesAt;
    std::string drill = "2_i.png";
    std::vector<Point> bolts;
    float lighten = 1;                                // seconds in which the next job comes out of the dark
};
Ref<Job> bodywork(Bodywork);

// The wrench loosens each wheel's nut, and then the wheels are spun off.
struct Wheel { Point hub, mark, nut = hub, gleam = hub; };
struct Wheels {
    std::string tyre = "2-2_b_{}.png";
    std::vector<Wheel> wheels = {{{169, H - 386}, {160, H - 206}}, {{454, H - 386}, {459, H - 206}}, {{793, H - 386}, {786, H - 206}}};
    Point jaws = {0.175f, 0.3655172f}, tip = {235, 53};
};
Ref<Job> wheels(Wheels);

// Junk is pulled out of the engine, and new parts make it run.
struct EngineWork {
    std::string back = "source/3-1/png/3-1_back.jpg", junk = "3-1_a_{}.png", mark = "3-1_g_{}.png";
    std::vector<Point> junkAt = {};                   // unless it lies just where the new parts go
    struct Mark { Point at; int look; };
    std::vector<Mark> marks;
    Parts parts;
    std::string running = "json/3-1_d";
    Point runningAt;
};
Ref<Job> engineWork(EngineWork);

struct Decorating {
    std::string back = "source/5/png/5_back.jpg", truck = "json/5_d";
    Point truckAt;
    Parts stickers;
    int alike = 0;                                    // the first so many fit on each other's places
};
Ref<Job> decorating(Decorating);

Ref<Stage> testRun(float finishY);                    // how high the truck's lower edge is at the flag

// The pictures of these, unless a game has its own.
inline Parts bodyParts(std::vector<Point> inBar, std::vector<Point> places) {
    return {"2_e.png", "2_f_{}.png", "2_c_{}.png", "2_a_{}.png", inBar, places};
}
inline Parts engineParts(std::vector<Point> inBar, std::vector<Point> places, std::vector<int> pieceNumbers = {1, 2, 3, 4}) {
    return {"3-1_e.png", "3-1_f_{}.png", "3-1_c_{}.png", "3-1_b_{}.png", inBar, places, pieceNumbers};
}
inline Parts stickers(std::vector<Point> inBar, std::vector<Point> places) {
    return {"5_c_1.png", "5_b_{}.png", "5_a2_{}.png", "5_a_{}.png", inBar, places};
}

inline std::vector<Point> row(std::vector<float> xs, float belowTop = 557) {
    std::vector<Point> points;
    for (float x : xs) points.push_back({x, H - belowTop});
    return points;
}
}
