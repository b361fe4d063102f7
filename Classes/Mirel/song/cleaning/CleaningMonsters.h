#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Dust monsters whirl through a dirty room. Two taps finish one, and with each that goes the room gets a little cleaner.
class CleaningMonsters : public OneFingerStage {
public:
    void build() override;

    struct Monster {
        Ref<Skeleton> figure;
        int flight = 1;                        // its move; the next one is that of its end
        bool isDizzy = false;                  // after the first tap
    };
    std::vector<Monster> monsters;
    std::array<Ref<Sprite>, 3> dirt;           // the top one first
    int clearedCount = 0;

private:
    void SetObject();
    void CreateCharacter();
    void makeEnemy();
    void spawn();
    void touchBegan(Point) override;
    void jumpAt(Point monster);
    void wipeDirt();
    void finale();

    Ref<Sprite> room;
    std::array<Ref<Skeleton>, 2> companions;
};
