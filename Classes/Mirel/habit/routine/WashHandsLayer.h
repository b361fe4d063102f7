#pragma once
#include "Mirel/habit/routine/HabitGameScene_WashType.h"

// Two hands over a basin. The child wets them, soaps them, rubs them together, rinses them and dries them.
class WashHandsLayer : public HabitGameScene_WashType {
public:
    explicit WashHandsLayer(const std::string& folder);
    void open() override;

private:
    enum Step { Wetting = 1, Soaping, Rubbing, Rinsing, Drying, Finished };
    struct Hand {
        Point home;
        Ref<Lather> layer;
        Ref<Sprite> picture, wetOverlay;
        Ref<Skeleton> germs;
        float wet = 0;
        float rub = 0.3f;                    // up to 1; a drop that finds no lather on the hand makes it 0
        bool isLathered = false;
        void setWet(float);
    };
    Hand makeHand(Point home, const char* picture, const char* wetPicture, Point wetAt, const char* germs);
    bool both(const std::function<bool(const Hand&)>& holds) const { return holds(left) && holds(right); }
    void update(float) override;
    void nextStep();
    void updateWaterDrops();
    void soapHands(Point finger);
    void placeHands(Point finger);
    void rubHands();
    void showRubbing();
    void letHandsGo();
    void dryHands();
    void touchBegan(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;

    Step playStep = Wetting;
    Hand left, right;
    bool rubbing = false;
    Ref<Skeleton> duck;
};
