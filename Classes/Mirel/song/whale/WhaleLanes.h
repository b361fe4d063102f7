#pragma once
#include "Mirel/song/shared/Panorama.h"
#include "Mirel/song/SongStageGame.h"

// The child rides on the whale's spout, at one of three heights: shapes fill a gauge, birds knock it down, a rainbow is a boost.
class WhaleLanes : public SongStage {
public:
    void build() override;
    void open() override {}                    // before 3, 2, 1
    float _gageCount = 0;                      // percent
    bool boostActive = false, hitLock = false, gaugeFull = false;
    Ref<Skeleton> heroSkeleton;

private:
    using Items = std::vector<Ref<Node>>;
    void SetObject();
    void CreateCharacter();
    void tickEvery(float seconds);
    void gameSchedule();
    bool hears(const Touch&) const override { return !gaugeFull; }   // any finger
    bool began(const Touch&) override { return true; }
    void ended(const Touch&) override;         // it changes the lane
    void raiseHero(int toLane, float higher = 0);

    // What comes in from the right
    void RandShape();
    Node* launch(Ref<Node> item, Items& list, int z = 0);
    void send(Node* item, Items& list, float seconds);
    void resendAll(float speed);
    Items near(const Items& list, float reach) const;

    void catchShapes();
    void meetBirds();
    void meetBoostItems();
    void startBoost();
    void endBoost();
    void pullShapes();
    void collect(Node* shape, float seconds);
    void stepGauge();

    // The way to the island
    void fillUp();
    void showIsland();
    void swimOut();

    Ref<Panorama> background;
    Ref<Node> itemLayer;
    Ref<Skeleton> companionD, companionE;      // the spout, and the whale
    Ref<Sprite> gaugeIcon1, gaugeIcon2;
    std::vector<int> shapePool;                // the kinds still to come; a shape's tag is its kind
    Items shapeSprites, pulledShapes, birdSkeletons, boostItems;
    int spawnCount = 0, finishCount = 0, lane = 0, prevLane = 0;
    float moveDuration = 2.5f;
    bool boostResent = false, pullLock = false;
    int laughSoundId = effects::none, boostSongId = effects::none;
};
