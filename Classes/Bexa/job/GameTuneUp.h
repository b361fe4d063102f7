#pragma once
#include "Bexa/job/StagedJob.h"

// A bus is towed into the workshop, and is scanned, wiped, mended or oiled, fitted out, lathered and rinsed.
class GameTuneUp : public StagedJob {
public:
    bool init() override { return BexaGame::init({.itemSlots = 5, .sheets = {"data_card", "data_item", "data_item2"}}); }

private:
    enum { Inspection, Windscreen, Engine, Stickers, Foam, Rinse };
    void makeBg() override;
    void cardAnimation(const std::string& frameName);
    void cardAfter(float seconds, const std::string& frameName);
    void sayAfter(float seconds, const std::string& file);
    void loopEffect(const char* file) { effectId = playEffect(pack(file), true); }
    void takeTool(bool inHand);
    void putToolsAway();

    void makeInspection();
    void makeScanner(Skeleton* desk, Skeleton* mechanic, Sprite* arrow);
    void showTroubles();
    void makeWindscreen();
    void makeRubbing();
    void rub(Point at, Point by);
    void makeBolts();
    void turnBolt(Point finger);
    void makeOiling();

    void makeStickers();
    void makeWash();
    void lather(Point finger);
    void startRinse();
    void aim(Point finger);
    void steer(Point finger);
    void spray(bool on);
    void makeWater();
    void moveWater();
    void wash(Point drop);
    void finishRinse();

    struct Bubble {
        Ref<Sprite> picture;
        int hits = 0;                                  // by drops
        enum { Bare, Foamed, Gone } state = Bare;
    };
    int counter = 0, effectId = effects::none;
    Ref<Skeleton> bus, wiper;
    Point scannerRest, fingertip;
    Ref<Sprite> toolAtRest, toolInHand, spanner, grime, nozzle;
    std::vector<Ref<Sprite>> dirtSpots, bolts, drops;
    std::vector<Bubble> bubbles;
    float rubbed = 0;                                  // points, since a spot last grew fainter
    bool spraying = false;
    float aimAngle = 0;
};
