#pragma once
#include "draw/Sprite.h"

// Sparkles over an area, for everything that a child gets right. Place it where it deserves to be seen,
// add it, and forget it.
class BlingBling : public Node {
public:
    enum Kind { Twinkles = 1, Stars = 2, Coloured = 3 };

    // Sparkles once, after the delay
    static Ref<BlingBling> create(Size area, int kind, float scale, float delay, bool sound);
    static Ref<BlingBling> createWithRemoveDelay(Size area, int kind, float scale, float delay, float countFactor, bool sound);

    // By hand: choose the kind, fill it, and set it off later
    static Ref<BlingBling> create(Size area);
    void setIdx(int kind) { idx = kind; }
    void setImg();
    void blingAction();
    void setBlingColor(Color);
    void pauseBlingAction();
    float twinkleScale = 1;                // the scale factor of its sparkles; `scale` would enlarge the whole area

protected:
    struct Look;                           // what the two kinds of sparkle nodes do differently
    void fill(int kind, const Look&);
    void twinkle(Sprite*, const Look&, int number);
    void fly(Sprite*, const Look&, int number, const std::vector<Point>& directions);
    Sprite* addSparkle(const std::string& picture);
    std::vector<Ref<Sprite>> sparkles;
    int idx = Twinkles;
};

// A small burst where a finger touches. Its pictures are in the common sheet "img_effect".
void showTouch(Node* on, Point at, int z = 98);

// The format layers' sparkle: sounds in both themes, and never coloured.
class BlingBling2 : public BlingBling {
public:
    static Ref<BlingBling2> create(Size area, int kind, float scale, float delay, bool sound);
};
