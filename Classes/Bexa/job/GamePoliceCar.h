#pragma once
#include "Bexa/BexaGame.h"

// Hide and seek at night: the child drags the searchlight's spot over a dark street. Four streets, twice each.
class GamePoliceCar : public VehicleJob {
public:
    bool init() override { return BexaGame::init({.itemSlots = 8, .sheets = {"data_card"}}); }

private:
    void initGame() override;
    void makeBg() override;
    void addStreet(float x);
    void hideSomebody();
    void search();
    void warn();
    void winCard();
    void driveOn();

    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override { isDragging = false; }
    void aimBeam(Point);
    void shineAt(Point);
    void wag(float dt);
    void find();
    int streetNumber() const { return streetOrder[visitIndex % streetOrder.size()]; }

    Ref<Canvas> darkness;
    Ref<Sprite> street, streetBefore, darkPicture, lightMask, beam;
    Ref<Skeleton> policeCar, hider;
    std::array<int, 4> streetOrder{};
    int visitIndex = 0, warningCounter = 0;
    Point light;
    bool isDragging = false;
    float untouched = 0;                               // seconds; below 0 once the light was taken
};
