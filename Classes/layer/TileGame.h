#pragma once
#include "scene/Node.h"

// One tile of the grid, as the search for a way sees it.
struct MyTile {
    int column = 0, row = 0;
    Point centre;
    bool interrupt = false;                    // an obstacle; or, where only marked tiles may be walked on, the path
};

// An invisible grid over a part of the scene, on which a character finds its way to where the child taps.
class TileGame : public Node {
public:
    static Ref<TileGame> createWithInfo(int columns, int rows, Node* parent, Point origin, Size area);
    void setInterruptTile(int column, int row);
    const MyTile* getTile(Point near) const;                 // of the current mode; null when none is near
    Point getStartPos(Point near, bool onMarked);            // the middle of the tile there; the point itself when none is
    std::vector<const MyTile*> getMoveTileList(Point from, Point to, bool onMarked, int neighbours);   // 4 or 8; empty: no way
    float getTileSizeX() const { return tile.width; }

private:
    int at(int column, int row) const { return column * rows + row; }
    std::vector<MyTile> tiles;
    int columns = 0, rows = 0;
    Size tile;
    bool marked = false;                       // walks on marked tiles only, or on all others
};
