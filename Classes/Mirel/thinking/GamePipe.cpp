#include "Mirel/thinking/GamePipe.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include "task/StageChange.h"

const InMenu<GamePipe> inMenu{Theme::Mirel, 4, 2};

namespace {
constexpr int scenes = 4, side = 4, cells = side * side;
constexpr Point thirstyPlaces[scenes] = {{892, H - 436}, {892, H - 440}, {894, H - 428}, {894, H - 431}};
constexpr Point firstCell{324, H - 529};
constexpr float cellSize = 125, secondsPerCell = 0.2f;

// Rows from the bottom. C is a corner and S a straight, with the state that it must take (0: off the path); "--" is either, by chance.
constexpr std::string_view grids[] = {
    "C2 S0 -- --|C4 C2 -- --|S0 C4 S2 C2|-- -- -- C4",
    "S2 C2 -- --|S0 C4 S2 C2|-- -- -- S1|-- -- -- C4",
    "C2 -- S0 --|C4 S2 C2 --|-- -- S1 --|-- -- C4 S2",
    "S2 S2 C2 --|-- -- S1 --|-- -- S1 --|-- -- C4 S2",
    "C2 C3 S2 C2|S1 S1 -- S1|S1 S1 -- S1|C4 C1 -- C4",
    "S2 C2 C3 C2|C3 C1 S1 S1|C4 C2 S1 S1|-- C4 C1 C4",
    "C2 S0 -- --|S1 S0 -- --|C4 C2 -- --|-- C4 S2 S2",
    "S2 C2 C3 C2|-- C4 C1 S1|C3 S2 S2 C1|C4 S2 S2 S2",
};

// The two ends of a piece, by its state.
constexpr Point left{-1, 0}, right{1, 0}, top{0, 1}, bottom{0, -1};
constexpr std::pair<Point, Point> cornerEnds[] = {{left, bottom}, {left, top}, {right, top}, {right, bottom}};
constexpr std::pair<Point, Point> straightEnds[] = {{bottom, top}, {left, right}};

Action rattle(int place) {
    float later = 0.1f * place;
    return sequence(wait(3 + later), rotateBy(0.1f, 12), rotateBy(0.2f, -24), rotateBy(0.1f, 12), wait(2 - later)).forever();
}
}

PipeNode::PipeNode(Kind kind, int solution) : kind(kind), solution(solution), state(dice(states()) + 1) { showState(); }

void PipeNode::turn() {
    state = state % states() + 1;
    showState();
}

void PipeNode::showState() { showFrame("1_d_{}.png", kind + (isCorrect() ? 2 : 0)); }

bool GamePipe::init() { return ThinkingGame::init(scenes); }

void GamePipe::initGame() {
    sceneNumbers = shuffledNumbers(1, scenes);
    gridOrder = shuffledNumbers(0, std::size(grids));
    hero = addHero(stage, "1_c", "face0_0", {171, H - 435}, 1);
    onFinger(stage, [this](const Touch& touch) { return touchBegan(touch.at); });
}

void GamePipe::makeBg() {
    int n = sceneNumber();
    stageLayer = stage->add(Layer::create());
    layPipes(stageLayer->add(backdrop("{}_back.jpg", n)), grids[gridOrder[n - 1]]);
    // Two corners of the backdrop lie over the water, where it is in the tank and in the shower.
    stageLayer->add(backdrop("{}_back_1.jpg", n), {}, 2);
    stageLayer->add(packSprite("{}_back_2.jpg", n), {W, H}, 2)->anchor = {1, 1};

    hero->playAfresh("1", true);
    thirsty = addFigure(stageLayer, fmt::format("{}_a", n), thirstyPlaces[n - 1], 3);
    thirsty->after(stageIndex == 0 ? 3.5f : 1.5f, [=, this] { say("snd_{}_cry.mp3", n); });
    outlet = addFigure(stageLayer, "1_b", {849, H - 160}, 10);
    touchEnabled = true;
}

void GamePipe::layPipes(Node* on, std::string_view grid) {
    pieces.clear();
    for (int cell = 0; cell < cells; cell++) {
        char letter = grid[3 * cell], code = grid[3 * cell + 1];
        auto kind = letter == 'C' ? PipeNode::Corner : letter == 'S' ? PipeNode::Straight : PipeNode::Kind(dice(2) + 1);
        pieces.push_back(make<PipeNode>(kind, code == '-' ? 0 : code - '0'));
        on->add(pieces.back(), firstCell + Point(cell % side, cell / side) * cellSize);
    }
    if (isSolved()) pieces[0]->turn();         // chance has left nothing to do; every path begins here
    invitePieces();
}

// Some seconds after the last touch the loose ones rattle, one after the other.
void GamePipe::invitePieces(bool on) {
    for (int place = 0; auto& piece : pieces) {
        piece->stop(inviting);
        piece->rotation = 90.0f * (piece->state - 1);
        if (on && !piece->isCorrect()) piece->run(rattle(place), inviting);
        place++;
    }
}

bool GamePipe::isSolved() const {
    return std::ranges::all_of(pieces, [](auto& piece) { return !piece->isOnPath() || piece->isCorrect(); });
}

bool GamePipe::touchBegan(Point at) {
    if (!touchEnabled) return false;
    auto touched = std::ranges::find_if(pieces, [at](auto& piece) { return Rect(piece->position, {}).grown(cellSize / 2).has(at); });
    if (touched != pieces.end()) turnPiece(*touched);
    return true;
}

void GamePipe::turnPiece(PipeNode* piece) {
    touchEnabled = false;
    invitePieces(false);
    piece->turn();
    if (piece->isCorrect()) playThemeEffect("ui_base_4.mp3");
    else playPack("snd_pipe.mp3");
    piece->run(sequence(rotateBy(0.1f, 90), [this] { invitePieces(touchEnabled = !isSolved()); }));
    if (!isSolved()) return;

    playPack("snd_character.mp3");
    hero->playAfresh("2", false, 1);           // opens the valve
    afterLoops(hero, 1, 1, [this] {
        runWater();
        hero->playAfresh("1", true);
    });
}

// In by one end of each piece, out by the other.
Action GamePipe::wayOfTheWater() const {
    std::vector<Action> moves;
    Point heading = right;
    for (int cell = 0; cell < cells; cell += heading.x + side * heading.y) {
        auto& piece = pieces[cell];
        bool isCorner = piece->kind == PipeNode::Corner;
        auto [one, other] = (isCorner ? cornerEnds : straightEnds)[piece->solution - 1];
        heading = one == -heading ? other : one;
        Point centre = piece->position, exit = centre + heading * (cellSize / 2);
        moves.push_back(isCorner ? bezierTo(secondsPerCell, {centre, centre, exit}) : moveTo(secondsPerCell, exit));
    }
    moves.push_back(moveTo(secondsPerCell, pieces.back()->position + right * (1.5f * cellSize)));
    return sequence(moves);
}

void GamePipe::runWater() {
    waterSoundId = playEffect(pack("snd_water1.mp3"), true);
    auto water = stageLayer->add(Particles::sun(), firstCell + left * (cellSize / 2), 1);
    water->mode = Particles::Mode::Radius;     // with no radius: each drop stays where it was born
    water->picture = sheets::find("froth.png");
    water->count = 2000;
    water->startSize.mean = 90;
    water->life = {10, 10};
    water->startLook.mean = {0, 130, 255, 77};
    water->run(sequence(wayOfTheWater(), [=, this] {
        water->stopEmitting();                 // it has come to rest behind the shower, where more drops would only cost time
        waterArrives(water);
    }));
}

void GamePipe::waterArrives(Node* water) {
    int n = sceneNumber();
    stopSound(waterSoundId);
    playPack("snd_water2.mp3");
    after(0.1f, [=, this] { say("snd_{}.mp3", n); });
    outlet->playAfresh("2", true);
    thirsty->playAfresh("2", true);
    hero->playAfresh("3", true);
    after(2, [=, this] { showGetItemPopup(sheets::find("{}.png", n), n); });

    if (++stageIndex < scenes)
        return changeStage(this, {.from = stageLayer, .wait = 5.5f, .darken = 0.5f, .lighten = 0.5f, .z = 2, .build = [this] { makeBg(); }});
    water->run(sequence(wait(5), removeSelf()));
    after(8, [this] { initEndingScene(); });
}
