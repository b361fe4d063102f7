#pragma once
#include "draw/Canvas.h"
#include "play/Stage.h"

// What is made, for whom, and where its pieces go.
struct BedPlan {
    Point paintedAt;
    float firstColumn;                            // of the four by four check points
    std::vector<Point> moreCheckPoints;
    struct Slot { int picture; Point at, inTray; int z = 0, twin = -1; float aside = 0; };   // a twin's piece fits, too
    std::vector<Slot> slots;
    struct { const char* skeleton; Point at; } customers[2];
    const char* speaker;
    static const BedPlan& of(int bed);            // 1 or 2
};

// A log is sawn through, to and fro.
class Sawing : public Stage {
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { saw(touch.at); }
    void ended(const Touch&) override { sawSide = 0; }
    void saw(Point finger);

    int strokes = 0, sawSide = 0;                 // where the last stroke goes: -1 or 1; 0 once the finger has lifted
    float farthest = 0;                           // it has come so far
    Ref<Sprite> sawSprite, cutLine, plankEnd, sawdust;
};

// Three blows for each of three nails, and after each nail one move that plays by itself.
class Hammering : public Stage {
    void build() override;
    void open() override {}                       // once the carpenter stands there
    bool began(const Touch&) override;
    void swing();
    void swung();

    int swings = 0;
    Ref<Skeleton> carpenter;
};

class Painting : public Stage {
public:
    explicit Painting(int bed) : bed(bed), plan(BedPlan::of(bed)) {}

private:
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { drawBrush(touch.at); }
    void ended(const Touch&) override;
    void drawBrush(Point finger);

    int bed;
    const BedPlan& plan;
    Ref<Canvas> stencilTexture;
    Ref<Sprite> brush;
    Point brushLast;
    std::vector<Point> checkPoints;               // not yet painted over
};

class Assembly : public Stage {
public:
    explicit Assembly(int bed) : bed(bed), plan(BedPlan::of(bed)) {}

private:
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    void placePiece(int slot);

    int bed, placed = 0;
    const BedPlan& plan;
    std::vector<Ref<Sprite>> trayPieces, slotSprites;
    Ref<Sprite> heldPiece;
    int heldSlot = 0;                             // where it belongs
    std::vector<Ref<Skeleton>> customers;
};
