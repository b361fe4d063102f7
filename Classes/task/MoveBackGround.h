#pragma once
#include "scene/Node.h"

// A picture that scrolls without end and without a seam. It stands by its lower-left corner, unless given an anchor.
//
//     street = stage->add(MoveBackGround::create(pack("bg.png"), true, 6.5f));
//     street->pace = 1.2f;
//     street->pause();
class MoveBackGround : public Node {
public:
    static Ref<MoveBackGround> create(const std::string& file, bool toTheLeft, float seconds);   // in which its width passes
    static Ref<MoveBackGround> passing(const std::string& file, float pointsASecond);            // to the left
    static Ref<MoveBackGround> rising(const std::string& file, float pointsASecond);
    MoveBackGround(const std::string& file, Point direction);

    float speed = 0;                                  // points a second at pace 1: houses that pass with it take the same
    float pace = 1;
};
