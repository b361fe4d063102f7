/*
 * Sends waves of rabbits up from nine holes and lets the hammer hit those that are out. setRabbit
 * picks the holes and starts the rabbits, nextRabbitAnimation has each peek, wait or pop out, and
 * sinkAfter brings it down, hit or missed, and reports it to countRabbit. Once the last has sunk,
 * the next wave starts or the play ends. A rabbit can be hit just while its state is Out.
 */
#include "Mirel/classic/GameRabbit.h"
#include "common/Paint.h"
#include "task/Draws.h"

const InMenu<GameRabbit> inMenu{Theme::Mirel, 0, 3};

namespace {
constexpr float columns[] = {233, 509, 784}, rowsAtRest[] = {134.5f, -5.5f, -143.5f};
constexpr Point peek{0, 100}, pop{0, 200}, offStage{0, -1000};
constexpr Rect field{110, 70, 790, 400};
constexpr Size cell{264, 134};
constexpr Point rim{0, 30};                       // of a hole: it lies that far below the hole's own cell
constexpr int determined = 3;                     // the child's face

// Each row of rabbits lies between two of them.
constexpr struct { const char* file; int z; } grounds[] = {{"bg1.jpg", 0}, {"bg2.png", 2}, {"bg3.png", 4}, {"bg4.png", 6}, {"bg5.png", 7}};

bool isInField(Point p) { return p.x > field.x && p.x < field.right() && p.y > field.y && p.y < field.top(); }
// Rows count from the top. (600, 200) gives row 270 / 134 = 2 and column 490 / 264 = 1, so hole 7.
// Three cells measure 792 by 402, slightly more than the field, so for a point inside it neither
// index reaches 3.
int holeAt(Point p) { return int((field.top() - p.y) / cell.height) * 3 + int((p.x - field.x) / cell.width); }
}

bool GameRabbit::init() { return ClassicGame::init({"data_item"}, {0, determined}, 111, -0.5f); }

void GameRabbit::buildPlay() {
    for (auto [file, z] : grounds) stage->add(backdrop(file), {}, z);
    for (int i = 0; i < int(rabbits.size()); i++)
        rabbits[i] = {stand(stage->add(Sprite::frame("01-1.png"), {columns[i % 3], rowsAtRest[i / 3]}, i / 3 * 2 + 1))};
    kid = stand(stage->add(Sprite::frame("kid.png"), offStage, 9), {0.8f, 0});
    hooded(addHeroFace(kid, 135, 0.5f))->rotation = -15;
    showHeroFace(determined);
}

void GameRabbit::gameBegin() {
    waves = {};
    itemOrder = shuffledNumbers(1, cardsToWin);
    setRabbit(true);
    say("voice.mp3");
    onFinger(stage, [this](const Touch& touch) {
        if (isInField(touch.at) || isInField(touch.at + rim)) swingHammer(touch.at);
        return true;
    });
}

void GameRabbit::setRabbit(bool first) {
    // With no card won this gives 3 rabbits, with five 10 / 3 + 3 = 6, and with nine 9, which is
    // as many as there are holes.
    int waveSize = 2 * waves.cardsWon() / 3 + 3;
    waves.send(waveSize);
    auto holeOrder = shuffledNumbers(0, rabbits.size());
    for (int i = 0; i < waveSize; i++) {
        auto& rabbit = rabbits[holeOrder[i]];
        rabbit.sprite->showFrame("{:02}-1.png", item());
        rabbit.sprite->after((first ? 4 : 1) + 0.4f * i, [this, &rabbit] { nextRabbitAnimation(rabbit); });
    }
}

// A rabbit peeks at most twice in a row and then must pop out; a wait starts that count anew.
// Peeking doesn't make it Out, so the hammer can't hit it yet.
void GameRabbit::nextRabbitAnimation(Rabbit& rabbit) {
    enum { PopsOut, Peeks, Waits };
    auto moveAgain = [this, &rabbit] { nextRabbitAnimation(rabbit); };
    switch (rabbit.state == State::PeekedTwice ? PopsOut : dice(3)) {
        case PopsOut: return popOut(rabbit);
        case Peeks: {
            rabbit.state = rabbit.state == State::PeekedOnce ? State::PeekedTwice : State::PeekedOnce;
            rabbit.sprite->position += peek;
            auto twitch = sequence(moveBy(0, {0, 5}), wait(0.08f), moveBy(0, {0, -5}), wait(0.08f));
            rabbit.sprite->run(sequence(twitch.times(dice(4) + 3), moveBy(0.5f, -peek), moveAgain));
            return;
        }
        case Waits:
            rabbit.state = State::Hidden;
            rabbit.sprite->after(0.3f + 0.1f * dice(6), moveAgain);
    }
}

// Leaves the rabbit open to hits for 4 seconds: 1 while it springs up from no height, and 3 of
// waiting.
void GameRabbit::popOut(Rabbit& rabbit) {
    playPack("game_rabbit_1.mp3");
    rabbit.state = State::Out;
    rabbit.sprite->position += pop;
    rabbit.sprite->scale = {1, 0};
    rabbit.sprite->run(sequence(scaleTo(1, 1).elasticOut(0.3f), sinkAfter(3, rabbit)));
}

// The state changes before the move, so a sinking rabbit can't be hit. The move takes back exactly
// what popOut added to the position.
Action GameRabbit::sinkAfter(float seconds, Rabbit& rabbit) {
    return sequence(wait(seconds), [&rabbit] { rabbit.state = State::Hidden; }, moveBy(0.5f, -pop), [this] { countRabbit(); });
}

void GameRabbit::countRabbit() {
    if (waves.oneIsGone()) waves.areAllWon() ? endAfter(2) : setRabbit(false);
}

// The one that is seen there, or else the one in whose field or on whose hole's rim the finger is.
GameRabbit::Rabbit* GameRabbit::rabbitAt(Point finger) {
    if (auto seen = frontAt(rabbits, finger, [](Rabbit& one) { return one.state == State::Out ? one.sprite.get() : nullptr; })) return seen;
    for (Point at : {finger, finger + rim})
        if (isInField(at) && rabbits[holeAt(at)].state == State::Out) return &rabbits[holeAt(at)];
    return nullptr;
}

void GameRabbit::swingHammer(Point finger) {
    if (auto rabbit = rabbitAt(finger)) hit(*rabbit, finger);
    playPack("game_rabbit_4.mp3");
    showEffect(finger);
    kid->stopActions();
    kid->rotation = -30;
    kid->position = finger + Point(150, -30);
    kid->run(sequence(rotateBy(0.4f, 40).backOut(), place(offStage)));
}

// Hidden comes first, so a second blow finds nothing here. stopActions drops the sinking that
// popOut had planned, with its countRabbit, and the new sinkAfter takes its place: the rabbit is
// counted once.
void GameRabbit::hit(Rabbit& rabbit, Point finger) {
    playPack("game_rabbit_3.mp3");
    rabbit.state = State::Hidden;
    rabbit.sprite->showFrame("{:02}-2.png", item());
    rabbit.sprite->stopActions();
    rabbit.sprite->scale = 1.2f;
    rabbit.sprite->run(sequence(wait(0.2f), scaleTo(0, 1)));
    rabbit.sprite->run(sinkAfter(0.5f, rabbit));
    // item() still names the card of this wave, as the stake moves on only when the last rabbit
    // has sunk. Item numbers start at 1, hence the - 1.
    if (waves.catchOne()) showGetItemPopup(sheets::find("{:02}.png", item()), item() - 1);
    stage->add(packSprite("effect.png"), finger, 8)->run(sequence(fadeOut(0.5f), removeSelf()));
}
