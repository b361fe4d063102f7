#pragma once
#include "base/Geometry.h"
#include <span>
#include <vector>

// One square of a town.
struct RoadTile {
    enum Kind { OffRoad, Road, Corner };              // every straight run of road ends in corners
    int column, row;                                  // from the lower left
    Rect rect;
    Kind kind;
    Point aside = {};                                 // a painted road may lie a little beside the grid
    bool isVisited = false;                           // by the search for a route
    Point getCenterPosition() const { return rect.middle() + aside; }
};

// A town's roads, and the way from one tile to another. Its plan has a line for each row: '+' is a corner, '#', '-' and '|' are road.
class RoadGrid {
public:
    using Tile = RoadTile;
    using Route = std::vector<Tile*>;                 // from each to the next it goes straight

    Tile* tile(int column, int row);                  // null outside the town
    Tile* tileAt(Point);                              // none in the seams between them
    Point centre(const Tile* tile) const { return tile->getCenterPosition(); }
    Route route(Tile* start, Tile* target);           // the shortest of a few greedy ones; empty if each runs into a dead end

protected:
    void lay(std::span<const char* const> plan, Point corner, Size tile);
    Route getNearTileList(const Tile*);               // the roads beside it
    Tile* nearestRoad(const Tile* beside, Point to);

    int columns = 0, rows = 0;
    std::vector<Tile> tiles;

private:
    Route getNearCornerList(const Tile* from, const Tile* target);
    Tile* getNextTile(const Tile* from, Tile* target);
};
