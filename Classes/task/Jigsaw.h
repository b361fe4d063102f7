#pragma once
#include "Engine.h"
#include <optional>

// Nine pieces of a picture wait in a tray on the left; each snaps into the board as soon as the finger brings it to its place.
//
//     jigsaw = stage->add(make<Jigsaw>(picture, board, "scroll.png"));
//
// Whoever owns it hands it the finger. The pieces' shapes are the frames "piece1.png" and "piece1-2.png" (its mask) and so on.
class Jigsaw : public Layer {
public:
    struct Piece {
        int number = 0;
        Point target;
        Rect reach;                            // where the finger may bring it
        Ref<Sprite> inTray, placed;
    };
    Jigsaw(Ref<Frame> picture, const Node* board, const std::string& trayFrame);   // the board is its brother

    bool pickUp(const Touch&);                 // from then on the tray stands still
    std::optional<Piece> drag(const Touch&);   // the piece, when it has just snapped in
    void drop(const Touch&);                   // elsewhere: it flies back
    void letTrayScroll() { tray->enabled = true; }

    std::vector<Piece> pieces;                 // still loose, in the tray's order
    std::vector<Ref<Sprite>> placed;

private:
    void makeTray(const std::string& frame, float height);
    Ref<TableView> tray;
    int selected = -1;
    Point dragStart;
};
