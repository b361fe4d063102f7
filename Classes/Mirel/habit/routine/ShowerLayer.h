#pragma once
#include "Mirel/habit/routine/HabitGameScene_WashType.h"

// Mirel stands under the shower. The child hangs up her dress, wets her, lathers her with a sponge, rinses her and dries her.
class ShowerLayer : public HabitGameScene_WashType {
public:
    explicit ShowerLayer(const std::string& folder);
    void open() override;

private:
    enum Step { Undressing = 1, Wetting, Lathering, Rinsing, Drying, Finished };
    enum Mood { Dressed = 1, Undressed, Sponged, Soapy, Tickled, Wet, Fresh };   // the skeleton's animations
    void update(float) override;
    void nextStep();
    void updateWaterDrops();
    void takeClothes(Point finger);
    void pullClothes(Point finger);
    void wetBody();
    void latherBody(Point finger);
    void dryBody();
    void touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded() override;
    void show(Mood mood) { character->playAfresh(std::to_string(mood), true); }

    Step playStep = Undressing;
    float wetLevel = 0;
    bool isLathered = false, clothesHeld = false, clothesOff = false;
    Ref<Skeleton> character;
    Ref<Lather> bodyLayer;
    Ref<Sprite> hint, puddle, dirt, wetOverlay, clothes;
};
