#pragma once
#include "play/PlayLayer.h"

// The five places of the hand-washing song. Pairs are for hand A and hand B.
struct WashHandsPlace {
    struct Box {
        float left, bottom, right, top;
        bool has(Point p) const { return p.x >= left && p.x <= right && p.y >= bottom && p.y <= top; }
    };
    struct Hand {
        const char *picture1, *picture2, *wetOverlay, *cover;
        Point at, wetAt, coverAt;              // the wet look lies in the hand's layer
        Point lather;                          // the rest is measured from `at`
        Point sparkle, latherSparkle;
        float dropWets = 3, wetEnough = 255, towelTakes = 1.5f;
    };
    struct Joy {
        float turn;
        Point by;
        float large, small;
    };
    struct Tool {
        const char *atRest, *inHand;
        Point at;
    };
    struct Fitting {
        const char* frame = nullptr;
        Point at;
        int z = 0;
        Point anchor{0.5f, 0.5f};
    };

    enum Side { Below, Above, Left, Right } armsFrom;
    Hand hands[2];
    Joy joys[2];
    Fitting shower, mount, body;
    std::array<float, 3> nozzles;
    Tool soap, towel;
    const char *lather, *laugh;
    Box showerArea, rubBounds;
    Point rubSparkle;

    bool isSideways() const { return armsFrom == Left || armsFrom == Right; }   // one hand lies over the other
};

extern const WashHandsPlace washHandsPlaces[5];
