#include "Bexa/habit/GameCarWash.h"
#include "task/InSight.h"
#include "task/Motions.h"

const InMenu<GameCarWash> inMenu{Theme::Bexa, 1, 2};

// Foam springs up in columns, from where a roller begins to as far as the vehicle has been pushed beyond that.
struct GameCarWash::FoamSide {
    int outwards;
    float from, depth;
    int delays;                        // tenths of a second to choose from
};

namespace {
struct {
    const char* name;
    char scrubLetter, rinseLetter;
    float scrubY, rinseY;
} constexpr pairs[2][2] = {
    {{"valo", 'c', 'b', H - 317, H - 409}, {"jorb", 'd', 'd', H - 311, H - 407}},
    {{"bexa", 'a', 'a', H - 323, H - 407}, {"quon", 'b', 'c', H - 330, H - 411}},
};
constexpr Point leeway{300, 80};
constexpr float percentPerMove = 0.15f;
constexpr int foamRows[] = {260, 450}, foamGap = 50;
constexpr int spotPlaces[] = {292, 512, 731}, faintestSpot = 20;
constexpr int busyTrack = 2;                // the track on which vehicle and washer are busy
constexpr int beckoning = 1;                // the tag of the vehicle's hint

// By the shower's rotation: the left, the middle or the right one, or -1. Between two of them the water meets both.
int aimedSpot(float degrees, bool isMiddleClean) {
    float aside = isMiddleClean ? 24 : 30;
    if (degrees <= aside || degrees >= 360 - aside) return 1;
    return degrees < 70 ? 0 : degrees > 290 ? 2 : -1;
}
}

bool GameCarWash::isBusy(const Skeleton* who) { return who->isPlaying(busyTrack); }

void GameCarWash::rest(Skeleton* who) { who->playAfresh("1", true); }

void GameCarWash::makeBg() {
    washerSoundId = voiceSoundId = effects::none;
    isFirstStage ? makeScrubStage() : makeRinseStage();
    rest(washer);
    rest(vehicle);
}

// What is to be done first, shows it.
void GameCarWash::openStage() {
    PairGame::openStage();
    if (isFirstStage) vehicle->run(bob({24, 0}, 0.6f, 0.6f), beckoning);
    else for (int i = 0; auto& foam : rinseSpots) foam->run(pulseInTurn(i++, 1.08f));
}

bool GameCarWash::touchBegan(const Touch& touch) {
    if (!isFirstStage) return startRinse(touch.at);
    if (vehicle->action(beckoning)) vehicle->position = vehicleHome;
    vehicle->stopActions();                 // on its way home, too: it is caught where it is
    return true;
}

void GameCarWash::touchMoved(const Touch& touch) {
    if (touchEnabled) isFirstStage ? scrub(touch.at - touch.before) : aim(touch.at);
}

void GameCarWash::touchEnded(const Touch&) {
    if (!touchEnabled) return;
    stopSound(washerSoundId);
    stopSound(voiceSoundId);
    if (isFirstStage) vehicle->run(moveTo(0.3f, vehicleHome));
    else washer->run(rotateTo(0.3f, 0));
    if (isBusy(vehicle)) rest(vehicle);
    if (isBusy(washer)) rest(washer);
}

// ---- between the rollers

void GameCarWash::makeScrubStage() {
    auto& guest = pairs[variant][vehicleIndex];
    auto back = field->add(backdrop("wash_1_back.png"));
    washer = back->add(packSkeleton("wash_1_f"), {513, H - 240}, 1);
    vehicleHome = {512, guest.scrubY};
    vehicle = back->add(packSkeleton("wash_1_{}", guest.scrubLetter), vehicleHome);
    dirtOverlay = vehicle->add(Sprite::frame("wash_1_{}_11.png", guest.scrubLetter));
    bodyHalfWidth = (vehicle->box().width - 75) / 2;
    leftFoams = field->add(Node::create(), {}, 2);
    rightFoams = field->add(Node::create(), {}, 2);

    auto tube = back->add(Sprite::frame("wash_1_g_1.png"), {230, H - 538}, 1);
    gauge = tube->add(makeBar("wash_1_g_2.png", 10), tube->middle());
    for (auto badge : {"wash_1_g_3.png", "wash_1_g_4.png"}) tube->add(Sprite::frame(badge), {0, tube->middle().y});
}

void GameCarWash::scrub(Point by) {
    stirUp();
    Point away = vehicle->position + by - vehicleHome;
    vehicle->position = vehicleHome + Point(std::clamp(away.x, -leeway.x, leeway.x), std::clamp(away.y, -leeway.y, leeway.y));
    raiseFoam({.outwards = -1, .from = 360, .depth = 250, .delays = 3}, leftFoams);
    raiseFoam({.outwards = 1, .from = 660, .depth = 300, .delays = 5}, rightFoams);

    if (gauge->percent >= 100) return finishScrub();
    gauge->percent = std::min(100.0f, gauge->percent + percentPerMove);
    dirtOverlay->opacity = inSight(255 - 2.55f * gauge->percent);
}

// The vehicle wriggles and the rollers whirl, once; the next move sets them off again.
void GameCarWash::stirUp() {
    if (!isBusy(vehicle)) {
        vehicle->playAfresh("2", false, busyTrack);
        if (voiceSoundId == effects::none) voiceSoundId = playEffect(pack("snd_{}_1.mp3", pairs[variant][vehicleIndex].name), true);
        vehicle->onComplete([this](const TrackTime& t) { if (t.track == busyTrack) rest(vehicle); });
    }
    if (isBusy(washer)) return;
    washer->playAfresh("2", false, busyTrack);
    washerSoundId = playPack("snd_1.mp3");
    washer->onComplete([this](const TrackTime& t) {
        if (t.track != busyTrack) return;
        rest(washer);
        stopSound(washerSoundId);
    });
}

void GameCarWash::raiseFoam(const FoamSide& side, Node* foams) {
    float beyond = side.outwards * (vehicle->position.x - side.from) + bodyHalfWidth;
    if (beyond <= 0) return;
    int columns = int(std::min(beyond, side.depth) / foamGap) + 1;
    for (int column = 0; column < columns; column++)
        for (int row : foamRows) {
            Point at{side.from + side.outwards * (20 + dice(10) + foamGap * column), row - 10 + dice(20)};
            if (std::ranges::any_of(foams->children(), [&](auto& other) { return other->position.distance(at) <= foamGap; })) continue;
            auto foam = foams->add(coin() ? packSkeleton("wash_1_e") : packSkeleton("wash_1_e2"), at);
            foam->scale = 0.8f + 0.1f * dice(5);
            foam->visible = false;
            foam->run(sequence(wait(0.1f * dice(side.delays)), show(), [foam] { foam->play("1"); }));
            foam->onComplete([foam](const TrackTime&) { foam->remove(); });
        }
}

void GameCarWash::finishScrub() {
    stopSound(voiceSoundId);
    playPack("snd_{}_yaho.mp3", pairs[variant][vehicleIndex].name);
    stopSound(washerSoundId);
    touchEnabled = false;
    rest(washer);
    vehicle->position = vehicleHome;
    vehicle->playAfresh("2", true);
    dirtOverlay->opacity = 0;
    sparkleAfter(1, field, vehicleHome, {0.7f * W, 0.7f * H}, BlingBling::Twinkles, 1.5f, 999);
    after(3, [this] { toSecondStage(1.5f); });
}

// ---- under the shower

void GameCarWash::makeRinseStage() {
    auto& guest = pairs[variant][vehicleIndex];
    field->add(backdrop("wash_2_back.png"));
    washer = field->add(packSkeleton("wash_2_g"), {512, H - 140}, 1);
    vehicle = field->add(packSkeleton("wash_2_{}", guest.rinseLetter), {512, guest.rinseY});
    rinsedCount = 0;
    rinseSpots.clear();
    foamLeft.fill(255);
    for (int x : spotPlaces)
        rinseSpots.push_back(field->add(Sprite::frame("wash_2_{}_{}.png", "ef"[coin()], rinseSpots.size() + 1), {x, H - 379}, 1));
    field->everyStep([this](float) { if (isBusy(washer)) rinse(); });
}

bool GameCarWash::startRinse(Point finger) {
    if (finger.y >= washer->position.y) return false;
    washer->stopActions();
    aim(finger);
    vehicle->playAfresh("2", true, busyTrack);
    washer->playAfresh("2", true, busyTrack);
    washerSoundId = playEffect(pack("snd_2.mp3"), true);
    return true;
}

void GameCarWash::aim(Point finger) { washer->rotation = getAngleOffset(finger, washer->position); }

void GameCarWash::rinse() {
    auto isRinsed = [this](int spot) { return foamLeft[spot] < faintestSpot; };
    int index = aimedSpot(washer->rotation.x, isRinsed(1));
    if (index < 0 || isRinsed(index)) return;
    auto spot = rinseSpots[index];
    spot->opacity = inSight(foamLeft[index] -= 2);
    if (!isRinsed(index)) return;
    spot->opacity = 0;
    sparkle(this, spot->position, spot->size, BlingBling::Twinkles, 1.5f, 9999);
    if (++rinsedCount == int(rinseSpots.size())) finishRinse();
}

void GameCarWash::finishRinse() {
    stopSound(washerSoundId);
    touchEnabled = false;
    rest(washer);
    washer->rotation = 0;
    vehicle->playAfresh("2", true);
    after(1, [this] { showCard(3); });
}
