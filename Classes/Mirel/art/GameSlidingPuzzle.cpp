#include "Mirel/art/GameSlidingPuzzle.h"
#include "task/Motions.h"

const InMenu<GameSlidingPuzzle> inMenu{Theme::Mirel, 3, 6};

namespace {
constexpr int side = 3;                        // tiles
constexpr float timeLimit = 120;
constexpr Point barPlace{218, H - 542}, clockPlace{98, H - 542};

Action wobble() { return sequence(rotateTo(0.1f, -4), rotateTo(0.1f, 4)); }
bool isBetween(float value, float a, float b) { return std::min(a, b) <= value && value <= std::max(a, b); }
int sign(int n) { return (n > 0) - (n < 0); }
PuzzleCell operator+(PuzzleCell a, PuzzleCell b) { return {a.row + b.row, a.column + b.column}; }
}

void GameSlidingPuzzle::directPlay() {
    // A cancelled touch comes as an ended one, and so finishes its move.
    onFinger(stage, [this](auto& t) { return take(t.at); }, [this](auto& t) { slide(t.at); }, [this](auto&) { letGo(); });
    gameBegin();
}

void GameSlidingPuzzle::gameBegin() {
    initGame();
    makeBg();
    after(pictureNumber == 0 ? 1 : 2, [this] { sufflePiece(); });
}

void GameSlidingPuzzle::initGame() {
    playEnabled = false;
    moving.clear();
    tiles.clear();
    lastShuffled = nullptr;
    gap = {side - 1, side - 1};
    newBackground();
}

void GameSlidingPuzzle::makeBg() {
    background->add(wholePicture(), {205, H - 170})->scale = 0.5f;
    character = background->add(packSkeleton("sliding"), {207, H - 430});
    background->add(Sprite::frame("sliding_d_1.png"), barPlace);
    timeBar = background->add(ProgressBar::create(sheets::find("sliding_d_2.png")), barPlace);
    timeBar->percent = 100;
    clockIcon = background->add(Sprite::frame("sliding_d_3.png"), clockPlace);
    pictureAnimation = background->add(livingPicture(), boardMiddle);

    Size frame = Sprite::frame("sliding_a.png")->size, inside{frame.width - 20, frame.height - 20};
    tileSize = {inside.width / side, inside.height / side};
    board = background->add(ColorLayer::create(white, inside), boardMiddle);
    board->cornered = false;
    board->anchor = {0.5f, 0.5f};
    for (int i = 0; i < side * side - 1; i++) makeTile({i / side, i % side});
}

void GameSlidingPuzzle::makeTile(PuzzleCell home) {
    auto tile = tiles.emplace_back(make<PuzzlePiece>());
    tile->home = tile->cell = home;
    tile->size = tileSize;
    tile->anchor = {0.5f, 0.5f};
    tile->threshold = 0;
    tile->stencil = packSprite("box.jpg");
    tile->stencil->scale = tileSize.width / 10;
    tile->stencil->position = tile->middle();
    tile->add(wholePicture(), tile->middle() + boardMiddle - middleOf(home));
    auto number = Label::create(std::to_string(tiles.size()), TextStyle{.size = 38, .outline = 5});
    tile->number = tile->add(number, {tileSize.width - 7, tileSize.height - 7}, 1);
    number->anchor = {1, 1};
    background->add(tile, middleOf(home), 1);
}

Point GameSlidingPuzzle::middleOf(PuzzleCell cell) const {
    constexpr float centre = (side - 1) / 2.0f;
    return boardMiddle + Point((cell.column - centre) * tileSize.width, (centre - cell.row) * tileSize.height);
}

// Only by moves that the child could make, too: so every puzzle can be solved.
void GameSlidingPuzzle::sufflePiece() {
    std::vector<PuzzlePiece*> candidates;
    for (auto& tile : tiles)
        if (tile->cell.stepsTo(gap) == 1 && tile->shuffleMoves < 2 * side && tile.get() != lastShuffled) candidates.push_back(tile.get());
    if (candidates.empty()) return startClock();

    int picked = 0;
    while (dice(int(candidates.size()) - picked) != 0) picked++;
    auto tile = lastShuffled = candidates[picked];
    std::swap(tile->cell, gap);
    tile->shuffleMoves++;
    playPack("snd_piece_move.mp3");
    tile->run(sequence(moveTo(0.1f, middleOf(tile->cell)), [this] { sufflePiece(); }));
}

bool GameSlidingPuzzle::take(Point at) {
    if (!playEnabled) return true;
    showEffect(at);
    beckon(false);
    for (auto& tile : tiles) {
        bool isMovable = tile->cell.row == gap.row || tile->cell.column == gap.column;
        if (!isMovable || !tile->box().has(at)) continue;
        lastDrag = at;
        wasThere = isBack = false;
        moving = getMovePieces(tile.get());
        break;
    }
    return true;
}

// The tile, and those that it pushes before it into the gap.
std::vector<PuzzlePiece*> GameSlidingPuzzle::getMovePieces(PuzzlePiece* taken) {
    direction = {sign(gap.row - taken->cell.row), sign(gap.column - taken->cell.column)};
    std::vector<PuzzlePiece*> pushed;
    for (auto& tile : tiles)
        if (isBetween(tile->cell.row, taken->cell.row, gap.row) && isBetween(tile->cell.column, taken->cell.column, gap.column))
            pushed.push_back(tile.get());
    gap = taken->cell;
    return pushed;
}

void GameSlidingPuzzle::slide(Point at) {
    if (!playEnabled || moving.empty()) return;
    auto first = moving.front();
    Point from = middleOf(first->cell), to = middleOf(first->cell + direction), by = at - std::exchange(lastDrag, at);
    if (!isBetween(first->position.x + by.x, from.x, to.x)) by.x = 0;
    if (!isBetween(first->position.y + by.y, from.y, to.y)) by.y = 0;
    for (auto tile : moving) tile->position += by;
    bool isThere = first->position.distance(to) < first->position.distance(from);
    wasThere |= isThere;
    isBack = wasThere && !isThere;
}

void GameSlidingPuzzle::letGo() {
    if (!playEnabled) return;
    if (moving.empty()) return beckon(true);
    playPack("snd_piece_move.mp3");
    for (auto tile : std::exchange(moving, {})) {
        auto& moved = isBack ? gap : tile->cell;           // slid there and back again, it stays
        moved = moved + direction;
        tile->position = middleOf(tile->cell);
    }
    if (std::ranges::all_of(tiles, [](auto& tile) { return tile->cell == tile->home; })) solved();
    else beckon(true);
}

// While the child thinks, the tiles beside the gap lean into it in turn.
void GameSlidingPuzzle::beckon(bool on) {
    for (int place = 0; auto& tile : tiles) {
        tile->stop(inviting);
        tile->position = middleOf(tile->cell);
        if (!on || tile->cell.stepsTo(gap) != 1) continue;
        Point lean = (middleOf(gap) - tile->position) * 0.08f;
        tile->run(sequence(wait(3 + 0.5f * place++), moveBy(0.2f, lean), moveBy(0.3f, -lean), wait(1)).forever(), inviting);
    }
}

// The rest of the bar lies behind the clock.
void GameSlidingPuzzle::startClock() {
    clockIcon->run(sequence(wobble(), wait(0.8f)).forever());
    character->play("1", true);
    timeBar->run(sequence(progressTo(timeLimit * 0.5f, 58), [this] { halfTime(); }, progressTo(timeLimit * 0.4f, 22.4f),
                          [this] { soundAlarm(); }, progressTo(timeLimit * 0.1f, 16), [this] { timeOut(); }));
    playEnabled = true;
    beckon(true);
    if (!std::exchange(isFirstPuzzle, false)) return;
    playPack("snd_mirel_smile.mp3");
    after(1, [this] { say("narr_01.mp3"); });
}

void GameSlidingPuzzle::halfTime() {
    playPack("snd_time.mp3");
    character->playAfresh("2", true);
}

void GameSlidingPuzzle::soundAlarm() {
    alarmSoundId = playEffect(pack("snd_alarm.mp3"), true);
    clockIcon->stopActions();
    clockIcon->rotation = 0;
    clockIcon->run(jumpBy(1, {}, 10).forever());
    clockIcon->run(wobble().forever());
}

void GameSlidingPuzzle::timeOut() {
    stopClock();
    clockIcon->rotation = 0;
    character->playAfresh("4", true);
    playPack("snd_mirel_fail.mp3");
    after(3, [this] { restartPuzzle(false); });
}

void GameSlidingPuzzle::solved() {
    stopClock();
    character->playAfresh("3", true);
    say("snd_mirel_success.mp3");
    playPackAfter(0.5f, "snd_success.mp3");
    board->run(sequence(fadeOut(1), removeSelf()));
    for (auto& tile : tiles) tile->number->run(fadeOut(1));
    after(1, [this] { comeAlive(); });
}

void GameSlidingPuzzle::comeAlive() {
    pictureAnimation->play("1", true);
    for (auto& tile : tiles) tile->remove();
    after(3, [this] { restartPuzzle(true); });
}

void GameSlidingPuzzle::stopClock() {
    playEnabled = false;
    beckon(false);
    stopSound(alarmSoundId);
    timeBar->stopActions();
    clockIcon->stopActions();
    clockIcon->position = clockPlace;
}

void GameSlidingPuzzle::restartPuzzle(bool isSolved) {
    turnToNextPicture();
    if (isSolved) return crossFade();
    playPack("snd_replay.mp3");
    background->run(sequence(wait(1), removeSelf()));
    veil(1, 1, 10, [this] { gameBegin(); });
}
