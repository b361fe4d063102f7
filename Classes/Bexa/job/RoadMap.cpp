#include "Bexa/job/RoadMap.h"

namespace {
constexpr const char* cityPlan[] = {
    "+----+--------+",
    "|    |        |",
    "|    |        |",
    "+----+----+---+",
    "|    |    |   |",
    "|    |    |   |",
    "+----+----+---+",
};
constexpr const char* riverPlan[] = {
    "+--------+----+",
    "|        |    |",
    "|        |    |",
    "+--+-----+----+",
    "|  |     |    |",
    "|  |     |    |",
    "+--+-----+----+",
};
}

RoadMap::RoadMap(bool isCity) {
    lay(isCity ? cityPlan : riverPlan, {67, 35}, {60, 67});
    if (isCity) return;
    for (auto& tile : tiles) tile.aside = {tile.column == 2 ? 10 : 0, tile.row == 3 ? 25 : 0};
}

PoliceTile* RoadMap::getEndTile(Point tap) {
    auto tapped = tileAt(tap);
    return tapped && tapped->kind == PoliceTile::OffRoad ? nearestRoad(tapped, tap) : tapped;
}
