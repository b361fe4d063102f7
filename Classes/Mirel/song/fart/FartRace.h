#pragma once
#include "Mirel/song/shared/OneFingerStage.h"
#include <span>

// Five race up into the sky. Every tap is a toot that drives the child on; a pad in each lane gives a great one.
class FartRace : public OneFingerStage {
public:
    void build() override;
    void open() override { blockFor(6); }

    enum Move { Stand = 1, Run, StandAtPad, RunAtPad, Boost, Cheer };
    struct Racer {
        Skeleton *figure = nullptr, *fxSkeleton = nullptr;
        Sprite* boostPad = nullptr;
        int lane = 0;
        int runState = RunAtPad;
        int padPhase = 0;                      // 2 close before its pad: what its moves are numbered higher there
        float pace = 0;
        bool isDone = false;
    };
    std::array<Racer, 5> racers;
    Racer& player = racers.back();

private:
    void SetObject();
    void CreateCharacter();
    void addRacer(int lane);
    void start();
    void touchBegan(Point) override;
    void slowDown();
    void change(Racer&, int state);
    void gameSchedule();
    void runAlong(Racer&);
    void passPad(Racer&);
    void boost(Racer&);
    void followPlayer();
    void movePadsAhead();
    void arrive();
    auto rivals() { return std::span(racers).first<4>(); }

    Node *trackNode = nullptr, *playerNode = nullptr, *marker = nullptr;
    int padRound = 2;
    bool raceEndPending = false;
};
