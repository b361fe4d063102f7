#include "Bexa/habit/GameCharge.h"
#include "common/Paint.h"
#include "task/Motions.h"

const InMenu<GameCharge> inMenu{Theme::Bexa, 1, 1};

namespace {
struct {
    const char* name;
    char fuelLetter, chargeLetter;
    Point vehicleHome, mark, atRobot;
} constexpr pairs[2][2] = {
    {{"quon", 'b', 'd', {1169, H - 369}, {493, H - 369}, {512, H - 362}},
     {"rulik", 'd', 'f', {1123, H - 415}, {467, H - 415}, {512, H - 436}}},
    {{"bexa", 'a', 'c', {1173, H - 364}, {494, H - 364}, {512, H - 355}},
     {"quesh", 'c', 'e', {1152, H - 414}, {477, H - 414}, {512, H - 435}}},
};
constexpr float secondsToDrive = 3, percentPerSecond = 20, robotReach = 100;
enum RobotTrack { Start = 2, Pump = 3, Stop = 4, Finished = 10 };
}

void GameCharge::addHint(Node* on, Point at) {
    hint = on->add(Sprite::frame("fuel_1_h.png"), at, 5);
    hint->visible = false;
}

void GameCharge::openStage() {
    touchEnabled = hint->visible = true;
    hint->run(beckon());
}

void GameCharge::celebrate(int z) { sparkle(this, middle(), {0.7f * W, 0.7f * H}, BlingBling::Twinkles, 1, z); }

bool GameCharge::touchBegan(const Touch& touch) {
    bool isOnHint = hint->visible && hint->box().has(touch.at);   // who takes the glove means what it points at
    if (isFirstStage) {
        if (isOnHint || vehicle->box().has(touch.at)) drive(touch.at);
    } else if (isOnHint || robot->position.distance(touch.at) <= robotReach || isPaintedAt(robot, touch.at)) {
        startRobot();
    } else {
        robotState = Idle;
    }
    return true;
}

void GameCharge::touchEnded(const Touch&) {
    if (isDriving) stopCarAction();
    else if (!isFirstStage && touchEnabled) releaseRobot();
}

// ---- up to the mark

void GameCharge::makeFuelStage() {
    auto& guest = pairs[variant][vehicleIndex];
    firstTouchPending = true;
    isDriving = isFilling = false;
    auto back = field->add(backdrop("fuel_1_back.png"));
    back->add(Sprite::frame("fuel_1_g.png"), {455, H - 293}, 1);
    back->add(Sprite::frame("fuel_1_e.png"), {398, H - 461}, 1);
    auto signal = back->add(Sprite::frame("fuel_1_f_3.png"), {60, H - 383}, 1);
    gauge = back->add(makeBar("fuel_1_f_1.png", 0, Right), signal->position, 1);
    stopMark = back->add(Sprite::frame("fuel_1_{}_8.png", guest.fuelLetter), guest.mark);
    vehicle = back->add(packSkeleton("fuel_1_{}", guest.fuelLetter), guest.vehicleHome);
    vehicle->play("1", true);
    addHint(back, {973, H - 138});
    stopMark->everyStep([this](float) { fillNearMark(); });
}

void GameCharge::drive(Point finger) {
    touchEnabled = false;
    if (std::exchange(firstTouchPending, false)) {
        sparkle(this, {finger.x, vehicle->position.y});
        playPack("snd_{}_smile.mp3", pairs[variant][vehicleIndex].name);
    }
    fuelSoundId = playPack("snd_in.mp3");
    hint->visible = false;
    isDriving = true;
    vehicle->playAfresh("2", true);
    vehicle->run(sequence(moveTo(secondsToMark(), stopMark->position), [this] { arrive(); }));
}

float GameCharge::secondsToMark() const {
    float wholeWay = pairs[variant][vehicleIndex].vehicleHome.x - stopMark->position.x;
    return secondsToDrive * (vehicle->position.x - stopMark->position.x) / wholeWay;
}

// From the moment that its nose is over the mark, the gauge fills so as to be full when the vehicle is there.
void GameCharge::fillNearMark() {
    if (!isDriving || isFilling || stopMark->box().right() <= vehicle->box().x) return;
    isFilling = true;
    gauge->run(progressTo(secondsToMark(), 100));
}

void GameCharge::stopCarAction() {
    stopSound(fuelSoundId);
    vehicle->playAfresh("1", true);
    vehicle->stopActions();
    gauge->stopActions();
    isDriving = isFilling = false;
    touchEnabled = true;
}

void GameCharge::arrive() {
    stopCarAction();
    touchEnabled = false;
    gauge->percent = 100;
    stopMark->remove();
    auto tick = field->add(Sprite::frame("fuel_1_f_4.png"), gauge->position, 10);
    tick->scale = 0;
    tick->run(sequence(scaleTo(0.5f, 3), scaleTo(0.2f, 1)));
    celebrate(100);
    after(3.5f, [this] { toSecondStage(3); });
}

// ---- the robot

void GameCharge::makeChargingStage() {
    auto& guest = pairs[variant][vehicleIndex];
    auto back = field->add(backdrop("fuel_2_back.png"));
    back->add(Sprite::frame("fuel_2_h.png"), {512, H - 291}, 1);
    robot = back->add(packSkeleton("fuel_2_a"), {811, H - 426});
    robot->play("1", true);
    robotState = Idle;
    addHint(back, {815, H - 290});
    auto display = back->add(Sprite::frame("fuel_2_g_3.png"), {281, H - 353}, 1);
    gauge = back->add(makeBar("fuel_2_g_1.png"), display->position, 1);
    vehicle = back->add(packSkeleton("fuel_2_{}", guest.chargeLetter), guest.atRobot);
    vehicle->play("1", true);

    auto panel = back->add(Sprite::frame("fuel_2_i_1.png"), {W / 2, H - 138}, 1);
    auto badge = panel->add(Sprite::frame("fuel_2_i_3.png"), {0, panel->middle().y}, 2);
    badge->add(Sprite::frame("fuel_2_i_4.png"), badge->middle());
    panelGauge = panel->add(makeBar("fuel_2_i_2.png"), panel->middle(), 1);
}

void GameCharge::startRobot() {
    hint->visible = false;
    robotState = Starting;
    robot->playAfresh("2", false, Start);
    robotSoundId = playPack("snd_robot_start.mp3");
    robot->onComplete([this](const TrackTime& t) { if (t.track == Start) charge(); });
}

void GameCharge::charge() {
    robotState = Charging;
    robot->playAfresh("3", true, Pump);
    fuelSoundId = playEffect(pack("snd_oil.mp3"), true);
    auto fill = progressTo((100 - panelGauge->percent) / percentPerSecond, 100);
    gauge->run(fill);
    panelGauge->run(sequence(fill, [this] { finishCharge(); }));
    vehicle->playAfresh("2", true);
    voiceSoundId = playEffect(pack("snd_{}_oil.mp3", pairs[variant][vehicleIndex].name), true);
}

void GameCharge::releaseRobot() {
    for (int* id : {&fuelSoundId, &voiceSoundId, &robotSoundId}) stopSound(*id);
    gauge->stopActions();
    panelGauge->stopActions();
    vehicle->playAfresh("1", true);
    if (robotState == Idle) return;

    playPack("snd_oil_end.mp3");
    auto rest = [this] {
        robot->playAfresh("1", true);
        robotState = Idle;
    };
    if (robotState == Starting) return rest();
    robotState = Stopping;
    robot->playAfresh("4", false, Stop);
    robot->onComplete([rest](const TrackTime&) { rest(); });
}

void GameCharge::finishCharge() {
    stopSound(fuelSoundId);
    stopSound(voiceSoundId);
    playPack("snd_success.mp3");
    playPack("snd_{}_yaho.mp3", pairs[variant][vehicleIndex].name);
    touchEnabled = false;
    robotState = Idle;
    robot->playAfresh("4", false, Finished);
    robot->onComplete([this](const TrackTime& t) { if (t.track == Finished) robot->playAfresh("1", true); });
    vehicle->playAfresh("3", true);
    celebrate(1000);
    after(2, [this] { showCard(4); });
}
