#include "Mirel/art/GameJigsawPuzzle.h"
#include "Walk.h"
#include "driver/Formats.h"

namespace {
constexpr GameId jigsaw{Theme::Mirel, 3, 5};

// For tests of the rules, which may know the answers.
void place(Driver& child, int count, float rest = 0.6f) {
    auto& pieces = child.first<GameJigsawPuzzle>()->jigsaw->pieces;
    while (count--) child.drag(pieces.at(0).inTray, pieces.at(0).target, 0.15f).wait(rest);
}

const Walk walk{"jigsaw", jigsaw, [](Child& child) {
    auto game = child.game<GameJigsawPuzzle>();
    auto isLoose = [&](size_t count) { return [=] { return game->jigsaw->pieces.size() > count; }; };
    Point rim{370, 300};
    Ref<Node> piece = child.wait(1).look("nine pieces").things("piece?.png").at(0);
    child.down(Aim(piece).at()).wait(0.2f).move(rim).step().look("not there").up(rim).wait(0.5f);
    EXPECT_TRUE(piece->visible);
    puzzle(child, isLoose(4));
    child.look("five are in");
    puzzle(child, isLoose(0));
    child.wait(1.6f).look("it comes alive").wait(2.8f).look("the next shines through").wait(1);
    EXPECT_EQ(game->pictureNumber, 1);
    puzzle(child, isLoose(6));
    child.look("the second picture");
}, {.ends = false}};
}

TEST(JigsawPuzzle, QuickLastPiecesFinishAPuzzleOnceAndAllPicturesComeRound) {
    auto driver = play(jigsaw).wait(1);
    auto game = driver.first<GameJigsawPuzzle>();
    for (int done = 1; done <= 19; done++) {
        place(driver, 9, 0.05f);
        ASSERT_EQ(driver.wait(6).first<GameJigsawPuzzle>()->pictureNumber, done % 19);
    }
    EXPECT_EQ(std::set(game->pictureNames.begin(), game->pictureNames.end()).size(), 19u);
}

TEST(JigsawPuzzle, APieceThatIsLetGoBesideItsPlaceFliesBack) {
    auto driver = play(jigsaw).wait(1);
    auto piece = driver.first<GameJigsawPuzzle>()->jigsaw->pieces.front();
    driver.drag(piece.inTray, piece.target + Point(-70, 70), 0.3f).wait(0.5f);
    EXPECT_TRUE(piece.inTray->visible && !piece.placed->visible);
    EXPECT_TRUE(driver.first<TableView>()->enabled) << "the tray scrolls again";
    driver.drag(piece.inTray, piece.target + Point(-15, 15), 0.3f).wait(0.5f);
    EXPECT_EQ(piece.placed->position, piece.target);
}

TEST(JigsawPuzzle, ACancelledTouchSendsItsPieceHome) {
    auto driver = play(jigsaw).wait(1);
    auto piece = driver.first<GameJigsawPuzzle>()->jigsaw->pieces.front();
    driver.down(Aim(piece.inTray).at()).step().move({350, 300}).step();
    ASSERT_TRUE(piece.placed->visible);
    engine().touchCancelled(0);
    driver.wait(0.5f);
    EXPECT_TRUE(piece.inTray->visible && !piece.placed->visible);
}

TEST(JigsawPuzzle, TheTrayScrollsBesideItsPieces) {
    auto driver = play(jigsaw).wait(1);
    auto tray = driver.first<TableView>();
    ASSERT_FALSE(tray->cellAt(5));
    float rim = tray->worldBox().middle().x - tray->size.width / 2 + 3;
    driver.drag({rim, 100}, {rim, 500}, 1).wait(1);
    EXPECT_TRUE(tray->cellAt(6));
}

TEST(JigsawPuzzle, APieceIsTakenInTheMiddleOfItsHoleToo) {
    auto driver = play(jigsaw).wait(1);
    auto& pieces = driver.first<GameJigsawPuzzle>()->jigsaw->pieces;
    Point middle = std::ranges::find(pieces, 5, &Jigsaw::Piece::number)->target;
    for (int left = 9; left > 0; left--) {
        int place = pieces.at(0).number - 1;
        driver.trace({Aim(pieces.at(0).inTray).at(), middle + Point(178 * (place % 3 - 1), 178 * (1 - place / 3))}, 0.4f).wait(0.6f);
        ASSERT_EQ(pieces.size(), left - 1) << "piece " << place + 1;
    }
}
