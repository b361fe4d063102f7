#pragma once
#include "task/RoadGrid.h"

using PoliceTile = RoadTile;

// The tow truck's two towns, of 15 x 7 tiles.
class RoadMap : public RoadGrid {
public:
    using Tiles = Route;
    explicit RoadMap(bool isCity = true);
    PoliceTile* getEndTile(Point tap);                // the road under it, or the nearest beside it
};
