#pragma once
#include "layer/GameFormatLayer.h"
#include "widget/Widgets.h"

// Nine pieces wait in a tray on the left; each snaps into the picture as soon as the finger brings it near.
class Jigsaw_PuzzleLayer : public GameFormatLayer {
public:
    static Ref<Jigsaw_PuzzleLayer> create(Ref<Sprite> background, Ref<Sprite> picture) { return make<Jigsaw_PuzzleLayer>(background, picture); }
    Jigsaw_PuzzleLayer(Ref<Sprite> background, Ref<Sprite> picture);

private:
    struct Piece {
        int number = 0;
        Point target;
        Ref<Sprite> inTray, placed;
    };
    Ref<Sprite> cut(int number, Point target);
    void makeTray();
    void pickUp(const Touch&);
    void drag(Point at);
    void drop(Point at);
    void placePiece();
    Ref<Sprite> picture;
    std::vector<Piece> pieces;                 // in the tray's order
    std::vector<Ref<Sprite>> placed;
    Ref<TableView> tray;
    Size cell;
    int selected = -1;
    Point dragStart;
};
