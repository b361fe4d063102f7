#pragma once
#include "Mirel/song/SongStageGame.h"

// Four dark rooms, and a friend who hides in each. The child drags the torch's light about. It finds the friend by resting
// on it until a ring has filled, or by letting go right over it. A tap on the friend in the light finds it, too. At first,
// arrows beat around the light, and it glides to one that is tapped.
class RascalTorch : public SongStage {
public:
    void build() override;
    int pictureStep = 0;
    Point torchCentre() const { return torchStencil->position; }
    Ref<Skeleton> hiddenFriend;

private:
    void SetObject();
    void SetArrow();
    void CreateCharacter();

    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    void moveLight(Point to);
    bool isSeenAt(Point finger) const;
    void ticktock(float dt);
    void removeGauge();
    void reveal(bool byGauge);
    void goOn(bool byGauge);

    int pictureNumber() const { return pictureOrder[pictureStep] + 1; }
    float distance() const { return torchCentre().distance(hiddenFriend->position); }
    std::vector<int> pictureOrder;
    Ref<Sprite> pictureBack, torchStencil, torchRim;
    Ref<Clip> darkOverlay;
    Ref<Node> arrows;
    Ref<ProgressBar> gaugeRing;
    Ref<Skeleton> foundFriend, cheerSkeleton;
    int hintSoundId = effects::none;
    float gaugeValue = 0;
    bool startedNear = false, gaugeSoundPlayed = false, touchBusy = false, isArrowTouched = false;
};
