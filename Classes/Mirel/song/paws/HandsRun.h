#pragma once
#include "Mirel/song/SongStageGame.h"

// The child runs along a washstand with three germs at its heels, and jumps at a touch. Water, soap and water again fill the
// gauge, and each full gauge washes one of the three away.
class HandsRun : public SongStage {
public:
    void build() override;

    int level = 0;                             // so many are washed away
    int gaugeValue = 0;
    Ref<Skeleton> runner;
    std::vector<Ref<Skeleton>> germs;          // those that come towards it
    std::vector<Ref<Sprite>> items;            // a tag tells the level that one is for
    bool isJumping = false;
    bool isGameOver() const { return level == 3; }

private:
    void SetObject();
    void addScenery(float left);
    void showGauge();
    void CreateCharacter();
    bool hears(const Touch&) const override { return true; }   // any finger
    bool began(const Touch&) override;
    void ended(const Touch&) override { isTouchDown = false; }
    void startChase();
    void jump();

    void spawn();
    void MakeEnemy();
    void stepOn(Skeleton* germ);
    void MakeItem();

    void gameSchedule();
    void bumpInto(Ref<Skeleton> germ);
    void collect(Ref<Sprite> item);
    void changeGauge(int by, float seconds);
    void levelUp();
    void finale();

    std::array<Ref<Sprite>, 2> tiles;
    Ref<Sprite> scenery;
    Ref<Node> track, gauge;
    Ref<ProgressBar> bar;
    std::array<Ref<Skeleton>, 3> followers;
    Ref<Running> footsteps, spawner;
    int ticks = 0;
    int smileId = effects::none;
    bool isTouchDown = false, isInvulnerable = false;
};
