/*
 * Plays four rounds, each a tapping scene and then a sticker scene for one character. In the
 * first, `tapped` starts a piece's move and `pieceDone` hears its end, points at the next piece or
 * builds the stickers. In the second, `drag` carries the stickers and `stick` counts them, then
 * builds the next visit or ends the game. `santaScene` tells the touch handler which of the two is
 * on. `playEnabled` is off while a move plays or the scenes change, and `crossFade` turns it on
 * again.
 */
#include "Mirel/episode/fennic/GameChristmasFennic.h"
#include "task/Motions.h"

const InMenu<GameChristmasFennic> inMenu{Theme::Mirel, 6, 15};

namespace {
// The tapped move has a track to itself, so that its end can be told from the ends of the looping
// moves.
constexpr int tapTrack = 2;
constexpr float reach = 50;
constexpr const char *asBefore = "1", *awake = "3";

struct Piece { char letter; int z; };
// The order of a character's taps is the order in which they must be made. `afterwards` is the
// move that loops once the next piece is tapped, and `goesBehind` then also drops the piece to z
// 0.
struct Tap { char piece; Rect zone; Point arrow; const char* afterwards; bool goesBehind = false; };
struct Sticker { Point home, outline; };
const struct { const char* name; std::vector<Piece> pieces; Tap taps[4]; Sticker stickers[3]; } characters[] = {
    {"gavi", {{'a', 0}, {'b', 0}, {'c', 0}, {'d', 0}, {'e', 0}, {'f', 0}, {'g', 0}},
     {{'b', {140, H - 280, 235, 280}, {255, H - 75}, asBefore}, {'c', {555, H - 190, 100, 120}, {600, H - 40}, awake},
      {'e', {80, H - 500, 200, 180}, {175, H - 350}, asBefore}, {'g', {150, 0, 500, 300}, {400, H - 460}, awake}},
     {{{368, H - 538}, {762, H - 302}}, {{532, H - 512}, {243, H - 259}}, {{721, H - 544}, {512, H - 104}}}},
    {"hulm", {{'a', 0}, {'b', 1}, {'c', 0}, {'d', 0}, {'e', 2}, {'f', 3}},
     {{'b', {800, H - 300, 230, 300}, {920, H - 55}, awake}, {'c', {590, H - 330, 220, 150}, {685, H - 140}, asBefore},
      {'e', {500, 0, 500, 300}, {705, H - 370}, asBefore}, {'f', {500, 0, 260, 250}, {570, H - 370}, awake}},
     {{{323, H - 538}, {719, H - 302}}, {{526, H - 544}, {278, H - 346}}, {{718, H - 551}, {512, H - 104}}}},
    {"mirel", {{'a', 0}, {'b', 2}, {'c', 1}, {'d', 3}, {'e', 4}},
     {{'b', {330, H - 170, 200, 110}, {430, H - 42}, awake, true}, {'c', {80, H - 360, 280, 180}, {225, H - 160}, asBefore},
      {'d', {90, H - 500, 350, 240}, {275, H - 330}, awake}, {'e', {520, H - 520, 130, 100}, {575, H - 400}, awake}},
     {{{312, H - 551}, {512, H - 104}}, {{511, H - 544}, {741, H - 346}}, {{714, H - 538}, {299, H - 302}}}},
    {"sisel", {{'c', 2}, {'a', 1}, {'b', 0}, {'d', 1}, {'e', 1}, {'f', 3}, {'g', 3}},
     {{'a', {550, H - 160, 250, 150}, {668, H - 42}, awake}, {'d', {775, H - 315, 190, 260}, {875, H - 40}, asBefore},
      {'f', {400, H - 460, 330, 240}, {560, H - 190}, awake}, {'g', {810, H - 500, 190, 180}, {905, H - 285}, awake}},
     {{{714, H - 538}, {299, H - 302}}, {{519, H - 516}, {737, H - 278}}, {{313, H - 551}, {512, H - 111}}}},
};
}

void GameChristmasFennic::gameBegin() {
    say("narr_01.mp3");
    roundNumber = 1;
    characterOrder = {0, 1, 2, 3};
    shuffle(characterOrder);
    santaLayer = addRound();
    stickerSceneLayer = addRound();
    drag = {};
    makeFirstBg();
    playEnabled = true;

    onFinger(stage, [this](const Touch& touch) {
        if (!playEnabled) return false;
        showEffect(touch.at);
        if (!santaScene) return drag.began(touch);
        // Steps count from 1 and the arrays from 0. Only the piece whose turn it is reacts, but a
        // touch that misses it is still taken.
        int next = stepNumber - 1;             // who waits beside the present is a part of it, and the arrow is where it points
        if (characters[character()].taps[next].zone.has(touch.at) || pieceSpines[next]->worldBox().has(touch.at) ||
            arrowSprite->box().has(touch.at)) tapped();
        return true;
    }, [this](const Touch& touch) {
        drag.moved(touch);
        // `held` must be checked first, as it is the index into the outlines.
        if (drag.held() >= 0 && isOverOutline(drag.held(), touch.at)) drag.ended(touch);   // it snaps from under the finger
    }, [this](const Touch& touch) { drag.ended(touch); });
}

// The new scene waits unseen while Fennic speaks, or the card flies.
void GameChristmasFennic::crossFade(Layer* from, Layer* to) {
    // `to` must be fully built by now, or pictures added later would not be hidden. Touches come
    // back after 3 + 2 seconds.
    fadeAll(to, true, 0);
    stage->run(sequence(wait(3), [=, this] {
        fadeAll(from, true, 2);
        fadeAll(to, false, 2);
    }, wait(2), [this] { playEnabled = true; }));
}

// Santa's visit

void GameChristmasFennic::makeFirstBg() {
    auto& host = characters[character()];
    santaScene = true;
    stepNumber = 1;
    santaLayer->removeChildren();
    auto background = santaLayer->add(backdrop("{}_bg.jpg", host.name));
    for (int made = 0; auto [letter, z] : host.pieces) {
        auto piece = background->add(packSkeleton("santa_{}_{}", host.name, letter), middle(), z);
        // `made` counts in each round, as `++made` stands before the `&&`. In the second round the
        // fifth piece, which is 'e' for all four characters, loops "4" instead of "1".
        piece->play(++made == 5 && roundNumber == 2 ? "4" : "1", true);
        auto tap = std::ranges::find(host.taps, letter, &Tap::piece);
        if (tap == std::end(host.taps)) continue;
        // Files the piece under its tap, not under its place among the pieces: gavi's 'c' is the
        // third piece but the second tap, so it goes to slot 1. Pieces without a tap only loop.
        pieceSpines[tap - host.taps] = piece;
        piece->onComplete([this](const TrackTime& done) { if (done.track == tapTrack) pieceDone(); });
    }
    arrowSprite = santaLayer->add(packSprite("arrow.png"), {}, 999);
    pointAtNext();
}

void GameChristmasFennic::pointAtNext() {
    arrowSprite->visible = true;
    arrowSprite->position = characters[character()].taps[stepNumber - 1].arrow;
    // The arrow is either new or was stopped by `tapped`, so two beckonings never run at once.
    arrowSprite->run(beckon());
}

void GameChristmasFennic::tapped() {
    auto& host = characters[character()];
    playEnabled = false;
    say("fennic_{}_{}.mp3", host.name, stepNumber);
    arrowSprite->stopActions();
    arrowSprite->visible = false;
    // The piece tapped before gets its lasting move only now. At step 3 that is index 1, while
    // index 2 starts to move; at step 1 it is -1, and there is none.
    if (int before = stepNumber - 2; before >= 0) {
        pieceSpines[before]->playAfresh(host.taps[before].afterwards, true);
        if (host.taps[before].goesBehind) pieceSpines[before]->z = 0;
    }
    // Its end on this track calls `pieceDone`, which gives the touches back or changes the scene.
    pieceSpines[stepNumber - 1]->playAfresh("2", false, tapTrack);
}

void GameChristmasFennic::pieceDone() {
    if (stepNumber < int(pieceSpines.size())) {
        stepNumber++;
        pointAtNext();
        playEnabled = true;
        return;
    }
    stage->after(0.1f, [this] {
        // No further tap follows to set the last piece's lasting move, so it is done here.
        pieceSpines.back()->playAfresh(awake, true);
        say("fennic_{}_5.mp3", characters[character()].name);
        makeSecondBg();
        crossFade(santaLayer, stickerSceneLayer);
    });
}

// The stickers

void GameChristmasFennic::makeSecondBg() {
    auto& host = characters[character()];
    if (roundNumber == 1) stage->after(4, [this] { say("narr_02.mp3"); });
    santaScene = false;
    placedCount = 0;
    stickerSceneLayer->removeChildren();
    auto background = stickerSceneLayer->add(backdrop("{}_sticker_bg.jpg", host.name));
    // A new `Drag` lets go of the last round's stickers and numbers these from 0, in step with the
    // sprite arrays.
    drag = Drag({
        .beckons = 1.1f, .backSeconds = 0,
        .picked = [this](int) { playPack("snd1.mp3"); },
        .drop = [this](int sticker, Point at) {
            // Letting go counts within `reach` of the outline's position or anywhere in its box,
            // which is more lenient than the snap during a move. The comma sticks it and then
            // answers true.
            return (isOverOutline(sticker, at) || outlineSprites[sticker]->box().has(at)) && (stick(sticker), true);
        },
    });
    for (int k = 0; k < 3; k++) {
        auto sticker = background->add(Sprite::frame("{}_a_{}.png", host.name, k + 1), host.stickers[k].home);
        outlineSprites[k] = background->add(Sprite::frame("{}_c_{}.png", host.name, k + 1), host.stickers[k].outline);
        placedSprites[k] = background->add(Sprite::frame("{}_b_{}.png", host.name, k + 1), {}, 2);
        placedSprites[k]->visible = false;
        drag.add(sticker, placedSprites[k]);
    }
}

bool GameChristmasFennic::isOverOutline(int sticker, Point at) const { return outlineSprites[sticker]->position.distance(at) <= reach; }

void GameChristmasFennic::stick(int sticker) {
    auto outline = outlineSprites[sticker];
    outline->visible = false;
    placedSprites[sticker]->position = outline->position;
    placedSprites[sticker]->z = 0;
    // It hangs on the stage and not on the sticker layer, so clearing that layer would leave it
    // behind: it has to remove itself.
    sparkle(stage, outline->position, outline->size, BlingBling::Twinkles, 1, 199)->run(sequence(wait(3), removeSelf()));
    if (++placedCount < int(placedSprites.size())) return;

    playEnabled = false;
    stage->after(1, [this] {
        showGetItemPopup(sheets::find(fmt::format("{}.png", characters[character()].name)), 0);
        if (roundNumber == itemSlotCount) return void(stage->after(3, [this] { endGame(); }));
        // Must rise after the popup and before `makeFirstBg`, since `character` reads it: the card
        // is this friend's, the next scene the next friend's.
        roundNumber++;
        makeFirstBg();
        crossFade(stickerSceneLayer, santaLayer);
    });
}
