#pragma once
#include "Mirel/thinking/GameMaze.h"
#include "base/Json.h"
#include "driver/Driver.h"
#include "layer/TileGame.h"

// Where a child touches in the first games, for their tests and the album.
namespace bus {
constexpr Point horn{511, 124};
constexpr Point seats[] = {{351, 433}, {661, 433}, {257, 297}, {755, 297}, {171, 152}, {834, 152}};
}

struct Meal {
    Point mouth, dishes[6];
};
constexpr Meal mirelsMeal{{511, 362}, {{595, 215}, {438, 215}, {157, 115}, {409, 60}, {883, 115}, {648, 80}}};
constexpr Meal bexasMeal{{507, 380}, {{595, 250}, {438, 250}, {157, 150}, {409, 95}, {883, 150}, {648, 115}}};

// Finds its way through a maze as a child would see it: around the walls, with room for the figure.
class MazeGuide {
public:
    explicit MazeGuide(GameMaze* game) : game(game) {
        auto file = Json::file(game->pack("{}.json", game->mapNumber()));
        grid = TileGame::createWithInfo(columns, rows, Node::create(), {}, engine().view);
        for (auto wall : file["rigidBodies"][0]["polygons"]) {
            Point low{2000, 2000}, high;
            std::vector<Point> corners;
            for (auto corner : wall) corners.push_back(Point(corner["x"].number(), corner["y"].number()) * 1024);
            for (size_t i = 0; i < corners.size(); i++)
                for (float part = 0; part < 1; part += 0.02f) block(corners[i] + (corners[(i + 1) % corners.size()] - corners[i]) * part);
        }
    }
    void lead(Driver& driver, Point from, Point to) {
        auto way = grid->getMoveTileList(from, to, false, 4);
        if (way.empty()) throw std::runtime_error("No way leads there");
        driver.down(from);
        for (auto tile : way) driver.move(tile->centre).wait(0.12f);
        driver.move(to).wait(0.6f).up(to).wait(0.3f);
    }

private:
    void block(Point wall) {
        constexpr float room = 24;
        for (int column = 0; column < columns; column++)
            for (int row = 0; row < rows; row++)
                if (wall.distance({(column + 0.5f) * 1024 / columns, (row + 0.5f) * 614 / rows}) < room) grid->setInterruptTile(column, row);
    }
    static constexpr int columns = 80, rows = 48;
    GameMaze* game;
    Ref<TileGame> grid;
};
