#pragma once
#include "Engine.h"

// A road as its driver sees it: things leave the horizon, grow, and pass by. They are children of the road's picture,
// which is 1260 points wide; heights count down from its top.
//
//     ahead = RoadAhead(picture);
//     ahead.addBeside(Sprite::frame("tree.png"), RoadAhead::Left);   // now and then
//     ahead.pass(); ahead.steer(wheel->rotation, dt);                // each step
class RoadAhead {
public:
    enum Side { Left, Right };
    struct Track { Point far, near; };
    using Tracks = std::array<Track, 2>;
    static constexpr Tracks kerbs{{{{550, 240}, {0, 550}}, {{710, 240}, {1230, 550}}}};
    static constexpr float approachTime = 5.5f;

    RoadAhead() = default;
    explicit RoadAhead(Node* picture, Tracks feet = kerbs) : picture(picture), feet(feet) {}   // `feet`: the lines that things stand on

    void addShadow(Ref<Sprite>);                      // down another lane than the last one
    void addBeside(Ref<Sprite>, Side);
    void pass();                                      // keeps those on the ground, and takes away what has gone by
    void halt(bool);
    void steer(float degrees, float dt);

    // For what the game keeps itself
    int behindAll() { return nextZ--; }
    void approach(Node*, Track, float size);
    bool hasArrived(Node*, Side, float size);         // keeps its foot on the ground; true when it has grown to that size

private:
    Ref<Node> picture;
    Tracks feet;
    std::vector<Ref<Sprite>> scenery[2], shadows;
    int lastLane = -1, nextZ = 99999;
};
