/*
 * Plays a rescue in two acts that share the touch handlers, with phase deciding what a finger
 * means. In the first, a touch starts the flight and stores the finger's place; a per-frame step
 * steers the helicopter there and picks up whoever it reaches, while a timer sends friends to the
 * windows. After the sixth rescue the scene is swapped, and the passenger at the front of
 * endingChars is dragged to a landing place and sent on its way. doneCount counts both acts, and
 * touchEnabled stays off while a hand-over plays.
 */
#include "Bexa/job/GameHelicopter.h"
#include "task/Motions.h"
#include "task/StageChange.h"

const InMenu<GameHelicopter> inMenu{Theme::Bexa, 0, 8};

namespace {
constexpr Point fireWindows[] = {{262, H - 234}, {154, H - 360}, {409, H - 402}, {585, H - 514},
                                 {790, H - 323}, {927, H - 214}, {894, H - 448}};
struct {
    Point at;
    std::optional<Point> window;
} constexpr afloat[] = {
    {{277, H - 209}}, {{638, H - 241}}, {{958, H - 286}, {{963, H - 219}}}, {{713, H - 333}, {{715, H - 263}}},
    {{103, H - 306}, {{190, H - 240}}}, {{837, H - 400}}, {{114, H - 445}, {{69, H - 363}}}, {{857, H - 511}, {{857, H - 439}}},
    {{308, H - 495}, {{228, H - 460}}}, {{709, H - 558}, {{673, H - 483}}}, {{825, H - 573}},
};
constexpr int characters = 6, farAway = 2;            // the first two things afloat bob more slowly
constexpr Size windowSize{123, 116};
constexpr Point home{513, H - 198}, doorway{455, H - 219};
constexpr float speed = 300, reach = 50;
enum Track { Glad = 1, Keen = 3, Watchful = 4 };      // the pilot's face has the track's number
}

void GameHelicopter::initGame() {
    phase = Rescuing;
    doneCount = windowCursor = 0;
    loopSoundId = effects::none;
    touching = false;
    // In the fire the engine's start is heard at the first take-off; in the flood it is not heard
    // until the helicopter has landed once.
    isResting = isFire();
    windows.clear();
    waitingChars = {1, 2, 3, 4, 5, 6};
    shuffle(waitingChars);
}

void GameHelicopter::makeBg() {
    itemSlotLayer->visible = true;
    if (isFire()) makeFireMap();
    else makeWaterMap();
    // Shuffle before the timer starts: running actions keep references to these elements, so
    // moving or resizing the vector later would leave them pointing at the wrong window.
    shuffle(windows);
    helicopter = background->add(Skeleton::create(pack("air_1-2_i"), 1.5f), home, 4);
    // Whatever starts on a track brings the face of that number, so the track passed to play also
    // picks the expression. It is set up before the first play to catch that one too.
    helicopter->onStart([this](const TrackTime& t) { Util::changeSpineFace(helicopter, heroIndex, t.track, "face0_0"); });
    helicopter->play("1", true, Watchful);
    narrateAfter(1, 1);
    after(1, [this] {
        touchEnabled = true;
        // Both timers belong to the background, so stopTimers in rescue ends the arrivals and the
        // steering together.
        background->every(3, [this](float) { makeCharacter(); });
        background->everyStep([this](float dt) { follow(dt); });
        playPack("snd_first_{}.mp3", isFire() ? "fire" : "water");
    });
}

void GameHelicopter::makeFireMap() {
    background = stage->add(backdrop("air_1_back.png"));
    for (Point at : fireWindows) windows.push_back({background->add(ResidentWindow::create(windowSize), at)});
    background->add(backdrop("air_1_g.png"), {}, 1);
    background->add(packSkeleton("air_1_h"), {539, H - 353}, 2)->play("1", true);
}

void GameHelicopter::makeWaterMap() {
    background = stage->add(backdrop("air_2_back.png"));
    for (int i = 0; auto& [at, window] : afloat) {
        auto thing = background->add(Sprite::frame("air_2_g_{}.png", ++i), at);
        if (window) windows.push_back({thing->add(ResidentWindow::create(windowSize), thing->toLocal(*window), -1)});
        bool isFar = i <= farAway;
        auto tenths = [=] { return dice(isFar ? 30 : 10) * 0.1f; };
        // The dice are cast once per thing and then repeat: far ones take 7 to 9.9 seconds a jump,
        // near ones 5 to 5.9, so they drift out of step.
        thing->run(sequence(wait(tenths()), jumpBy(tenths() + (isFar ? 7 : 5), {}, isFar ? 5 : -8)).forever());
    }
}

bool GameHelicopter::touchBegan(const Touch& touch) {
    touching = true;
    if (phase == Rescuing) {
        takeOff();
    } else {
        playPack("snd_up.mp3");
        hintBar->visible = false;
    }
    touchMoved(touch);
    return true;
}

void GameHelicopter::touchMoved(const Touch& touch) {
    fingerPos = touch.at;
    if (touching && phase == Landing) carry(touch.at);
}

void GameHelicopter::touchEnded(const Touch&) {
    // pickUp has already cleared touching when it takes over, so lifting the finger afterwards
    // must not send the helicopter home.
    if (!std::exchange(touching, false)) return;
    if (phase == Rescuing) return flyHome();
    touchEnabled = false;
    endingChars.front().figure->stopActions();
    endingChars.front().figure->scale = 1;
    if (std::exchange(isOverTarget, false)) letDown();
    else takeBack();
}

// ---- the rescue

void GameHelicopter::makeCharacter() {
    // One turn round the windows at most, going on from where the last call stopped. A taken
    // window is passed over, and if nobody is waiting the turn ends with nothing done.
    for (size_t looks = 0; looks < windows.size(); looks++) {
        auto& window = windows[windowCursor];
        windowCursor = (windowCursor + 1) % windows.size();
        if (window.seat != Free || waitingChars.empty()) continue;
        window.character = waitingChars.front();
        waitingChars.pop_front();
        return scrollAction(window);
    }
}

// Up, a wait, and down again to the end of the queue, unless the helicopter comes first.
void GameHelicopter::scrollAction(Window& window) {
    // Sliding keeps the friend out of reach while it moves. With a dice of 3 it can be picked up
    // from 0.6 to 8.6 seconds, sinks until 9.1, and then the seat is free and the friend queues
    // again.
    window.seat = Sliding;
    window.view->raise(character(window.character));
    auto giveUp = [&window] {
        window.seat = Sliding;
        window.view->sink();
    };
    auto leave = [this, &window] {
        window.seat = Free;
        window.view->vacate();
        waitingChars.push_back(window.character);
    };
    // The whole visit is one action on the view, so stopActions in pickUp also cancels the sinking
    // and the return to the queue.
    window.view->run(sequence(wait(0.6f), [&window] { window.seat = Waiting; }, wait(dice(5) + 5), giveUp, wait(0.5f), leave));
}

void GameHelicopter::takeOff() {
    // This may break off a flight home before its last step; the loop is then still sounding and
    // isResting still false, hence the two tests below.
    helicopter->stopActions();
    helicopter->playAfresh("2", true, Keen);
    if (std::exchange(isResting, false)) playPack("snd_heli_start.mp3");
    if (loopSoundId == effects::none) loopSoundId = playEffect(pack("snd_heli_move.mp3"), true);
}

void GameHelicopter::follow(float dt) {
    if (!touching) return;
    Point& at = helicopter->position;
    Point way = fingerPos - at;
    if (std::abs(way.x) > 3) helicopter->scale.x = way.x < 0 ? 1 : -1;
    if (float left = way.length(); left * left >= speed * dt) {
        // A step of 1/60 second covers 5: with 100 left it goes a twentieth of the way, with 4
        // left all of it, so it can't overshoot.
        at += way * std::min(1.0f, speed * dt / left);
        at = {std::clamp(at.x, 0.0f, W), std::clamp(at.y, 0.0f, H)};
    }
    for (auto& window : windows) {
        auto isOn = [&](Node* thing) { return thing->worldBox().has(fingerPos) && thing->worldBox().has(at); };
        // In the fire the parent is the whole background and would match almost anywhere, so it is
        // tested in the flood only.
        bool isThere = window.view->worldBox().middle().distance(at) < reach || isOn(window.view)   // all of the friend is meant,
            || (!isFire() && isOn(window.view->parent()));                                          // and the boat below it
        if (window.seat == Waiting && isThere) return pickUp(window);
    }
}

void GameHelicopter::flyHome() {
    helicopter->scale.x = helicopter->position.x > home.x ? 1 : -1;
    helicopter->run(sequence(moveTo(helicopter->position.distance(home) / speed, home), [this] {
        stopSound(loopSoundId);
        helicopter->playAfresh("1", true, Watchful);
        isResting = true;
    }));
}

void GameHelicopter::pickUp(Window& window) {
    // Clearing touching stops follow at once; the seat stays Waiting until rescue, so
    // makeCharacter puts nobody else there meanwhile.
    touching = touchEnabled = false;
    window.view->stopActions();
    window.view->vacate();
    helicopter->playAfresh("1", true, Watchful);
    playPack("snd_heli_rescue_1.mp3");

    // The arc bends over a point midway and 100 above the higher end: from (200, 300) to (400,
    // 500) it is (300, 600).
    Point from = window.view->worldBox().middle(), to = helicopter->position, over{(from.x + to.x) / 2, std::max(from.y, to.y) + 100};
    auto welcome = [this, &window] {
        helicopter->playAfresh("3", true, Glad);
        playPack("snd_gusto_yaho.mp3");
        after(1, [this, &window] { rescue(window); });
    };
    background->add(character(window.character), from, 3)->run(sequence(bezierTo(0.5f, {over, over, to}), welcome, removeSelf()));
}

void GameHelicopter::rescue(Window& window) {
    showGetItemPopup(sheets::find("{}.png", window.character), 0);
    window.seat = Free;
    if (++doneCount < characters) {
        touchEnabled = true;
        helicopter->playAfresh("2", true, Keen);
        return flyHome();
    }
    background->stopTimers();
    stopSound(loopSoundId);
    after(2.5f, [this] { makeEndingBg(); });
}

// ---- down to the ambulance

void GameHelicopter::makeEndingBg() {
    phase = Landing;
    doneCount = 0;
    isOverTarget = false;
    endingLayer = stage->add(backdrop("air_3_back.png"));
    helicopter = endingLayer->add(packSkeleton("air_3_b"), {397, H - 176});
    ambulance = endingLayer->add(packSkeleton("air_3_i"), {204, H - 490}, 10);
    dropTarget = endingLayer->add(packSkeleton("air_3_a"), {647, H - 508});
    faceFigure = endingLayer->add(packSkeleton("air_3_j"), {928, H - 487});
    helicopter->play("1", true);
    ambulance->play("1", true);
    playFaceFigure(Watchful, "1", true);
    hintBar = endingLayer->add(makeBar("air_3_k.png"), {600, H - 358}, 1);
    hintBar->run(fillHint());

    endingChars.clear();
    for (char letter = 'c'; int number : {3, 4, 5, 6, 1, 2})
        endingChars.push_back({endingLayer->add(packSkeleton("air_3_{}", letter++), doorway, 11), number});
    shuffle(endingChars);
    endingChars.front().figure->play("1", true);
    for (int i = 1; i < characters; i++) {
        endingChars[i].figure->visible = false;
        endingChars[i].figure->scale = 0;
    }

    auto arrive = [this] {
        loopSoundId = playEffect(pack("snd_heli_back_2.mp3"), true);
        setInitCardLayer();
    };
    changeStage(endingLayer, {.from = background, .to = endingLayer, .wait = 2, .swapped = arrive, .done = [this] { touchEnabled = true; }});
}

void GameHelicopter::playFaceFigure(int face, const std::string& animation, bool loop, int track) {
    faceFigure->playAfresh(animation, loop, track);
    Util::changeSpineFace(faceFigure, heroIndex, face, "face0_0");
}

void GameHelicopter::carry(Point at) {
    auto figure = endingChars.front().figure;
    figure->position = at;
    Rect cushion = dropTarget->box();
    // The place to let go reaches beyond the left edge of the cushion: with its box at (500, 100),
    // x from 450 to 850 and y from 100 to 600 count.
    bool isOver = Rect(cushion.x - 50, cushion.y, 400, 500).has(at);
    // Go on only when the edge is crossed, or the pulse would start afresh with each move of the
    // finger.
    if (std::exchange(isOverTarget, isOver) == isOver) return;
    figure->stopActions();
    figure->scale = 1;
    if (isOver) figure->run(pulse());
}

void GameHelicopter::letDown() {
    auto figure = endingChars.front().figure.get();
    int number = endingChars.front().number;
    hintBar->remove();
    figure->position = dropTarget->position + Point{0, 205};
    sparkle(endingLayer, figure->position - Point{0, 80}, {80, 80}, BlingBling::Stars, 1, 100);
    showGetItemPopup(sheets::find("{}.png", number), number);
    after(0.1f, [this] { playPack("snd_drop.mp3"); });
    auto land = [=, this] {
        figure->playAfresh("2");
        dropTarget->playAfresh("1");
        helicopter->playAfresh("2", true);
        playFaceFigure(Glad, "2", true);
    };
    // The figure falls from 205 to 125 above the cushion's position, and the three bounces add up
    // to 0, so it ends there.
    auto bounce = [](float by) { return moveBy(0.1666f, {0, by}); };
    figure->run(sequence(moveBy(0.3f, {0, -80}), land, bounce(-20), bounce(50), bounce(-30), [this] { walkToAmbulance(); }));
}

void GameHelicopter::walkToAmbulance() {
    auto figure = endingChars.front().figure.get();
    // The pointer was taken first, as the front is now the next passenger; the layer still holds
    // this figure until removeSelf.
    endingChars.pop_front();
    figure->z = 9;
    figure->playAfresh("3", true, 3);
    afterLoops(figure, 3, 1, [=, this] {
        figure->scale.x = -1;
        figure->run(sequence(jumpTo(0.5f, {444, 100}, 100), wait(0.5f), jumpTo(0.3f, {300, 100}, 50), [this] { countBoarding(); },
                             removeSelf()));
    });
}

void GameHelicopter::countBoarding() {
    if (++doneCount < characters) {
        after(0.5f, [this] { showNextPassenger(); });
        return;
    }
    playPack("snd_ambulance.mp3");
    ambulance->playAfresh("2", true);
    ambulance->run(sequence(wait(1), moveBy(1, {-500, 0}), wait(3), [this] {
        stopSound(loopSoundId);
        endGame();
    }));
}

// Let go beside the cushion: back on board, and it is somebody else's turn.
void GameHelicopter::takeBack() {
    constexpr int sad = 2;
    // Started before the rotation, while the front is still the one let go.
    endingChars.front().figure->run(sequence(moveTo(0.2f, doorway), scaleTo(0, 0), hide()));
    // With a single passenger left this changes nothing, and the same one comes out again.
    std::ranges::rotate(endingChars, endingChars.begin() + 1);
    helicopter->playAfresh("3", false, 3);
    playFaceFigure(sad, "3", false, 3);
    after(std::max(helicopter->length("3"), faceFigure->length("3")), [this] { showNextPassenger(); });
}

void GameHelicopter::showNextPassenger() {
    helicopter->playAfresh("1", true);
    playFaceFigure(Watchful, "1", true);
    hintBar->visible = true;                          // until one has landed
    auto figure = endingChars.front().figure;
    figure->visible = true;
    figure->playAfresh("1", true);
    figure->run(sequence(wait(0.5f), scaleTo(0.3f, 1), [this] { touchEnabled = true; }));
}
