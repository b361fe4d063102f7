#include "task/RoadGrid.h"
#include <algorithm>
#include <cmath>
#include <cstring>

namespace {
constexpr float seam = 0.1f;

RoadTile::Kind kindOf(char sign) { return sign == '+' ? RoadTile::Corner : std::strchr("#-|", sign) ? RoadTile::Road : RoadTile::OffRoad; }
int blocksBetween(const RoadTile* a, const RoadTile* b) { return std::abs(a->column - b->column) + std::abs(a->row - b->row); }
}

void RoadGrid::lay(std::span<const char* const> plan, Point corner, Size size) {
    rows = int(plan.size());
    columns = int(std::strlen(plan[0]));
    tiles.clear();
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < rows; row++) {
            Point at = corner + Point(size.width * column, size.height * row);
            tiles.push_back({column, row, Rect(at, size).grown(-seam), kindOf(plan[rows - 1 - row][column])});
        }
}

RoadTile* RoadGrid::tile(int column, int row) {
    return column >= 0 && column < columns && row >= 0 && row < rows ? &tiles[column * rows + row] : nullptr;
}

RoadTile* RoadGrid::tileAt(Point at) {
    auto found = std::ranges::find_if(tiles, [=](auto& tile) { return tile.rect.has(at); });
    return found == tiles.end() ? nullptr : &*found;
}

RoadGrid::Route RoadGrid::getNearTileList(const Tile* from) {
    Route roads;
    for (auto [right, up] : {std::pair{-1, 0}, {0, -1}, {1, 0}, {0, 1}})
        if (auto next = tile(from->column + right, from->row + up); next && next->kind != Tile::OffRoad) roads.push_back(next);
    return roads;
}

RoadTile* RoadGrid::nearestRoad(const Tile* beside, Point to) {
    auto roads = getNearTileList(beside);
    return roads.empty() ? nullptr : std::ranges::min(roads, {}, [&](auto road) { return centre(road).distance(to); });
}

// Straight on along each road: as far as its corner, or the target if that comes first.
RoadGrid::Route RoadGrid::getNearCornerList(const Tile* from, const Tile* target) {
    auto ends = getNearTileList(from);
    for (auto& end : ends) {
        int right = end->column - from->column, up = end->row - from->row;
        while (end != target && end->kind != Tile::Corner) end = tile(end->column + right, end->row + up);
    }
    return ends;
}

// The target if it lies straight ahead, or else the corner nearest to it.
RoadTile* RoadGrid::getNextTile(const Tile* from, Tile* target) {
    auto ends = getNearCornerList(from, target);
    if (target->kind != Tile::Corner && std::ranges::count(ends, target)) return target;
    auto rank = [=](const Tile* corner) { return std::pair{blocksBetween(corner, target), blocksBetween(corner, from)}; };
    Tile* best = nullptr;
    for (auto corner : ends) {
        if (corner->isVisited) continue;
        corner->isVisited = true;
        if (!best || rank(corner) <= rank(best)) best = corner;
    }
    return best;
}

// Sets out in each direction, always takes the corner nearest to the target, and keeps the shortest of these ways.
RoadGrid::Route RoadGrid::route(Tile* start, Tile* target) {
    Route best, firsts = getNearCornerList(start, target);
    float shortest = INFINITY;
    for (auto first : firsts) {
        for (auto& tile : tiles) tile.isVisited = &tile == start;
        for (auto other : firsts) other->isVisited = other != first;
        Route way{start, first};
        while (way.back() && way.back() != target) way.push_back(getNextTile(way.back(), target));
        if (!way.back()) continue;
        float length = 0;
        for (size_t i = 1; i < way.size(); i++) length += centre(way[i - 1]).distance(centre(way[i]));
        if (length >= shortest) continue;
        shortest = length;
        best = way;
    }
    return best;
}
