#include "layer/TileGame.h"

Ref<TileGame> TileGame::createWithInfo(int columns, int rows, Node* parent, Point origin, Size area) {
    auto grid = make<TileGame>();
    grid->columns = columns;
    grid->rows = rows;
    grid->tile = {area.width / columns, area.height / rows};
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < rows; row++)
            grid->tiles.push_back({column, row, origin + Point((column + 0.5f) * grid->tile.width, (row + 0.5f) * grid->tile.height)});
    parent->add(grid);
    return grid;
}

void TileGame::setInterruptTile(int column, int row) {
    if (column >= 0 && column < columns && row >= 0 && row < rows) tiles[at(column, row)].interrupt = true;
}

const MyTile* TileGame::getTile(Point near) const {
    const MyTile* best = nullptr;
    float distance = 2 * std::max(tile.width, tile.height);
    for (auto& candidate : tiles)
        if (candidate.interrupt == marked && candidate.centre.distance(near) < distance) {
            best = &candidate;
            distance = candidate.centre.distance(near);
        }
    return best;
}

Point TileGame::getStartPos(Point near, bool onMarked) {
    marked = onMarked;
    auto found = getTile(near);
    return found ? found->centre : near;
}

// A* with straight steps of 10 and diagonal ones of 14. Of equally good tiles the one seen first goes on, so the
// same tap always gives the same way.
std::vector<const MyTile*> TileGame::getMoveTileList(Point from, Point to, bool onMarked, int neighbours) {
    struct Reached {
        int cost = 0, estimate = 0, from = -1;
        enum { Unseen, Open, Closed } state = Unseen;
    };
    constexpr int steps[8][2] = {{-1, 0}, {1, 0}, {0, -1}, {0, 1}, {-1, -1}, {-1, 1}, {1, -1}, {1, 1}};

    marked = onMarked;
    auto start = getTile(from), goal = getTile(to);
    if (!start || !goal || start == goal) return {};
    std::vector<Reached> reached(tiles.size());
    std::vector<int> open;
    int current = at(start->column, start->row);
    const int end = at(goal->column, goal->row);
    reached[current].state = Reached::Closed;

    while (current != end) {
        for (int i = 0; i < neighbours; i++) {
            int column = tiles[current].column + steps[i][0], row = tiles[current].row + steps[i][1];
            if (column < 0 || column >= columns || row < 0 || row >= rows) continue;
            int next = at(column, row);
            auto& tile = reached[next];
            if (tiles[next].interrupt != marked || tile.state == Reached::Closed) continue;
            int cost = reached[current].cost + (i < 4 ? 10 : 14);
            int estimate = std::abs(goal->column - column) + std::abs(goal->row - row);
            if (tile.state == Reached::Open && tile.cost + tile.estimate < cost + estimate) continue;
            if (tile.state == Reached::Unseen) open.push_back(next);
            tile = {cost, estimate, current, Reached::Open};
        }
        if (open.empty()) return {};
        auto best = std::min_element(open.begin(), open.end(), [&](int a, int b) {
            return reached[a].cost + reached[a].estimate < reached[b].cost + reached[b].estimate;
        });
        current = *best;
        open.erase(best);
        reached[current].state = Reached::Closed;
    }

    std::vector<const MyTile*> way;
    for (int tile = end; tile != -1; tile = reached[tile].from) way.push_back(&tiles[tile]);
    std::reverse(way.begin(), way.end());
    return way;
}
