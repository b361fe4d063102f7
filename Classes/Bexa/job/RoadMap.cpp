#include "Bexa/job/RoadMap.h"

namespace {
constexpr int columns = 15, rows = 7;
using Plan = const char* [rows];
constexpr Plan cityPlan = {
    "+----+--------+",
    "|    |        |",
    "|    |        |",
    "+----+----+---+",
    "|    |    |   |",
    "|    |    |   |",
    "+----+----+---+",
};
constexpr Plan riverPlan = {
    "+--------+----+",
    "|        |    |",
    "|        |    |",
    "+--+-----+----+",
    "|  |     |    |",
    "|  |     |    |",
    "+--+-----+----+",
};

PoliceTile::Kind getPossibel(const Plan& plan, int column, int row) {
    char sign = plan[rows - 1 - row][column];
    return sign == ' ' ? PoliceTile::OffRoad : sign == '+' ? PoliceTile::Corner : PoliceTile::Road;
}

int blocksBetween(const PoliceTile* a, const PoliceTile* b) { return std::abs(a->column - b->column) + std::abs(a->row - b->row); }
}

Point PoliceTile::getCenterPosition(bool exact) const {
    return rect.middle() + (exact ? Point{} : Point{column == 2 ? 10 : 0, row == 3 ? 25 : 0});
}

RoadMap::RoadMap(bool isCity) : isCity(isCity) {
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < rows; row++) {
            Rect rect{60 * column + 67.1f, 67 * row + 35.1f, 59.8f, 66.8f};
            tiles.push_back({column, row, rect, getPossibel(isCity ? cityPlan : riverPlan, column, row)});
        }
}

PoliceTile* RoadMap::tile(int column, int row) {
    return column >= 0 && column < columns && row >= 0 && row < rows ? &tiles[column * rows + row] : nullptr;
}

PoliceTile* RoadMap::tileAt(Point at) {
    auto found = std::ranges::find_if(tiles, [=](auto& tile) { return tile.rect.has(at); });
    return found == tiles.end() ? nullptr : &*found;
}

RoadMap::Tiles RoadMap::getNearTileList(const PoliceTile* from) {
    Tiles roads;
    for (auto [right, up] : {std::pair{-1, 0}, {0, -1}, {1, 0}, {0, 1}})
        if (auto next = tile(from->column + right, from->row + up); next && next->kind != PoliceTile::OffRoad) roads.push_back(next);
    return roads;
}

PoliceTile* RoadMap::getEndTile(Point tap) {
    auto tapped = tileAt(tap);
    if (!tapped || tapped->kind != PoliceTile::OffRoad) return tapped;
    auto roads = getNearTileList(tapped);
    return roads.empty() ? nullptr : std::ranges::min(roads, {}, [&](auto road) { return drivePoint(road).distance(tap); });
}

// Straight on along each road: as far as its corner, or the target if that comes first.
RoadMap::Tiles RoadMap::getNearCornerList(const PoliceTile* start, const PoliceTile* target) {
    auto ends = getNearTileList(start);
    for (auto& end : ends) {
        int right = end->column - start->column, up = end->row - start->row;
        while (end != target && end->kind != PoliceTile::Corner) end = tile(end->column + right, end->row + up);
    }
    return ends;
}

PoliceTile* RoadMap::getNextTile(const PoliceTile* current, PoliceTile* target) {
    auto ends = getNearCornerList(current, target);
    if (target->kind != PoliceTile::Corner && std::ranges::count(ends, target)) return target;
    auto rank = [=](const PoliceTile* corner) { return std::pair{blocksBetween(corner, target), blocksBetween(corner, current)}; };
    PoliceTile* best = nullptr;
    for (auto corner : ends) {
        if (corner->visited) continue;
        corner->visited = true;
        if (!best || rank(corner) <= rank(best)) best = corner;
    }
    return best;
}

// Sets out in each direction, always takes the corner nearest to the target, and keeps the shortest of these ways.
RoadMap::Tiles RoadMap::route(PoliceTile* start, PoliceTile* target) {
    Tiles best, corners = getNearCornerList(start, target);
    float shortest = INFINITY;
    for (auto first : corners) {
        for (auto& tile : tiles) tile.visited = &tile == start;
        for (auto corner : corners) corner->visited = corner != first;
        Tiles way{start, first};
        while (way.back() && way.back() != target) way.push_back(getNextTile(way.back(), target));
        if (!way.back()) continue;
        float length = 0;
        for (size_t i = 1; i < way.size(); i++) length += drivePoint(way[i - 1]).distance(drivePoint(way[i]));
        if (length >= shortest) continue;
        shortest = length;
        best = way;
    }
    return best;
}
