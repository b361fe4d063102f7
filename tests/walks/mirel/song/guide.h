#pragma once
#include "base/Json.h"
#include "layer/TileGame.h"
#include <stdexcept>

// Finds a way round the walls of a picture, as a child sees it: with `room` for the figure on both sides.
class WayFinder {
public:
    WayFinder(const std::string& bodyFile, Rect picture, float room, float tile) : area(picture.grown(-room / 2)), tile(tile) {
        grid = TileGame::createWithInfo(columns, rows, Node::create(), {area.x, area.y}, {columns * tile, rows * tile});
        auto file = Json::file(bodyFile);
        for (auto wall : file["rigidBodies"][0]["polygons"]) {
            std::vector<Point> corners;
            for (auto p : wall) corners.push_back(Point(picture.x, picture.y) + Point(p["x"].number(), p["y"].number()) * picture.width);
            for (size_t i = 0; i < corners.size(); i++) {
                auto edge = corners[(i + 1) % corners.size()] - corners[i];
                for (float gone = 0; gone < edge.length(); gone += tile) avoid(corners[i] + edge * (gone / edge.length()), room);
            }
        }
    }
    void avoid(Point at, float room) {
        auto inTiles = (at - Point(area.x, area.y)) / tile - Point(0.5f, 0.5f);
        float reach = room / tile;
        for (int column = inTiles.x - reach; column <= inTiles.x + reach; column++)
            for (int row = inTiles.y - reach; row <= inTiles.y + reach; row++)
                if (inTiles.distance({column, row}) < reach) grid->setInterruptTile(column, row);
    }
    std::vector<Point> way(Point from, Point to) {
        std::vector<Point> points;
        for (auto step : grid->getMoveTileList(from, to, false, 4)) points.push_back(step->centre);
        if (points.empty() && from.distance(to) > 3 * tile) throw std::runtime_error("No way leads there");
        points.push_back(to);
        return points;
    }

private:
    Rect area;
    float tile;
    int columns = area.width / tile, rows = area.height / tile;
    Ref<TileGame> grid;
};
