#pragma once
#include "layer/RepairStage.h"
#include "layer/StickerLayer2.h"
#include "run/JumpGameLayer.h"
#include "task/Hold.h"

// What the truck takes along from stage to stage.
struct TruckChoices {
    int truckVariant = 1, tyreType = 1;               // 1 or 2; 1 to 4
    std::map<int, Point> stickerPlaces;               // on the screen, where each was dropped
};

// A stage of the long-jump game.
class PitStage : public RepairStage {
public:
    explicit PitStage(TruckChoices& choices) : choices(choices) {}

protected:
    TruckChoices& choices;

    ProgressBar* addGauge(Node* on, const std::string& frame, Point at, float fromSide);
    char letter(char first = 'a') const { return first + choices.truckVariant - 1; }
    void laugh() { playPack("laugh_{}_{}.mp3", choices.truckVariant, dice(3)); }
    void glitter() { sparkle(this, middle(), visibleSize * 0.7f, BlingBling::Twinkles, 1, 999); }
    void confetti(Point at, float scale = 1.5f) { sparkle(this, at, {100, 100}, BlingBling::Coloured, scale); }
};

// Two worn tyres are tapped off.
class WornTyresStage : public PitStage {
    using PitStage::PitStage;
    void build() override;
    bool began(const Touch&) override;
    Ref<Skeleton> truck;
    std::vector<Ref<Sprite>> oldTyres;
};

// One of four kinds of tyres is dragged to the truck.
class NewTyresStage : public PitStage {
    using PitStage::PitStage;
    void build() override;
    void open() override { tyres->open(); }
    void mounted();
    Ref<StickerLayer2> tyres;
};

// Eight stickers go wherever the child likes.
class DecoratingStage : public PitStage {
    using PitStage::PitStage;
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    void putBack();
    void admire();
    Ref<Skeleton> truckSpine;
    Ref<Sprite> stickerBar, draggedSticker;
    std::vector<Ref<Sprite>> barStickers, stickers;
};

// While it is held, the truck drives up to the pump.
class FuelStage : public PitStage {
    using PitStage::PitStage;
    void build() override;
    bool began(const Touch&) override;
    void ended(const Touch&) override;
    void stopCarAction();
    void arrive();
    Ref<Skeleton> truckSpine;
    Ref<Sprite> fuelLine, driveHint;
    Ref<ProgressBar> gauge;
    bool isDriving = false;
};

// While it is held, a robot pours oil.
class OilStage : public PitStage {
    using PitStage::PitStage;
    void build() override;
    bool start(const Touch&);
    void stop();
    void pour();
    void stopPouring();
    void filled();
    enum Mood { Waiting = -2, Drinking, Full };
    void showTruck(Mood mood) { oilTruck->playAfresh(std::to_string(3 * choices.tyreType + mood), true); }
    enum class Robot { Idle, Starting, Pouring } robot = Robot::Idle;
    Ref<Skeleton> oilRobot, oilTruck;
    Ref<Sprite> hand;
    Hold filling;
};

class LongJumpStage : public PitStage {
public:
    using PitStage::PitStage;

private:
    void build() override;
};
