#include "Mirel/song/rowing/RowingMemory.h"
#include "task/Nearest.h"

namespace {
constexpr Point spotTable[][6] = {
    {{506.5, H - 363}, {550, H - 88.5}, {157, H - 191}, {871, H - 153.5}, {140, H - 527}, {947, H - 574.5}},
    {{141.5, H - 474.5}, {213.5, H - 227.5}, {877, H - 165.5}, {746, H - 427.5}, {483.5, H - 59}, {483.5, H - 401.5}},
    {{122.5, H - 486}, {585.5, H - 285}, {155, H - 218}, {855, H - 521.5}, {370, H - 442}, {859, H - 144}},
};
constexpr int rounds = std::size(spotTable), secondsToHint = 7, boardTime = 1;   // the tag of its action
constexpr float boardY = H - 297.5f, tapReach = 160;
}

void RowingMemory::build() {
    song->makeCardLayer(rounds, 1, 4);
    showBoard();
}

void RowingMemory::ended(const Touch& touch) {
    showEffect(touch.at);
    if (roundPhase == Find) answer(touch.at);
    else if (boardReady) sendBoard(1.75f, 180);
}

// Look!

void RowingMemory::showBoard() {
    background = add(backdrop("source/1_1/1_1_bg.jpg"));
    board = background->add(packSprite("source/1_1/1_1_b.png"));
    board->position = {W + board->size.width, boardY};
    board->run(sequence(moveTo(1.2f, {681, boardY}).easeOut(3), [this] { boardReady = true; }));
    playPack("sound/s4_g1_scroll.mp3");
    loopMove(background->add(packSkeleton("json/1_1_a"), {204.5f, H - 314.5f}, 2), 1);
    CreateRandImg();
    run(sequence(wait(5), [this] { sendBoard(1.5f, 0); }), boardTime);
}

void RowingMemory::CreateRandImg() {
    seedRandom();
    answerIndex = dice(6);
    board->add(backdrop("source/1_2/{0}/1_1_{0}_{1}.png", round(), answerIndex + 1), {}, 1);
}

void RowingMemory::sendBoard(float seconds, float further) {
    boardReady = false;
    stop(boardTime);
    board->run(sequence(moveTo(seconds, {W + board->size.width + further, boardY}).easeIn(3), [this] {
        playThemeEffect("se_down_long.mp3");
        NextStage();
    }));
}

void RowingMemory::NextStage() {
    veil(1.5f, 1.5f, 15, [this] {
        background->remove();
        pictures.clear();
        touchBusy = false;
        roundPhase = roundPhase == Memorise ? Find : Memorise;
        roundPhase == Find ? showScene() : showBoard();
    });
}

// Find it!

void RowingMemory::showScene() {
    mirrored = dice(2);
    auto piece = [this](const std::string& name) {
        auto sprite = packSprite("source/1_2/{0}/1_2_{0}_{1}", round(), name);
        sprite->flippedX = mirrored;
        return sprite;
    };
    background = add(piece("bg.jpg"));   // unchecked
    frontOverlay = background->add(piece(fmt::format("{}.png", round() == 'c' ? 8 : 7)), {}, 10);
    background->anchor = frontOverlay->anchor = {};
    for (int k = 0; auto [x, y] : spotTable[curStage]) {
        pictures.push_back(background->add(piece(fmt::format("{}.png", k + 1)), {mirrored ? W - x : x, y}, k == answerIndex ? 5 : 0));
        k++;
    }
    every(1, [this](float) { gameSchedule(); });
}

void RowingMemory::gameSchedule() {
    if (++hintTimer < secondsToHint) return;
    hintTimer = 0;
    playPack("sound/s3_g2_hint.mp3");
    pictures[answerIndex]->run(sequence(scaleTo(0.25f, 1.1f), scaleTo(0.25f, 1)).times(3));
}

void RowingMemory::answer(Point tap) {
    if (touchBusy) return;
    auto meant = nearest(pictures, [=](auto& it) { return it->box().has(tap) ? within(tapReach, it->position, tap) : INFINITY; });
    if (meant == pictures.end()) return;
    touchBusy = true;
    if (*meant == pictures[answerIndex]) return winPicture();
    playPack("sound/fail_btn_0.mp3");
    Point aside{mirrored ? -5 : 5, 0};
    auto shaking = sequence(moveBy(0.05f, aside).sineOut(), moveBy(0.05f, -aside).sineOut()).times(8);
    (*meant)->run(sequence(shaking, [this] { touchBusy = false; }));
}

void RowingMemory::winPicture() {
    stopTimer();
    playThemeEffect("game_base_3.mp3");
    after(0.5f, [this] { playPack("sound/s4_g1_card_jump.mp3"); });
    for (auto& picture : pictures) {
        bool isRight = picture == pictures[answerIndex];
        picture->z = isRight ? 11 : 10;
        if (!isRight) picture->run(fadeTo(3, 200));
    }
    for (auto& scenery : {frontOverlay, background}) scenery->run(fadeTo(3, 128));
    auto& right = pictures[answerIndex];
    right->stopActions();
    right->run(sequence(jumpTo(2.5f, middle(), 100, 2).bounceOut(), wait(0.3f), scaleTo(1.5f, 1.3f), [this] { SetNextScene(); }));
    curStage++;
}

void RowingMemory::SetNextScene() {
    int won = curStage - 1;
    pictures[answerIndex]->visible = false;
    playThemeEffect("game_base_4.mp3");
    song->showGetItemPopup(Frame::file(pack("source/1_2/{}/1_{}.png", char('a' + won), answerIndex + 1)), won);
    after(3.5f, [this] { EndAction(); });
}

void RowingMemory::EndAction() { curStage < rounds ? NextStage() : song->finishStage(); }
