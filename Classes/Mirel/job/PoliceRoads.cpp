#include "Mirel/job/PoliceRoads.h"
#include "play/PlayLayer.h"

namespace {
// A tap on a 'v', where somebody may stand, means the road two rows below.
constexpr const char* forest[] = {
    ".....................",
    ".....................",
    ".+#######+#########+.",
    ".#.......#.........#.",
    ".#..v..v.#.v.vvvv..#.",
    ".#.......#.........#.",
    ".+######++##+######+.",
    ".#......#...#......#.",
    ".#......#...#......#.",
    ".#vv..v.#.v.#..vv..#.",
    ".#......#...#......#.",
    ".+######+###+######+.",
    ".....................",
}, *snow[] = {
    ".....................",
    ".....................",
    ".+#######+#########+.",
    ".#.......#.........#.",
    ".#.v.v...#.vv..v.vv#.",
    ".#.......#.........#.",
    ".+###+###+####+####+.",
    ".#...#........#....#.",
    ".#...#........#....#.",
    ".#.v.#.v.vv.v.#v.vv#.",
    ".#...#........#....#.",
    ".+###+########+####+.",
    ".....................",
};
constexpr int columnCount = 21, rowCount = std::size(forest);
constexpr Size tileSize{W / columnCount, H / rowCount};
}

void PoliceRoads::setTile(bool forestMap) {
    isForestMap = forestMap;
    lay(forestMap ? forest : snow, {}, tileSize);
    if (forestMap) return;
    for (auto& tile : tiles) tile.aside.x = tile.column == 14 ? -8 : tile.column == 5 ? 15 : 0;
}

RoadTile* PoliceRoads::tileUnder(Point car) { return tile(int(car.x / tileSize.width), int(car.y / tileSize.height)); }

RoadTile* PoliceRoads::getEndTile(Point tap) {
    auto tapped = tileAt(tap);
    if (!tapped || tapped->kind != Tile::OffRoad) return tapped;
    bool isSomebodysPlace = (isForestMap ? forest : snow)[rows - 1 - tapped->row][tapped->column] == 'v';
    return isSomebodysPlace ? tile(tapped->column, tapped->row - 2) : nearestRoad(tapped, tap);
}

RoadTile* PoliceRoads::roadBy(Point feet) {
    Tile* best = nullptr;
    auto far = [&](const Tile* road) { return std::abs(road->rect.middle().y - feet.y); };
    for (int row = 0, column = int(feet.x / tileSize.width); row < rows; row++) {
        auto road = tile(column, row);
        if (road->kind != Tile::OffRoad && (!best || far(road) < far(best))) best = road;
    }
    return best;
}
