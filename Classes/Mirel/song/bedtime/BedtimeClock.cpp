#include "Mirel/song/bedtime/BedtimeClock.h"
#include "Mirel/song/bedtime/BedtimeRoom.h"
#include "common/Paint.h"
#include "task/Motions.h"

namespace {
constexpr Point dial{708, H - 336};
constexpr ClockTime bedtimes[] = {{270, 3}, {180, 1}, {90, 2}, {60, 3}, {0, 5}};   // 8:45, 10:30, 9:15, 8:10, 7:00
constexpr auto hourFrame = "1_2_b_2.png", minuteFrame = "1_2_b_3.png";

int minuteCount(int rotation) { return (360 - rotation) / 6 % 60; }
float angleOnDial(Point at) { return std::fmod(degrees(std::atan2(at.x - dial.x, at.y - dial.y)) + 360, 360); }
}

bool ClockTime::turnMinuteHand(float angle) {
    int before = minuteCount(minuteStep), now = minuteCount(minuteStep = int(std::round(angle / 6)) % 60 * 6);
    if (before >= 46 && now <= 15) hourCount = hourCount % 12 + 1;
    else if (before <= 14 && now >= 45) hourCount = (hourCount + 11) % 12;
    return now != before;
}

bool ClockTime::turnHourHand(float angle) {
    int before = std::exchange(hourCount, (int(std::round((360 - angle - minutesTurn()) / 30)) + 12) % 12);
    return hourCount != before;
}

void BedtimeClock::build() {
    SetObject();
    CreateCharacter();
    every(6, [this](float) { hint(); });
}

void BedtimeClock::SetObject() {
    sheets::load(pack("source/1_2/songGame_15_1_2_source.plist"));
    add(backdrop("source/1_2/{}_back.jpg", friendName()));
    add(Sprite::frame("1_2_b_1.png"), dial);
    minuteHand = addHand(minuteFrame);
    hourHand = addHand(hourFrame);
    add(Sprite::frame("1_2_b_4.png"), dial, 20);
    Point anywhere{dice(320) + 550, dice(325) + 115};
    time.hourCount = dice(12);
    time.turnMinuteHand(angleOnDial(anywhere));
    showTime();
}

void BedtimeClock::CreateCharacter() {
    character = add(Skeleton::create(pack("json/{}", friendName()), 0.7f), {-100, H - 406});
    character->scale.x = -1;
    walkTo(226, [this] { askForBedtime(); });
    whenDone(character, Glad, [this] {
        wish->stopActions();
        wish->run(fadeOut(0.5f));
        leaveFor<BedtimeRoom>("sound/s15_g1_narr3.mp3");
    });
}

void BedtimeClock::askForBedtime() {
    character->scale.x = 1;
    loopMove(character, Ready);
    int targetIndex = dice(5);
    bedtime = bedtimes[targetIndex];
    wish = add(Sprite::frame("1_2_a_{}.png", targetIndex + 1), {229, H - 175});
    wish->opacity = 0;
    wish->run(pulse(1.1f, 0.75f, 0.9f));
    for (auto& unseen : {wish, hourHand, minuteHand}) unseen->run(fadeIn(1));
}

Sprite* BedtimeClock::addHand(const char* frame) {
    auto hand = add(Sprite::frame(frame), dial);
    hand->anchor = {0.5f, 0};
    hand->opacity = 0;
    return hand;
}

void BedtimeClock::showTime() {
    minuteHand->rotation = time.minuteStep;
    hourHand->rotation = time.hourRotation();
    if (time == bedtime) ring();
}

// Two pale hands blink where the real ones belong.
void BedtimeClock::hint() {
    ghosts = {addHand(hourFrame), addHand(minuteFrame)};
    ghosts[0]->rotation = bedtime->hourRotation();
    ghosts[1]->rotation = bedtime->minuteStep;
    auto flash = sequence(fadeTo(0.4f, 100), fadeOut(0.6f));
    ghosts[0]->run(sequence(sequence([this] { hintSoundId = playThemeEffect("ui_base_1_1.mp3"); }, flash).times(3), removeSelf()));
    ghosts[1]->run(sequence(flash.times(3), removeSelf()));
}

void BedtimeClock::touchBegan(Point at) {
    Ref<Sprite> hands[] = {minuteHand, hourHand};
    auto meant = frontAt(hands, at, [at](auto& hand) { return hand->covers(at) ? hand.get() : nullptr; });   // they may lie close together
    heldHand = meant ? *meant : nullptr;
    if (heldHand) tickSoundId = playPack("sound/clock.mp3");
}

void BedtimeClock::touchMoved(Point at) {
    if (heldHand && (heldHand == hourHand ? time.turnHourHand(angleOnDial(at)) : time.turnMinuteHand(angleOnDial(at)))) showTime();
}

// A minute beside the one that is asked looks right. So the long hand falls onto it, whichever hand is let go.
void BedtimeClock::touchEnded(Point) {
    effects::stop(tickSoundId);
    if (!heldHand || !bedtime) return;
    bool isClose = std::abs(std::remainder(time.minuteStep - bedtime->minuteStep, 360)) <= 6;
    if (isClose && time.turnMinuteHand(bedtime->minuteStep)) showTime();
}

void BedtimeClock::ring() {
    touchOn = false;
    heldHand = nullptr;
    stopTimer();
    for (int id : {tickSoundId, hintSoundId}) effects::stop(id);
    for (auto& ghost : ghosts) removeSprite(ghost);
    playPack("sound/bell.mp3");
    murmur("no_sleep");
    startMove(character, Glad);
}
