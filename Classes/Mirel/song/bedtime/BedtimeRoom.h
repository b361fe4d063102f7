#pragma once
#include "Mirel/song/bedtime/BedtimeScene.h"

// The child lays a blanket on the bed, pulls it up with two taps, and puts out the light.
class BedtimeRoom : public BedtimeScene {
public:
    using BedtimeScene::BedtimeScene;
    void build() override;
    void open() override { blockFor(fade); }
    enum Step { Uncovered, AtTheFeet, HalfWay, TuckedIn };
    int bedtimeStep = Uncovered;

private:
    enum BedMove { Drowse = 1, Sleep, Dream };

    void SetObject();
    void CreateCharacter();
    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;
    void pullUp(Point tapped);
    void lightOff();
    void praise(Point);

    Ref<Sprite> roomPicture, lightSwitch;
    std::array<Ref<Sprite>, 4> bedtimeThings;  // the blanket at each step
    Ref<ProgressBar> swipeHint;
};
