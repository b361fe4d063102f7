#pragma once
#include "task/RoadGrid.h"

using PoliceTileMirel = RoadTile;

// The roads of the police game's two towns, as tiles over the whole screen.
class PoliceRoads : public RoadGrid {
public:
    void setTile(bool forestMap);
    Tile* tileUnder(Point car);                    // one even in the seams
    Tile* getEndTile(Point tap);                   // the road that a tap means, or none
    Tile* roadBy(Point feet);                      // the nearest above or below them

private:
    bool isForestMap = true;
};
