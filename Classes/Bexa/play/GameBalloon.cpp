#include "Bexa/play/GameBalloon.h"
#include "common/MyMenuItem.h"
#include "task/Draws.h"
#include "task/Motions.h"

const InMenu<GameBalloon> inMenu{Theme::Bexa, 2, 5};

namespace {
constexpr int cards = 8, sending = 10;
constexpr int briefly = 1, forGood = 2;           // tracks of the two at the stall
constexpr float buttonX[] = {219, 411, 608, 800};
constexpr Point pump{306, H - 396}, onThePump{303, H - 296};
constexpr float roadY = H - 440, stopX = 478, farX = 1500;
}

void GameBalloon::initGame() {
    chosenColour = noColour;
    cardsWon = 0;
    isEndNear = false;
    vehicleQueue.clear();
    background = stage->add(backdrop("back.jpg"));

    auto numbers = shuffledNumbers(1, 8);
    colours.assign(numbers.begin(), numbers.begin() + 4);
    std::vector extras(numbers.begin() + 4, numbers.end());
    bool colourFirst = coin();
    for (int pass = 0; pass < 2; pass++) {
        shuffle(colours);
        shuffle(extras);
        for (int i = 0; i < 4; i++) {
            if (colourFirst) queueVehicle(colours[i]);
            if (dice(100) <= 74) queueVehicle(extras[i]);
            if (!colourFirst) queueVehicle(colours[i]);
        }
    }
}

void GameBalloon::queueVehicle(int number) {
    auto vehicle = background->add(packSkeleton("a_{}", number), {2000, 2000});
    vehicle->visible = false;
    vehicle->tag = number;
    vehicleQueue.push_back(vehicle);
}

void GameBalloon::makeBg() {
    companion = background->add(packSkeleton("b_1"), {72, H - 250});
    kid = background->add(packSkeleton("b_2"), {101, H - 333});
    kid->onStart([this](auto&) { Util::changeSpineFace(kid, heroIndex, mood - Resting, "face0_0"); });
    for (Skeleton* figure : {companion.get(), kid.get()})
        figure->onComplete([=, this](const TrackTime& t) {    // each rests after two rounds of its own
            if (t.track != briefly || t.loops != 2) return;
            if (figure == kid) mood = Resting;
            figure->playAfresh("1", true);
        });
    feel(Resting, 0);

    auto strip = background->add(backdrop("color_back.png"));
    auto menu = strip->add(AnswerMenu::create());
    for (int i = 0; i < 4; i++) {
        auto button = MyMenuItem::create(fmt::format("color_{}.png", colours[i]), [this](MenuItem* it) { menuCallBack(it); });
        menu->add(button, {buttonX[i], strip->size.height / 2})->tag = colours[i];
        button->run(pulseInTurn(i, 1.1f));
    }
    background->add(Sprite::frame("b_3_1.png"), pump);
    balloon = background->add(Sprite::create(), onThePump);
    background->add(Sprite::frame("b_3_2.png"), pump, 1);

    stage->run(sequence(wait(1), [this] { sendVehicle(); }, wait(1.5f)).forever(), sending);
    narrateAfter(1, 1);
}

void GameBalloon::menuCallBack(MenuItem* button) {
    if (cardsWon == cards || button->tag == chosenColour) return;
    if (!effects::isPlaying(regretId)) hush();
    playPack("snd_change.mp3");
    chosenColour = button->tag;
    balloon->stopActions();
    balloon->showFrame("balloon_{}.png", chosenColour);
    balloon->visible = true;
    balloon->position = onThePump;
    balloon->run(hops({{30, 0.2f}, {10, 0.1f}}));
}

void GameBalloon::sendVehicle() {
    if (cardsWon == cards) return stage->stop(sending);
    if (vehicleQueue.empty()) return;             // all are on their way
    Skeleton* vehicle = vehicleQueue.front();
    vehicleQueue.pop_front();

    vehicle->stopActions();                       // it may still be driving off
    vehicle->removeChildren();
    vehicle->scale.x = 1;
    vehicle->visible = true;
    vehicle->z = 1;
    vehicle->playAfresh("1", true);
    vehicle->advance(0);
    vehicle->position = {farX, roadY + vehicle->box().height / 2};
    float seconds = 2.5f + dice(25) * 0.1f;
    vehicle->run(sequence(moveTo(seconds, {stopX, vehicle->position.y}), [=, this] { arrive(vehicle, seconds); }));
}

void GameBalloon::arrive(Skeleton* vehicle, float seconds) {
    balloon->visible = false;
    vehicle->scale.x = -1;
    vehicle->z = 0;                               // behind those who are still to come
    auto wayBack = moveTo(seconds, {farX, vehicle->position.y});
    if (cardsWon == cards) {
        vehicle->run(wayBack);
        return;
    }

    int colour = std::exchange(chosenColour, noColour);
    if (colour != noColour) {
        Rect box = vehicle->box();
        vehicle->add(Sprite::frame("balloon_{}.png", colour), {131 - box.width / 2, box.height / 2 - 32}, -1)->anchor = {0.5f, 0};
        colour == vehicle->tag ? rejoice(vehicle) : regret(vehicle);
    }
    if (colour != vehicle->tag) vehicleQueue.push_back(vehicle);
    vehicle->run(sequence(wayBack, [=, this] { vanish(vehicle); }));
}

void GameBalloon::rejoice(Skeleton* vehicle) {
    sparkle(background, balloon->position + Point(0, 100), {80, 80}, BlingBling::Stars, 1, 100);
    vehicle->play("2", true);
    vehicle->rotation = -20;
    vehicle->run(sequence(wait(0.15f), rotateTo(0.15f, 0)));
    vehicle->run(hops({{80, 0.4f}, {50, 0.3f}, {30, 0.2f}, {10, 0.1f}}));
    after(0.3f, [this, colour = vehicle->tag] { showCardInTurn(sheets::find("{}.png", colour), colour); });
    feel(Happy, ++cardsWon == cards ? forGood : briefly);
}

void GameBalloon::regret(Skeleton* vehicle) {
    vehicle->play("3", true);
    feel(Sad, briefly);
    playPack("snd_fail.mp3");
    afterCardVoice([this, line = vehicle->tag == 1 ? 0 : dice(2) + 1] {
        if (!effects::isPlaying(regretId)) regretId = say("snd_fail_{}.mp3", line);   // it is heard out
    });
}

void GameBalloon::vanish(Skeleton* vehicle) {
    vehicle->visible = false;
    if (cardsWon == cards && !std::exchange(isEndNear, true)) after(3, [this] { endGame(); });
}

void GameBalloon::feel(Mood next, int track) {
    mood = next;
    for (auto& figure : {companion, kid}) figure->playAfresh(std::to_string(mood), true, track);
}
