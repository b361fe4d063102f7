#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// A big bird lets a poo fall when the finger is lifted. Eight of them in the cart that drives to and fro fill the gauge.
class PooCart : public OneFingerStage {
public:
    void build() override;
    void open() override { blockFor(9); }
    Ref<Sprite> cartSprite;
    float gaugeValue = 0;

private:
    enum DropperMove { Hover = 1, Drop, Press, Relief };
    enum WatcherMove { Watch = 2, Hit, Miss, Cheer };

    void SetObject();
    void CreateCharacter();
    void bringWatcher();
    void setDriving(bool);
    void makeDDong();
    void touchEnded(Point) override;
    void moveDDong();
    void gameSchedule();
    void hit();
    void fillGauge();
    void nextDDong();

    Ref<Skeleton> dropperSkeleton, watcher;
    Ref<Sprite> pooSprite;                     // its tag is the number of its picture
    std::vector<Ref<Running>> driving;
    int wheelSoundId = effects::none;
    bool pooLanded = false;
};
