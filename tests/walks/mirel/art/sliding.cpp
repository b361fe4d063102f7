/*
 * Solves the sliding puzzle by search and checks how its tiles move under a finger. The solution
 * is worked out from the screen alone: the numbered labels give the tiles, their middles give rows
 * and columns, and solve finds a shortest row of taps, which the walk then makes one by one. The
 * test instead lays the tiles in order itself and follows the gap through a tap, a drag, a
 * cancelled touch and a slide there and back.
 */
#include "Mirel/art/GameSlidingPuzzle.h"
#include "Walk.h"

namespace {
constexpr GameId sliding{Theme::Mirel, 3, 6};

// One pass of an IDA* search: the tiles to tap, if so many moves are enough.
bool solve(std::vector<PuzzleCell>& cells, PuzzleCell& gap, int moves, std::vector<int>& taps) {
    // A move brings one tile one step nearer at best, so the sum of all steps to their homes is
    // the least number of moves still needed. If that is more than what is left, this branch is
    // given up.
    int least = 0;
    for (int i = 0; i < 8; i++) least += cells[i].stepsTo({i / 3, i % 3});
    if (least == 0 || least > moves) return least == 0;
    for (int i = 0; i < 8; i++) {
        // Only a neighbour of the gap can move, and moving the same tile twice running would just
        // undo the move.
        if (cells[i].stepsTo(gap) != 1 || (!taps.empty() && taps.back() == i)) continue;
        std::swap(cells[i], gap);
        taps.push_back(i);
        if (solve(cells, gap, moves - 1, taps)) return true;
        taps.pop_back();
        // A failed try puts cells, gap and taps back as they were, so the next tile starts from
        // the same board. After a success they stay changed.
        std::swap(cells[i], gap);
    }
    return false;
}

// Each tile bears the number of its place: the tiles to tap, one after the other.
std::vector<Ref<Node>> solution(Driver& child) {
    std::vector<Ref<Node>> tiles;
    std::vector<Point> places;
    for (int number = 1; number <= 8; number++) {
        tiles.push_back(child.find(std::to_string(number))->parent());
        places.push_back(tiles.back()->worldBox().middle());
    }
    auto board = boxAround(places);
    std::vector<PuzzleCell> cells;
    // Taking the eight cells away leaves the missing one: if the others add up to 7 rows and 7
    // columns, the gap is at {2, 2}.
    PuzzleCell gap{9, 9};                            // all rows together make 9, and so do all columns
    for (auto at : places) {
        // The box around the middles is two cells wide and high, so twice the share of it rounds
        // to 0, 1 or 2. Rows count from the top, while y grows upwards.
        auto& cell = cells.emplace_back(int(std::lround(2 * (board.top() - at.y) / board.height)), int(std::lround(2 * (at.x - board.x) / board.width)));
        gap = {gap.row - cell.row, gap.column - cell.column};
    }
    std::vector<int> taps;
    // Allows one move more after each failed pass, so the first solution is a shortest one. No
    // board of eight tiles that can be solved needs more than 31.
    for (int moves = 0; moves <= 31 && !solve(cells, gap, moves, taps);) moves++;
    std::vector<Ref<Node>> all;
    for (int tile : taps) all.push_back(tiles[tile]);
    return all;
}

const Walk walk{"sliding", sliding, [](Child& child) {
    auto game = child.game<GameSlidingPuzzle>();
    auto shuffled = [&] { return game->playEnabled; };
    child.wait(0.5f).look("the picture").until(shuffled, 8).wait(1).look("shuffled");
    for (auto& tile : solution(child)) child.tap(tile).wait(0.3f);
    EXPECT_FALSE(game->playEnabled);
    // The waits after the shuffle add up to 61 + 50 + 8.5 = 119.5 seconds, when play is still on;
    // 1.5 more and the time is up.
    child.wait(1.6f).look("it comes alive").until(shuffled, 12).wait(61).look("half the time").wait(50).look("the alarm").wait(8.5f);
    EXPECT_TRUE(game->playEnabled);
    child.wait(1.5f).look("too late");
    EXPECT_FALSE(game->playEnabled);
    child.until(shuffled, 12).look("the third picture");
    EXPECT_EQ(game->pictureNumber, 2);
}, {.ends = false}};
}

TEST(SlidingPuzzle, OnlyTilesInLineWithTheGapSlideAndEveryMoveIsFinished) {
    auto driver = play(sliding);
    auto game = driver.first<GameSlidingPuzzle>();
    driver.until([&] { return game->playEnabled; }, 8);
    auto at = [&](int row, int column) { return game->middleOf({row, column}); };
    // Cell, position and gap have to agree, so all three are set by hand.
    for (auto& tile : game->tiles) tile->position = game->middleOf(tile->cell = tile->home);
    game->gap = {2, 2};
    auto seven = game->tiles[6], eight = game->tiles[7];

    // The middle tile is diagonal to the gap, so it has to stay.
    driver.tap(at(1, 1)).wait(0.2f);
    EXPECT_EQ(game->gap, (PuzzleCell{2, 2}));

    driver.down(at(2, 0)).step().move(at(2, 0) + Point(50, 20)).step().move(at(2, 0) + Point(400, 20)).step();   // the last goes too far
    // Both tiles of the row go along by 50, the 20 upwards is dropped, and the move to 400 leaves
    // them where they were.
    EXPECT_EQ(seven->position, at(2, 0) + Point(50, 0));
    EXPECT_EQ(eight->position, at(2, 1) + Point(50, 0));
    // A cancelled touch must not leave tiles between two cells: both finish their step, and the
    // gap ends up at {2, 0}.
    engine().touchCancelled(0);
    driver.wait(0.2f);
    EXPECT_EQ(seven->position, at(2, 1));
    EXPECT_EQ(eight->position, at(2, 2));

    driver.trace({at(2, 1), at(2, 0), at(2, 1)}, 0.5f).wait(0.2f);
    EXPECT_EQ(seven->position, at(2, 1)) << "slid there and back again";
    EXPECT_EQ(game->gap, (PuzzleCell{2, 0}));

    // The gap is two cells away in the same row, so this tap slides both tiles home and solves the
    // puzzle.
    driver.tap(at(2, 2)).wait(0.2f);
    EXPECT_EQ(game->character->playing(0), "3");
}
