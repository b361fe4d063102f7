#pragma once
#include "Bexa/habit/PairGame.h"

// A muddy vehicle is pushed to and fro between the rollers of the car wash, and then its foam is showered away.
class GameCarWash : public PairGame {
    struct FoamSide;
    void makeBg() override;
    void openStage() override;
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override;
    static bool isBusy(const Skeleton*);
    static void rest(Skeleton*);

    void makeScrubStage();
    void scrub(Point by);
    void stirUp();
    void raiseFoam(const FoamSide&, Node* foams);
    void finishScrub();

    void makeRinseStage();
    bool startRinse(Point finger);
    void aim(Point finger);
    void rinse();
    void finishRinse();

    int rinsedCount = 0;
    int washerSoundId = effects::none, voiceSoundId = effects::none;
    Point vehicleHome;
    float bodyHalfWidth = 0;
    Ref<Skeleton> washer;              // the rollers, and then the shower
    Ref<Sprite> dirtOverlay;
    Ref<ProgressBar> gauge;
    Ref<Node> leftFoams, rightFoams;
    std::vector<Ref<Sprite>> rinseSpots;
    std::array<int, 3> foamLeft;       // of 255, on each of them
};
