#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Defenders walk up and down before the goal, and stand still as soon as the child kicks: it must wait for a gap. Three goals win.
class FriendKick : public OneFingerStage {
public:
    void build() override;

    struct Defender {
        Skeleton* figure;
        Sprite* marker;                        // unseen: where it catches the ball
    };
    std::vector<Defender> defenders;
    Sprite *ball = nullptr, *arrow = nullptr;
    int goalCount = 0;
    bool blocked = false, goalScored = false;

private:
    void SetObject();
    void CreateCharacter();
    void StageReset(bool freshPlace);
    void addDefenders();
    void touchEnded(Point) override;
    void Shooting();
    void gameSchedule();
    void patrol(int i, float top, float bottom, float step);
    void burstNet();
    void stopChase();
    void block(const Defender&);
    void score();
    float goalLine() const { return goalCount == 0 ? 97.5f : -97.5f; }   // the later shots go through the net

    Skeleton* kicker = nullptr;
    std::array<Skeleton*, 2> chasers{};
    Node *backStrip2 = nullptr, *backStrip3 = nullptr;
    std::vector<Node*> goalEffects;
    std::vector<int> firstPlaces;              // of the first attempt at each goal
    std::array<bool, 2> defenderDown{};
    int shootSoundId = effects::none;
    bool kicking = false;
};
