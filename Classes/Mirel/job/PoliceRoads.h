#pragma once
#include "base/Geometry.h"
#include <vector>

struct PoliceTileMirel {
    enum Type { OffRoad, Road, Corner };
    int column = 0, row = 0;                       // from the lower left
    Rect rect;
    Type type = OffRoad;
    bool isVisited = false;                        // by the search for a route
    Point getCenterPosition(bool forestMap) const;
};

// The roads of the police game's two towns, as tiles over the whole screen, and the way from one tile to another.
class PoliceRoads {
public:
    using Tile = PoliceTileMirel;
    using Route = std::vector<Tile*>;              // from each to the next it goes straight
    static constexpr int columns = 21, rows = 13;

    void setTile(bool forestMap);
    Tile* getTile(int column, int row) { return &tiles[column * rows + row]; }
    Tile* getTile(Point);                          // none in the seams between them
    Tile* tileUnder(Point car);                    // one even there
    Tile* getEndTile(Point tap);                   // the road that a tap means, or none
    Tile* roadBy(Point feet);                      // the nearest above or below them
    Route findRoute(Tile* start, Tile* end);       // the shortest of a few greedy ones; empty if each runs into a dead end
    Point centre(const Tile* tile) const { return tile->getCenterPosition(isForestMap); }

private:
    Tile::Type getPossibel(int index) const;
    Route getNearTileList(const Tile*);
    Route getNearCornerList(const Tile* from, const Tile* target);
    Tile* getNextTile(const Tile* from, Tile* target);

    std::vector<Tile> tiles;
    bool isForestMap = true;
};
