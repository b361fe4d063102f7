/*
 * Four windows run through a timed cycle: smoke, then a resident who comes up, withdraws and goes
 * to the end of the queue. Water drops wear a fire down point by point until its resident is
 * rescued, while a tap on the hovering helicopter rescues whoever stands at a window half a second
 * later. Both ways go through rescue, which raises rescuedCount, and finishAfter ends the game
 * when that reaches ten. Timers and touches work on the same flats, so a flat's fire and resident
 * decide what a step may do.
 */
#include "Bexa/job/GameFireTruck.h"
#include "task/InSight.h"

const InMenu<GameFireTruck> inMenu{Theme::Bexa, 0, 1};

namespace {
struct {
    Point window, flame;
} constexpr places[] = {
    {{542, H - 172}, {542, H - 161}}, {{871, H - 172}, {872, H - 161}}, {{542, H - 413}, {542, H - 405}}, {{871, H - 413}, {872, H - 405}},
};
constexpr int residents = 10, fullStrength = 100, outAt = 20;
constexpr float dryStrip = 250;                       // left of it a finger is for the helicopter
constexpr Size helicopterSize{240, 180};
constexpr Point hoverPlace{196, H - 158}, aboveTheScreen{196, H + helicopterSize.height};

Ref<Particles> starBurst() {
    auto stars = Particles::create(500, Frame::file("stars.png"));
    stars->duration = 1;
    stars->rate = 300;
    stars->angle = {90, 360};
    stars->emitterVary = {100, 100};
    stars->startSize = {30};
    stars->speed = {500};
    stars->radialPull = {-500};
    stars->blend = Blend::Add;
    stars->startLook = {{128, 255, 255, 255}};
    stars->removeWhenDone = true;
    return stars;
}
}

void GameFireTruck::initGame() {
    residentQueue.clear();
    for (int i = 0; i < residents; i++) residentQueue.push_back('a' + i);
    shuffle(residentQueue);
    rescuedCount = 0;
    jetSoundId = effects::none;
    jet = Unused;
    isHovering = false;
}

void GameFireTruck::makeBg() {
    background = stage->add(backdrop("fire_back.png"));
    truck = background->add(packSkeleton("fire_o"), {292, H - 464});
    truck->onStart([this](const TrackTime& t) { Util::changeSpineFace(truck, heroIndex, t.track, "face1"); });
    truck->play("1", true);
    hose = background->add(packSkeleton("fire_l"), {46, H - 460});
    // A fresh Flat also puts fire, strength and resident back to their defaults, which initGame
    // leaves alone.
    for (int i = 0; i < 4; i++) flats[i] = {background->add(ResidentWindow::create({168, 179}), places[i].window)};
    background->add(packSprite("fire_k_1.png"), {705, H - 381});
    for (int i = 0; i < 4; i++) {
        flats[i].flame = background->add(packSkeleton("fire_n"), places[i].flame);
        flats[i].flame->opacity = 0;
    }
    makeJet();
    helicopter = background->add(packSkeleton("fire_m"), aboveTheScreen, 20);
    callHelicopter(5);

    touchEnabled = true;
    for (int second : {1, 2, 3, 4}) after(second, [this] { startFire(); });
    after(1, [this] {
        playPack("snd_first.mp3");
        fireSoundId = playEffect(pack("snd_fire2.mp3"), true);
    });
    narrateAfter(1, 1);
}

// ---- the hose

void GameFireTruck::makeJet() {
    nozzle = background->add(packSprite("fire_l_2.png"), {235, H - 323}, 10);
    auto makeDrop = [this](float degrees) {
        auto drop = packSprite("water.png");
        drop->position = nozzle->position + Point{0, 5};
        drop->rotation = degrees;
        drop->run(scaleTo(0.5f, {1, 2}));
        return drop;
    };
    spray = background->add(Spray::create({.pivot = nozzle->position, .leftEdge = dryStrip,
                                           .switched = [this](bool on) { switchJet(on); },
                                           .aimed = [this](float degrees) { nozzle->rotation = degrees; },
                                           .makeDrop = makeDrop, .hits = [this](Point at) { return waterCheck(at); }}));
}

void GameFireTruck::switchJet(bool on) {
    if (on) {
        hose->playAfresh("2", true, 1);
        truck->playAfresh("2", true, 1);
        // jet still holds the state from before this call, and that picks the sound: Suspended
        // means this touch has sprayed already. So jet is set last.
        jetSoundId = playEffect(jet == Suspended ? pack("snd_yarro_oil.mp3") : pack("snd_fire1.mp3"), true);
    } else {
        hose->play("1", true, 1);
        truck->playAfresh("1", true);
        stopSound(jetSoundId);
    }
    jet = on ? Spraying : Suspended;
}

bool GameFireTruck::touchBegan(const Touch& touch) {
    if (isEverybodySafe()) return false;
    log("touch === [{:f},{:f}]", touch.at.x, touch.at.y);
    jet = Unused;
    spray->began(touch);
    return true;
}

void GameFireTruck::touchMoved(const Touch& touch) {
    if (isEverybodySafe()) stopSound(jetSoundId);
    else spray->moved(touch);
}

void GameFireTruck::touchEnded(const Touch& touch) {
    if (jet == Spraying) spray->turnOff();
    else if (isHovering && helicopter->box().has(touch.at)) sendHelicopter();
}

// ---- fires and residents

void GameFireTruck::startFire() {
    std::array order{0, 1, 2, 3};
    shuffle(order);
    if (rescuedCount + std::ranges::count_if(flats, [](auto& flat) { return flat.resident != 0; }) >= residents) return;
    // A flat that isn't Idle is counted as good for one more resident. With 7 rescued and 2 such
    // flats, 9 is below 10 and an idle window may catch fire; with 8 rescued, just a burnt-out one
    // can be used again.
    bool needsAnother = rescuedCount + std::ranges::count_if(flats, [](auto& flat) { return flat.fire != Idle; }) < residents;
    auto chosen = std::ranges::find_if(order, [&](int i) { return flats[i].fire == BurntOut || (needsAnother && flats[i].fire == Idle); });
    if (chosen == order.end()) return;

    auto& flat = flats[*chosen];
    // A burnt-out flat still has its flames, so it skips the smoke and waits for its next
    // resident. That takes 3 seconds plus 0 to 3.9.
    flat.fire = flat.fire == Idle ? Smoking : Burning;
    if (flat.fire == Smoking) {
        flat.flame->playAfresh("1", true);
        flat.flame->run(fadeIn(1));
    }
    flat.flame->after(3 + dice(40) * 0.1f, [this, &flat] { action1(flat); });
}

void GameFireTruck::action1(Flat& flat) {
    if (residentQueue.empty()) return;
    // The hose may have dimmed the flames before the last resident withdrew; a new one starts with
    // full flames and full strength.
    flat.flame->opacity = 255;
    if (std::exchange(flat.fire, Burning) == Smoking) flat.flame->playAfresh("2", true);
    flat.strength = fullStrength;
    flat.resident = residentQueue.front();
    residentQueue.pop_front();
    playPack("snd_appear.mp3");
    flat.window->raise(packSkeleton("fire_{}", flat.resident));
    flat.window->after(6 + dice(30) * 0.1f, [this, &flat] { action2(flat); });
}

void GameFireTruck::action2(Flat& flat) {
    flat.window->sink();
    // resident is zeroed at once, so neither hose nor helicopter can rescue somebody who is
    // already going down. The letter travels on in the callback, and action3 puts it at the end of
    // the queue.
    after(0.6f, [this, &flat, resident = std::exchange(flat.resident, 0)] { action3(flat, resident); });
}

void GameFireTruck::action3(Flat& flat, char resident) {
    flat.fire = BurntOut;
    flat.window->vacate();
    residentQueue.push_back(resident);
    startFire();
}

bool GameFireTruck::waterCheck(Point drop) {
    auto hit = std::ranges::find_if(flats, [=](auto& flat) {
        // A drop flies past a flat that is idle or still smoking, and the first flat that matches
        // takes it.
        return (flat.fire == Burning || flat.fire == BurntOut) && (flat.window->box().has(drop) || flat.flame->box().has(drop));
    });
    if (hit == flats.end()) return false;
    if (!hit->resident) return smoulder(*hit), true;
    // Strength runs from 100 to 20, so a rescue takes 80 drops, and the opacity falls with it: at
    // strength 60 inSight gets 255 * 40 / 80 = 127.5, at 20 it gets 0.
    hit->flame->opacity = inSight(255.0f * (--hit->strength - outAt) / (fullStrength - outAt));
    if (hit->strength == outAt) {
        showCard(rescue(*hit));
        startFire();
        if (isEverybodySafe()) finishAfter(3);
    }
    return true;
}

// Where nobody stands, a fire only smokes under the water, and flares up again.
void GameFireTruck::smoulder(Flat& flat) {
    constexpr int flaringUp = 1;
    auto flame = flat.flame.get();
    if (flame->playing(0) != "1") flame->playAfresh("1", true);
    // A new drop starts the wait again, so animation 2 returns one second after the last one. The
    // test above keeps a stream of drops from restarting animation 1 each time.
    flame->stop(flaringUp);
    flame->run(sequence(wait(1), [flame] { flame->playAfresh("2", true); }), flaringUp);
}

char GameFireTruck::rescue(Flat& flat) {
    rescuedCount++;
    flat.window->stopActions();
    flat.window->vacate();
    flat.flame->opacity = 0;
    flat.fire = Idle;
    // The letter isn't put back in residentQueue, from which action1 took it, so it doesn't come
    // up again.
    return std::exchange(flat.resident, 0);
}

void GameFireTruck::showCard(char resident) { showGetItemPopup(sheets::find("fire_{}.png", resident), 0); }

bool GameFireTruck::isEverybodySafe() const { return rescuedCount == residents; }

void GameFireTruck::finishAfter(float seconds) {
    log("finish");
    stopSound(fireSoundId);
    after(seconds, [this] {                    // until then, a finger that is still down may spray on
        stopSound(jetSoundId);
        endGame();
    });
}

// ---- the helicopter

// It comes, hovers a while, leaves, and comes again.
void GameFireTruck::callHelicopter(float seconds) {
    helicopter->visible = false;
    helicopter->position = aboveTheScreen;
    after(seconds, [this] {
        helicopter->visible = true;
        helicopter->playAfresh("1", true);
        helicopter->run(sequence(moveTo(1, hoverPlace), [this] { isHovering = true; }, wait(5), [this] { isHovering = false; },
                                 moveTo(1, aboveTheScreen), [this] { callHelicopter(10); }));
    });
}

void GameFireTruck::sendHelicopter() {
    isHovering = false;
    playPack("snd_heli_start.mp3");
    playPack("snd_heli_move.mp3");
    after(0.5f, [this] { rescueFromTheAir(); });
    // The hovering round has to end here: it and the flight below both finish with callHelicopter,
    // and two rounds would then run side by side.
    helicopter->stopActions();
    Bezier pastTheWindows{{542, H * 0.5f}, {872, H * 0.7f}, {W + helicopterSize.width, H + helicopterSize.height}};
    helicopter->run(sequence(bezierTo(1.2f, pastTheWindows), [this] { callHelicopter(10); }));
}

void GameFireTruck::rescueFromTheAir() {
    helicopter->playAfresh("2", false, 1);
    playPack("snd_heli_bling.mp3");
    background->add(starBurst(), {700, 300}, 3);
    float lastCard = 0;
    for (auto& flat : flats) {
        if (!flat.resident) continue;
        // rescue runs at once, as the capture is made; just the cards wait, half a second apart.
        // Three residents give cards at 0.5, 1 and 1.5 seconds, and if the third completes the
        // ten, the game ends 3 seconds after that card, at 4.5.
        after(lastCard += 0.5f, [this, resident = rescue(flat)] { showCard(resident); });
        if (isEverybodySafe()) return finishAfter(lastCard + 3);
        after(2, [this] { startFire(); });
    }
}
