#pragma once
#include "Mirel/song/bedtime/BedtimeScene.h"

// What a clock shows. Hours are counted backwards from twelve, and the minutes take the hour hand further back.
struct ClockTime {
    int minuteStep = 0;                        // the minute hand's rotation, a multiple of 6
    int hourCount = 0;
    bool operator==(const ClockTime&) const = default;

    float minutesTurn() const { return minuteStep ? (360 - minuteStep) / 12.f : 0; }
    float hourRotation() const { return -30 * hourCount - minutesTurn(); }
    bool turnMinuteHand(float angle);          // false: nothing has moved
    bool turnHourHand(float angle);            // to the hour that is nearest to the finger
};

// The child turns the hands of a big clock to the bedtime that the friend thinks of.
class BedtimeClock : public BedtimeScene {
public:
    using BedtimeScene::BedtimeScene;
    void build() override;
    void open() override { blockFor(fade); }
    std::optional<ClockTime> bedtime;          // once the friend has come

private:
    void SetObject();
    void CreateCharacter();
    void askForBedtime();
    Sprite* addHand(const char* frame);
    void showTime();
    void hint();
    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;
    void ring();

    ClockTime time;
    Ref<Sprite> hourHand, minuteHand, heldHand, wish;
    std::array<Ref<Sprite>, 2> ghosts;
    int tickSoundId = effects::none, hintSoundId = effects::none;
};
