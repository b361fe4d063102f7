#include "Mirel/thinking/GameMaze.h"
#include "Walk.h"
#include "base/Json.h"
#include "layer/TileGame.h"

namespace {
using enum Theme;

// Finds its way through a maze as a child would see it: around the walls, with room for the figure.
class MazeGuide {
public:
    explicit MazeGuide(GameMaze* game) : game(game) {
        auto file = Json::file(game->pack("{}.json", game->mapNumber()));
        grid = TileGame::createWithInfo(columns, rows, Node::create(), {}, engine().view);
        for (auto wall : file["rigidBodies"][0]["polygons"]) {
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

const Walk walk{"maze", {Mirel, 4, 0}, [](Child& child) {
    auto game = child.game<GameMaze>();
    for (int maze = 1; maze <= 4; maze++) {
        child.wait(3).look(fmt::format("maze {}", maze));
        MazeGuide guide(game);
        for (auto goal : game->goals()) guide.lead(child, game->heroPosition(), goal);
        if (maze == 1) child.look("at the door");
        child.until([&] { return game->cardCount == maze; }, 10).wait(1);
    }
}};
}

TEST(Maze, TheDoorWaitsForAllThree) {
    auto driver = play({Mirel, 4, 0});
    auto game = driver.first<GameMaze>();
    driver.wait(4).tap(512, 300).wait(3);
    MazeGuide(game).lead(driver, game->heroPosition(), game->goals().back());
    driver.wait(4);
    EXPECT_EQ(game->cardCount, 0);
}

TEST(Maze, IsPlayedWithoutWallsAndFaces) {
    auto driver = play({Mirel, 4, 0});
    for (int map = 1; map <= 10; map++) files::remove(driver.first<GameMaze>()->pack("{}.json", map));
    Util::gameHero = 77;                                   // nobody
    sheets::clear();
    driver = play(createGameScene({Mirel, 4, 0}));
    auto game = driver.first<GameMaze>();
    driver.wait(4).tap(512, 300).wait(3);
    for (auto goal : game->goals()) driver.drag(game->heroPosition(), goal, 5).wait(0.5f);
    driver.until([&] { return game->cardCount == 1; }, 5);
}
