#include "Mirel/job/PoliceRoads.h"
#include "play/PlayLayer.h"

namespace {
using Tile = PoliceTileMirel;
constexpr double tileWidth = double(W) / PoliceRoads::columns, tileHeight = double(H) / PoliceRoads::rows;

// '#' is road and '+' a corner. A tap on a 'v', where somebody may stand, means the road two rows below.
using Map = std::array<const char*, PoliceRoads::rows>;
constexpr Map forest{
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
}, snow{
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

char signAt(bool forestMap, int column, int row) { return (forestMap ? forest : snow)[PoliceRoads::rows - 1 - row][column]; }
int blocks(const Tile* a, const Tile* b) { return std::abs(a->column - b->column) + std::abs(a->row - b->row); }
}

Point PoliceTileMirel::getCenterPosition(bool forestMap) const {
    return rect.middle() + Point(forestMap ? 0 : column == 14 ? -8 : column == 5 ? 15 : 0, 0);
}

void PoliceRoads::setTile(bool forestMap) {
    isForestMap = forestMap;
    tiles.clear();
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < rows; row++)
            tiles.push_back({column, row, {tileWidth * column + 0.1, tileHeight * row + 0.1, tileWidth - 0.2, tileHeight - 0.2},
                             getPossibel(column * rows + row)});
}

Tile::Type PoliceRoads::getPossibel(int index) const {
    char sign = signAt(isForestMap, index / rows, index % rows);
    return sign == '+' ? Tile::Corner : sign == '#' ? Tile::Road : Tile::OffRoad;
}

Tile* PoliceRoads::getTile(Point point) {
    auto tile = std::ranges::find_if(tiles, [&](auto& one) { return one.rect.has(point); });
    return tile == tiles.end() ? nullptr : &*tile;
}

Tile* PoliceRoads::tileUnder(Point car) { return getTile(int(car.x / tileWidth), int(car.y / tileHeight)); }

PoliceRoads::Route PoliceRoads::getNearTileList(const Tile* tile) {
    Route near;
    for (auto [right, up] : {std::pair{-1, 0}, {0, -1}, {1, 0}, {0, 1}}) {
        int column = tile->column + right, row = tile->row + up;
        if (column >= 0 && column < columns && row >= 0 && row < rows && getTile(column, row)->type != Tile::OffRoad)
            near.push_back(getTile(column, row));
    }
    return near;
}

// For each road that leaves a tile: the target if it lies straight ahead, else the corner where that road ends.
PoliceRoads::Route PoliceRoads::getNearCornerList(const Tile* from, const Tile* target) {
    auto stops = getNearTileList(from);
    for (auto& stop : stops) {
        int right = stop->column - from->column, up = stop->row - from->row;
        while (stop->type == Tile::Road && stop != target) stop = getTile(stop->column + right, stop->row + up);
    }
    return stops;
}

Tile* PoliceRoads::getNextTile(const Tile* from, Tile* target) {
    auto stops = getNearCornerList(from, target);
    auto rank = [&](const Tile* tile) { return std::pair(blocks(tile, target), blocks(tile, from)); };
    Tile* best = nullptr;
    for (auto stop : stops) {
        if (stop == target && stop->type == Tile::Road) return target;
        if (std::exchange(stop->isVisited, true)) continue;
        if (!best || rank(stop) <= rank(best)) best = stop;
    }
    return best;
}

Tile* PoliceRoads::getEndTile(Point tap) {
    auto tile = getTile(tap);
    if (!tile || tile->type != Tile::OffRoad) return tile;
    if (signAt(isForestMap, tile->column, tile->row) == 'v') return getTile(tile->column, tile->row - 2);
    auto near = getNearTileList(tile);
    return near.empty() ? nullptr : std::ranges::min(near, {}, [&](auto one) { return centre(one).distance(tap); });
}

Tile* PoliceRoads::roadBy(Point feet) {
    Tile* best = nullptr;
    for (int row = 0, column = int(feet.x / tileWidth); row < rows; row++) {
        auto tile = getTile(column, row);
        auto far = [&](const Tile* road) { return std::abs(road->rect.middle().y - feet.y); };
        if (tile->type != Tile::OffRoad && (!best || far(tile) < far(best))) best = tile;
    }
    return best;
}

PoliceRoads::Route PoliceRoads::findRoute(Tile* start, Tile* end) {
    Route best, firsts = getNearCornerList(start, end);
    float bestLength = INFINITY;
    for (auto first : firsts) {
        for (auto& tile : tiles) tile.isVisited = &tile == start;
        for (auto other : firsts) other->isVisited = other != first;
        Route route{start, first};
        while (route.back() && route.back() != end) route.push_back(getNextTile(route.back(), end));
        if (!route.back()) continue;
        float length = 0;
        for (size_t i = 1; i < route.size(); i++) length += centre(route[i - 1]).distance(centre(route[i]));
        if (length < bestLength) std::tie(best, bestLength) = std::pair(route, length);
    }
    return best;
}
