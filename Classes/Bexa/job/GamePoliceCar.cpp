/*
 * Runs a search in the dark: a canvas with the dark picture covers the street, and a mask erases a
 * hole where the light falls. A touch that takes the light moves the hole and turns the beam until
 * the finger comes upon the hidden figure. Then touches close, a card is given, and a new street
 * slides in from the right before search opens them again. visitIndex picks the street, so it must
 * go up before addStreet is called.
 */
#include "Bexa/job/GamePoliceCar.h"
#include "common/Paint.h"

const InMenu<GamePoliceCar> inMenu{Theme::Bexa, 0, 2};

namespace {
constexpr Point hidingSpots[4][4] = {
    {{177, H - 174}, {814, H - 228}, {268, H - 361}, {955, H - 436}},
    {{357, H - 139}, {937, H - 186}, {213, H - 260}, {724, H - 441}},
    {{79, H - 184}, {733, H - 206}, {97, H - 261}, {344, H - 433}},
    {{216, H - 228}, {568, H - 118}, {924, H - 169}, {819, H - 349}},
};
constexpr int visits = 8;
constexpr float grabReach = 120, findReach = 50, driveSeconds = 2.5f;
constexpr float beamTilt = 7;                         // its picture points so many degrees upwards
}

void GamePoliceCar::initGame() {
    policeCar = stage->add(packSkeleton("police_b"), {140, H - 448}, 1);
    policeCar->play("1", true);
    beam = packSprite("police_c.png");
    Point lamp{19, beam->size.height - 74};
    beam->anchor = {lamp.x / beam->size.width, lamp.y / beam->size.height};
    beam->rotation = -beamTilt;
    // The anchor sits at the lamp, so the position is shifted by lamp less middle to keep the
    // unturned picture centred on (210, H - 389). A picture of 200 by 100 would get its anchor at
    // (129, H - 413).
    stage->add(beam, Point{210, H - 389} - beam->middle() + lamp, 1);
    lightMask = packSprite("police_mask.png");
    visitIndex = warningCounter = 0;
    isDragging = false;
    streetOrder = {1, 2, 3, 4};
    shuffle(streetOrder);
}

void GamePoliceCar::makeBg() {
    addStreet(0);
    hideSomebody();
    shineAt(middle());
    narrateAfter(1, 1);
    after(2.5f, [this] { search(); });
    stage->everyStep([this](float dt) { wag(dt); });
    after(3.5f, [this] { warn(); });
}

void GamePoliceCar::addStreet(float x) {
    streetBefore = std::exchange(street, stage->add(backdrop("police_back_{}_1.png", streetNumber())));
    street->position.x = x;
}

void GamePoliceCar::hideSomebody() {
    hider = street->add(packSkeleton("police_a"), hidingSpots[streetNumber() - 1][dice(4)]);
    hider->play("1", true);
    darkPicture = packSprite("police_back_{}_2.png", streetNumber());
    darkPicture->position = middle();
    // Added after the hider, so it lies on top, and to the street, so both slide in together.
    darkness = street->add(Canvas::create(W, H), middle());
    darkness->paint(darkPicture, Blend::Copy);
}

void GamePoliceCar::search() {
    if (policeCar->playing(0) != "1") policeCar->playAfresh("1", true);
    beam->visible = touchEnabled = true;
    untouched = 0;
    beam->rotation = -beamTilt;
}

void GamePoliceCar::warn() {
    warningCounter = warningCounter % 3 + 1;
    playPack("snd_warning{}.mp3", warningCounter);
}

void GamePoliceCar::winCard() {
    playPack("snd_skav_yaho.mp3");
    playPack("snd_hozu_smile.mp3");
    policeCar->playAfresh("2", true);
    beam->visible = false;
    showGetItemPopup(sheets::find("police_{}.png", ++visitIndex), 0);
    if (visitIndex == visits) {
        log("finish");
        after(5, [this] { endGame(); });
        return;
    }
    addStreet(W);
    after(3, [this] { hideSomebody(); });
    after(4, [this] { driveOn(); });
}

void GamePoliceCar::driveOn() {
    policeCar->playAfresh("3", true);
    playPack("snd_car_move.mp3");
    streetBefore->run(sequence(moveBy(driveSeconds, {-W, 0}), removeSelf()));
    street->run(sequence(moveBy(driveSeconds, {-W, 0}), [this] {
        search();
        warn();
        shineAt(middle());
    }));
}

bool GamePoliceCar::touchBegan(const Touch& touch) {
    isDragging = light.distance(touch.at) <= grabReach || isPaintedAt(beam, touch.at);   // lamp and beam are the light, too
    if (isDragging) untouched = -1;
    touchMoved(touch);                                 // who is touched in the light is found, though the finger lies still
    return true;
}

void GamePoliceCar::touchMoved(const Touch& touch) {
    if (!isDragging) return;
    aimBeam(touch.at);
    // Street and touch coordinates agree because touches open once the street stands at 0.
    if (touch.at.distance(hider->position) < findReach || hider->box().has(touch.at)) find();
    else shineAt(touch.at);
}

void GamePoliceCar::aimBeam(Point at) {
    Point way = at - beam->position;
    // Rotation runs clockwise and atan2 the other way. Straight right gives 7, which levels the
    // picture's tilt; 45 degrees up gives -38. On the lamp itself there is no direction, and the
    // beam stays.
    if (way != Point{}) beam->rotation = beamTilt - degrees(std::atan2(way.y, way.x));
}

void GamePoliceCar::shineAt(Point at) {
    light = lightMask->position = at;
    // Copy first to close the last hole; Erase alone would leave a trail of light.
    darkness->paint(darkPicture, Blend::Copy);
    darkness->paint(lightMask, Blend::Erase);
}

// Until a finger takes it, the light asks for one: every four seconds it goes to and fro.
void GamePoliceCar::wag(float dt) {
    constexpr float rest = 3, round = 4, width = 24;
    if (!touchEnabled || untouched < 0) return;
    untouched = std::fmod(untouched + dt, round);
    // Two full swings in the last second of four: at 3.125 seconds the sine is 1 and the light
    // stands 24 to the right.
    if (untouched > rest) shineAt(middle() + Point{width * std::sin(radians((untouched - rest) * 720)), 0});
}

void GamePoliceCar::find() {
    touchEnabled = isDragging = false;
    playPack("snd_surprised.mp3");
    sparkle(street, hider->position, {80, 80}, BlingBling::Stars, 1, 100);
    shineAt(hider->position);
    hider->playAfresh("2", true);
    // winCard comes after 2 seconds and driveOn 4 later, so where the car drives on, the figure
    // fades as its street leaves.
    hider->run(sequence(wait(6), fadeOut(1.5f)));
    after(2, [this] { winCard(); });
}
