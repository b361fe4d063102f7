#pragma once
#include "base/Geometry.h"
#include <vector>

struct PoliceTile {
    enum Kind { OffRoad, Road, Corner };              // every straight run of road ends in corners
    int column, row;
    Rect rect;
    Kind kind;
    bool visited = false;

    Point getCenterPosition(bool exact) const;        // the river's roads lie a little beside the grid
};

// The tow truck's town: 15 x 7 tiles from the lower left, and the way from one to another.
class RoadMap {
public:
    using Tiles = std::vector<PoliceTile*>;
    explicit RoadMap(bool isCity = true);

    PoliceTile* tile(int column, int row);            // null outside the grid
    PoliceTile* tileAt(Point);
    Point drivePoint(const PoliceTile* tile) const { return tile->getCenterPosition(isCity); }
    PoliceTile* getEndTile(Point tap);                // the road under it, or the nearest beside it
    Tiles route(PoliceTile* start, PoliceTile* target);   // both, and the corners between them; empty when none is found

private:
    Tiles getNearTileList(const PoliceTile*);
    Tiles getNearCornerList(const PoliceTile* start, const PoliceTile* target);
    PoliceTile* getNextTile(const PoliceTile* current, PoliceTile* target);

    bool isCity;
    std::vector<PoliceTile> tiles;
};
